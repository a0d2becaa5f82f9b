/*
 * Follows the picture of a child's avatar from the file avatar.png to the backend, or into the
 * queue of pictures still to be sent. Send writes a small picture, passes it to the router and
 * clears the id of the playing child while the upload is under way. A test that sends twice
 * therefore calls PlayAs again in between.
 */
using Tembra.App.Content.Uploads;
using Tembra.Art.Theme;

namespace Tembra.App.Tests.Screens;

public sealed class AvatarPictureTests : ScreenTest
{
    [Fact]
    public void A_sent_picture_takes_the_backends_name()
    {
        var child = App.PlayAs();
        var path = Send();

        // After a successful upload the file no longer lies under its local name but under the one
        // stored in avatar_icon.
        Assert.False(File.Exists(path));
        Assert.True(File.Exists(SafeFileName.InDataFolder(child.avatar_icon)));
    }

    [Fact]
    public void A_picture_that_fails_is_queued_for_the_child_who_made_it()
    {
        var child = App.PlayAs();
        App.Network.Answer("addavatarimage", 500);
        var path = Send();

        var queued = Assert.Single(App.Store.transactionAvatarImagesController.Pending);
        // The id must have been remembered when the picture was sent, because Send has set the
        // current one to 0 by now.
        Assert.Equal((child.id, "avatar.png", true), (queued.child_id, queued.avatarFile, File.Exists(path)));
    }

    [Fact]
    public void Once_a_newer_picture_has_been_sent_nothing_waits_of_one_that_failed()
    {
        App.PlayAs();
        App.Network.Answer("addavatarimage", 500);
        Send();
        App.Network.Mend();
        App.PlayAs();
        Send();

        Assert.Empty(App.Store.transactionAvatarImagesController.Pending);
        // A newly made controller starts from what was saved, so this shows that the queue is
        // empty on disk as well as in memory.
        Assert.Empty(new TransactionAvatarImagesController().Pending);
    }

    [Fact]
    public void A_picture_whose_file_has_gone_no_longer_waits()
    {
        App.Start();
        App.Store.transactionAvatarImagesController.AddAndSave(new() { child_id = 1, avatarFile = "gone.png" });

        Assert.Empty(new TransactionAvatarImagesController().Pending);
    }

    [Fact]
    public void A_newer_picture_taken_during_an_upload_is_kept_and_queued()
    {
        var child = App.PlayAs();
        var path = Settings.LocalDataPath + "avatar.png";
        // The first upload takes 2, so the second picture is taken and refused while the first is
        // still under way. The run of 3 below outlasts both.
        App.Network.Delay("addavatarimage", 2);
        Take(side: 32);
        App.Network.Answer("addavatarimage", 500);
        Take(side: 48);
        App.Run(3);

        Assert.Equal("avatar.png", Assert.Single(App.Store.transactionAvatarImagesController.Pending).avatarFile);
        // The width tells the pictures apart: 48 is the newer one, which the late answer for the
        // picture of 32 must not replace or rename.
        Assert.Equal(("avatar.png", 48), (child.avatar_icon, ImageCodec.Decode(File.ReadAllBytes(path))!.Width));

        void Take(int side)
        {
            File.WriteAllBytes(path, ImageCodec.ToPng(StandIns.Child.ToImage(side, side)));
            App.Router.SendAvatarPicture(path);
            App.Step(2);
        }
    }

    private string Send()
    {
        var path = Settings.LocalDataPath + "avatar.png";
        File.WriteAllBytes(path, ImageCodec.ToPng(StandIns.Child.ToImage(32, 32)));
        App.Router.SendAvatarPicture(path);
        App.Store.play_child_id_login = 0;
        App.Step(10);
        return path;
    }
}
