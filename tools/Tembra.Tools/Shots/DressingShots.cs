/*
 * Drives one app through three stages, each an iterator that yields a name whenever the screen is
 * ready for a picture. Shots turns the names into screenshots of that shared app. Since everything
 * is lazy, a stage moves on only when the next name is requested, so a shot must be rendered
 * before enumeration continues.
 */
using Tembra.App.Avatars;
using Tembra.App.Avatars.Dressing;
using Tembra.App.Avatars.Photos;
using Tembra.Art.Backdrops;
using Tembra.Playtesting;

namespace Tembra.Tools.Shots;

/// <summary>A child's way through avatar creation and the dressing room, and the photo screen.</summary>
public sealed class DressingShots() : ShotSource("dressing")
{
    public override IEnumerable<Shot> Shots()
    {
        using var app = new TestApp();
        app.PlayAs().has_closed_captions = true;
        app.Run(1);
        // The order matters: each stage starts from the app as the stage before left it.
        foreach (var name in Creation(app).Concat(DressingRoom(app)).Concat(Photos(app)))
            yield return new Shot(name, () => app.Screenshot());
    }

    private static IEnumerable<string> Creation(TestApp app)
    {
        app.Router.GoToAvatarCreationState();
        foreach (var (kind, choice) in new[] { ("Hair", 5), ("Hair color", 1), ("Skin", 7) })
        {
            app.AwaitCloud($"{kind} {choice}");
            app.Run(1.5);
            // Yields before the tap, so the picture shows the choice still on offer; "Hair color"
            // gives "create-hair-color".
            yield return $"create-{kind.ToLowerInvariant().Replace(' ', '-')}";
            app.Tap($"{kind} {choice}");
        }
        app.Run(5);
        yield return "create-done";
        app.Run(8);
    }

    private static IEnumerable<string> DressingRoom(TestApp app)
    {
        app.GiveAvatar("Rainbow shirt", "Tutu", "Crown");
        app.EnterDressingRoom();
        app.Run(2);
        yield return "room";
        app.Tap("Hair");
        app.Run(0.5);
        yield return "room-hats";
        foreach (
            var style in new[]
            {
                "Braids",
                "Rainbow shirt",
                "Tutu",
                "Yellow rain boots",
                "Red round glasses",
                "Skin tone 7",
            }
        )
        {
            app.TryOn(style);
            // Braids are caught after a quarter of a second, while the other styles get 1.2
            // seconds.
            app.Run(style == "Braids" ? 0.25 : 1.2);
            // Named after the style's category, so two styles of one category in this list would
            // share a name.
            yield return $"room-{app.Style(style).Category}".ToLowerInvariant();
        }

        app.Press(Key.LeftControl);
        app.Run(0.6);
        app.Press(Key.Down);
        yield return "room-gear";
        app.Press(Key.LeftControl);
        app.Run(0.6);
        app.Tap("Done");
        app.Tap("Done");
        app.Run(4.4);
        yield return "room-leaving";
        // Runs only after the leaving picture has been requested and waits for the room to be
        // gone, so that the photo stage does not start inside it.
        app.RunUntil(() => World.Find<DressingRoomStateNew>() is null);
    }

    private static IEnumerable<string> Photos(TestApp app)
    {
        // Stays alive across the yields, because an iterator disposes it only on finishing or
        // being disposed.
        using var view = Setting.Farm.Still.ToImage(906, 566);
        var file = Path.Combine(app.DataFolder, "farm.png");
        File.WriteAllBytes(file, ImageCodec.ToPng(view));
        _ = new TestPhotoSources(view) { ChosenFile = file };
        app.Router.GoToDashboardState(checkForConfigurableScreen: false);
        app.Run(2);

        TakePhotoState.Open(null, PhotoAdditionState.EDITCHILD_PHOTO, 0, (_, _, _) => { });
        app.Step(3);
        yield return "photo-camera";
        app.Tap("Upload a Picture");
        app.Step(3);
        yield return "photo-adjust";
        app.Tap("Save Photo");
        app.Tap("Rotate");
        yield return "photo-picture";
    }
}
