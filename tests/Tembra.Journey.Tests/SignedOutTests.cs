/*
 * Looks for traces of a child on the pages and in the files of a device whose sign-in is missing,
 * revoked or unfinished. Each case renames the children to one searchable name, brings the app
 * into the state with Reach, opens the pages and then searches the folder during a restart. A
 * restart yields a new TestApp, so the field has to be replaced each time, and Dispose ends the
 * one held last.
 */
using Tembra.App.Device;
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Server;
using static Tembra.App.Screens.UIState;

namespace Tembra.Journey.Tests;

/// <summary>A device that is left, lent or lost while nobody is signed in, or not to the end.</summary>
public sealed class SignedOutTests : IDisposable
{
    private const string Name = "Firstborn";

    /// <summary>
    /// The one state in which somebody is to come back without a password, and so their record stays.
    /// </summary>
    private const string Renewal = "licence is new";

    private TestApp app = new(ShortCurriculum.Use) { FrameTime = 0.1 };

    public void Dispose() => app.Dispose();

    [Theory]
    [InlineData("log-out is cut short")]
    [InlineData("sign-in is revoked")]
    [InlineData("password is temporary")]
    [InlineData("licence is open")]
    [InlineData(Renewal)]
    public void No_page_and_no_file_tells_of_a_child_while_the(string state)
    {
        // Done before the app opens, so that what it loads and stores already carries the name.
        app.Db.Execute($"UPDATE users SET first_name = {Name} WHERE role = {UserRole.Child}");
        app.OpenTitle();
        Reach(state);

        OpenEveryPage();
        // The search runs in the restart's callback, before the next start can change the files.
        // The backend's own folder is left out, since its records rightly hold the name, and for
        // the renewal no file is held against the app.
        app = app.Restart(folder =>
                Assert.DoesNotContain(
                    Directory.GetFiles(folder, "*", SearchOption.AllDirectories),
                    file => state != Renewal && !file.Contains("/backend/") && TellsOfSomebody(file)
                )
            )
            .Start();
        Assert.Null(app.Store.user);
    }

    private void Reach(string state)
    {
        if (state.StartsWith("log-out"))
        {
            app.Await(new DeviceReport().CaptureLocalFacts);
            // The file goes between the two runs, so the next start meets the remaining files
            // without it.
            app = app.Restart(folder => File.Delete(Path.Combine(folder, "secrets.json"))).Start();
        }
        else if (state.StartsWith("sign-in"))
        {
            app = app.Restart();
            // The tokens are deleted before Start, so the app comes up with a stored sign-in that
            // the backend no longer knows.
            app.Db.Execute($"DELETE FROM tokens");
            app.Start();
        }
        else if (state == Renewal)
        {
            Preferences.SetString($"{DemoSchool.TeacherId}_EULAVersion", "0.9");
            app = app.Restart().Start();
            app.Reach(eulaState);
        }
        else if (state.StartsWith("password"))
        {
            app.Router.LogOut();
            app.Await(() => new AuthService().ForgotPasswordByEmail(DemoSchool.TeacherEmail));
            // Single also demands that no other mail was sent. The password is the last line: a
            // mail of "Hello", a blank line and "abc123" gives "abc123".
            app.TypeSignIn(password: app.Mail.Single().Trim().Split('\n')[^1]);
            app.Reach(createPasswordState);
        }
        else
        {
            app.Router.LogOut();
            app.TypeSignIn(DemoSchool.ParentEmail);
            app.Reach(eulaState);
        }
    }

    private static bool TellsOfSomebody(string file) =>
        FirstRunTests.TextOf(file) is var text && (text.Contains(Name) || text.Contains(DemoSchool.TeacherEmail));

    private void OpenEveryPage()
    {
        // Found by reflection, so a new public GoTo method is tried without being listed here.
        foreach (var way in typeof(UIController).GetMethods().Where(method => method.Name.StartsWith("GoTo")))
        {
            // Optional parameters get samples too, not their defaults: a method with an int and a
            // bool is called with 1 and false.
            way.Invoke(app.Router, [.. way.GetParameters().Select(one => Sample(one.ParameterType))]);
            app.Run(1);
            Assert.DoesNotContain(World.FindAll<Label>(), label => label.Text.Contains(Name));
        }
    }

    private static object? Sample(Type type) =>
        type == typeof(int) ? 1
        : type == typeof(string) ? ""
        : type.IsValueType ? Activator.CreateInstance(type)
        : null;
}
