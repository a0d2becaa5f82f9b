/*
 * Follows the files that hold personal data through a child leaving the class, signing out and
 * declining the licence. Each test brings the app into a state, lets it run or signs out, then
 * compares the names in Files. The server's side is changed directly through App.Db and
 * App.Network, so the app learns of it only by its own requests.
 */
using Tembra.App.Content.Uploads;
using Tembra.App.Device;
using Tembra.App.Screens.Pages;
using Tembra.App.Tests.Teachers;
using Tembra.Art.Theme;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Core;

/// <summary>How long the device keeps what it knows of people.</summary>
public sealed class PersonalFilesTests : TeacherTest
{
    private const int Classmate = Mia + 1;
    private const int UntilNextFetch = 46;

    private static byte[] Picture => ImageCodec.ToPng(StandIns.Child.ToImage(32, 32));

    /// <summary>
    /// Picks names that begin with "user_" or with a digit, as the photos do, which start with the
    /// child's id. Other files, such as the log, do not count.
    /// </summary>
    private static IEnumerable<string> Files =>
        CommonUtils
            .GetFiles(Settings.LocalDataPath)
            .Select(path => Path.GetFileName(path))
            .Where(name => name.StartsWith("user_") || char.IsAsciiDigit(name[0]));

    [Fact]
    public void A_photo_goes_when_its_child_leaves_the_class_or_gets_a_new_one()
    {
        App.OpenDashboard();
        App.Await(() => new TeacherService().UploadChildImage(Mia, Picture));
        App.Db.Execute($"UPDATE users SET classroom_id = NULL WHERE id = {Classmate}");
        Assert.Contains(Files, name => name.StartsWith($"{Classmate}_"));

        App.Run(UntilNextFetch);

        Assert.DoesNotContain(Files, name => name.StartsWith($"{Classmate}_"));
        // Single also proves that the photo from before the upload is gone.
        Assert.Contains("image", Assert.Single(Files, name => name.StartsWith($"{Mia}_")));
    }

    [Fact]
    public void Signing_out_leaves_only_what_has_yet_to_be_sent()
    {
        App.OpenDashboard();
        var unsent = Mia + TransactionAvatarImagesController.UnsentSuffix;
        File.WriteAllBytes(Settings.LocalDataPath + unsent, Picture);
        // With this call cut, the avatar cannot be delivered and its file must stay.
        App.Network.Cut("addavatarimage");
        App.Store.transactionAvatarImagesController.AddAndSend(Mia, unsent);

        // A photo that is on its way arrives too late.
        var photo = Account.getChild(Classmate)!.picture_path;
        // Without the cached copy the next fetch has to request the photo again. Calls are cleared
        // so that only this new request ends the wait.
        File.Delete(CachedPicture.PathOf(Account.getChild(Classmate)!)!);
        App.Network.Calls.Clear();
        App.Network.Delay(photo, seconds: 5);
        App.RunUntil(() => App.Network.CallsTo(photo).Count > 0, UntilNextFetch);
        App.Router.LogOut();
        // Runs past the five-second delay, so the photo's answer arrives after the sign-out and
        // must not be saved.
        App.Run(10);
        Assert.Equal([unsent], Files);

        App.Network.Mend();
        App.OpenDashboard();
        // Signing in again sends the waiting avatar exactly once, and only then does its file go.
        Assert.Equal(1, App.Db.Number($"SELECT COUNT(*) FROM pictures WHERE user_id = {Mia} AND kind = 'avatar'"));
        Assert.DoesNotContain(unsent, Files);
    }

    [Fact]
    public void Whoever_declines_the_licence_leaves_nothing_behind()
    {
        App.TypeSignIn();
        App.Reach(UIState.eulaState);
        App.TapThrough("Scroll down", "Scroll down", "Decline");

        Assert.Empty(Files);
        Assert.Equal("", App.Await(new DeviceReport().Read).device_user!.tembra_user_email);
    }
}
