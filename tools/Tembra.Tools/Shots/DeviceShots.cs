/*
 * Walks one signed-in app through the device screens, yielding a shot at each stop. Taps happen as
 * the sequence is enumerated, while the screenshot waits until the shot is rendered. Each shot
 * must therefore be rendered before the next is requested, and before the app is disposed at the
 * end.
 */
using Tembra.Playtesting;

namespace Tembra.Tools.Shots;

/// <summary>The device screen and each of its views, with this computer's facts.</summary>
internal sealed class DeviceShots() : ShotSource("device")
{
    public override IEnumerable<Shot> Shots()
    {
        using var app = new TestApp();
        app.SignIn();
        DataController.RaiseAppEvent(AppEventType.app_login_event, "Rosa signed in");
        app.Await(() => new TeacherService().FetchTeacher(app.Store.user!.id));
        app.Router.GoToDeviceInformationState(DeviceInfoCurrentState.parentTeacher);
        yield return After("menu");
        yield return After("no-update", "Check for Updates");
        yield return After("information", "Okay", "Device Information");
        yield return After("logs", "Back", "Device Logs");
        yield return After("send-logs", "Send Logs", "Send");
        yield return After("cache", "Cancel", "Back", "Manage Cache");
        yield return After("clear-cache", "Clear Cache");

        // Put in place only after the "no-update" check, so that the second check has a package to
        // find.
        Directory.CreateDirectory(app.Backend.Updates);
        File.WriteAllText(Path.Combine(app.Backend.Updates, "tembra-9.0.0.apk"), "package");
        yield return After("downloading", "Cancel", "Back", "Check for Updates");

        // Taps the labels in order, stepping after each one so that the next control can appear.
        Shot After(string name, params string[] taps)
        {
            foreach (var tap in taps)
            {
                app.Tap(tap);
                app.Step(20);
            }
            app.Step(20);
            return new Shot(name, () => app.Screenshot());
        }
    }
}
