/*
 * Gives the teacher tests their common ground: an app with the sample curriculum, a fake camera,
 * and short ways to read and fill the screens. The properties look at the app anew on each use, so
 * they follow fetches and restarts.
 */
using SkiaSharp;
using Tembra.App.Tests.Screens;
using Tembra.Engine.Net;
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Teachers;

/// <summary>The grown-ups' screens, with a camera that sees plain red.</summary>
public abstract class TeacherTest : ScreenTest
{
    protected const int Mia = DemoSchool.EnglishChildId;
    protected const string AreYouSure = "Are you sure?\nProgress will not be saved.";
    /// <summary>
    /// Sent with HTTP status 200, so the app has to notice the failure in the body.
    /// </summary>
    protected const string Refusal =
        """{ "success": false, "statusCode": 400, "error": { "message": "Not today." } }""";

    protected TeacherTest()
        : base(SampleCurriculum.Use)
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 64));
        surface.Canvas.Clear(SKColors.Red);
        // The instance is discarded because constructing it is what matters.
        _ = new TestPhotoSources(surface.Snapshot());
    }

    protected static string? Focused => Focus.Selected?.Name;

    /// <summary>
    /// Empty means that no pop-up is visible, even if an old description remains.
    /// </summary>
    protected string PopUp => App.Overlay.popUpWindow.Visible ? App.Overlay.popUpWindow.Description : "";

    protected Teacher Account => App.Store.user!;

    protected string TextOf(string field) =>
        App.Find(field).Get<PopupField>()?.Text ?? App.Find(field).Get<TextField>()!.Text;

    protected T LastSent<T>(string urlPart) => Json.Parse<T>(((JsonBody)App.Network.CallsTo(urlPart)[^1].Body!).Text);

    /// <summary>
    /// Presses one key after another, unlike App.Press with several keys, which serves for
    /// combinations such as Shift and Tab.
    /// </summary>
    protected void Keys(params Key[] keys) => Array.ForEach(keys, key => App.Press(key));

    protected void FillNames(string first, string last)
    {
        App.Fill("First name", first);
        App.Fill("Last name", last);
    }
}
