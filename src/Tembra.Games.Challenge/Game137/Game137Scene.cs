/*
 * Sets up a game in which one picture on a billboard poses each round and four signposts offer the
 * letters. The controller swaps the picture's sprite and fades it in with the options, then out
 * after the feedback. Each round that is won adds a lit lamp over one of the dark ones drawn on
 * the billboard.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game137;

/// <summary>
/// In the hills, the child finds the first letter of the picture on a billboard, and its lamps come on one by one.
/// </summary>
public sealed class Game137Scene() : ChallengeScene(137, Setting.Hills, new FirstLetter(level: 2))
{
    /// <summary>
    /// Spaces both the dark lamps drawn on the billboard and the lit ones laid over them, in units
    /// of the stage.
    /// </summary>
    private const float LampStep = 1.1f;
    private const float PictureStep = 1.15f;
    private static readonly Vector2 Middle = new(0, 1.75f);
    private static readonly Sprite Billboard = Drawn.Sprite(
        "billboard with lamps",
        s =>
        {
            // The posts come down between the signposts.
            s.Shadow(204, 280, 40);
            s.Shadow(-204, 280, 40);
            s.Bold(Box(193, 100, 22, 180, 5).Paired, Paints.Steel, 4);
            s.Bold(Box(-250, -170, 500, 300, 22), Paints.Cobalt, 8);
            s.Flat(Box(-232, -112, 464, 224, 12), Paints.Linen);
            for (var lamp = -2; lamp <= 2; lamp++)
                s.Flat(Disc(lamp * LampStep * Screen.PixelsPerUnit, -140, 18), Paints.Cobalt.Dark(0.45f));
        }
    );
    private static readonly Sprite Lamp = Drawn.Sprite("billboard lamp", s => s.LitLamp(18, Paints.Lemon));

    protected override Line Story => new("Let's light up the big sign!", "¡Vamos a encender el letrero grande!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Billboard, Middle, order: -9);
        var pictures = stage.Each(round => round.Lesson.Shown[0].Fitted(3.6f, 2.4f));
        // The picture starts unseen with the first round's sprite, and the controller fades it in
        // once the options are shown.
        var game = stage.Controller(
            new Game_137_OverrideScript
            {
                mainRefImageObject = stage.Prop(pictures[0], Middle).Unseen(),
                objectSprites = pictures,
                mainRefImageObjectFadeDuration = 0.5f,
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Signpost,
                Size = new(2, 2.5f),
                Layout = Layout.Ground(y: -3.8f),
            }
        );
        // After a skip the picture is faded out by this signal. The wait of 0.8 seconds outlasts
        // the controller's fade of 0.75.
        stage.Every(round => round.Skip.After).Signal(game.FadeReferenceImage).Wait(0.8);
        stage.Exhibits(pictures, Middle, PictureStep);
        stage.Reunites(round => round.Answer, level: -3.8f, PictureStep, size: 1.5f);
        // Round index 0 lights the lamp at x = 1.1 * (0 - 2) = -2.2, index 2 the middle one and
        // index 4 the one at 2.2, exactly over the dark lamps.
        stage.Earns(round => stage.Prop(Lamp, Middle + new Vector2(LampStep * (round.Index - 2), 1.75f)), Sounds.Ding);
    }
}
