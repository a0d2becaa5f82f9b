/*
 * Builds three rounds in which a sample tile stands beside a window made of such tiles, and the
 * child picks how many it takes. Build creates one triangle and one diamond for the whole game.
 * Each round switches on the one it needs, shakes it with the question and the prompt, and
 * enlarges and spins its window after a right answer. The same loop adds the round's finished
 * window and number to the ending.
 */
using Tembra.Art.Backdrops.Scenery;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Guided.Game349.GP_Game_349_ChallangeController;

namespace Tembra.Games.Guided.Game349;

/// <summary>On the space station, a new window is made of tiles, and the child tells how many it takes.</summary>
public sealed class Game349Scene() : GuidedScene(349, Setting.SpaceStation, new ShapesFromShapes(level: 3))
{
    private const float TriangleScale = 1.1f;
    private const float DiamondScale = 0.9f;

    private static readonly Vector2 Sample = new(-2.9f, 1.7f);
    private static readonly Vector2 Window = new(1.6f, 1.7f);

    private static readonly Holder Porthole = new(
        "new porthole",
        240,
        240,
        Composed.Around(0, 0, 150, 150),
        s => s.Opening(Disc(0, 0, 98), Paints.Tangerine, view => view.Fade(Disc(0, 0, 98), 0x27356B, 0x4B3F9E))
    );

    public override Sprite Icon => Rounds[^1].Shown[1];
    protected override Line Story =>
        new("We are building windows for the station!", "¡Estamos armando ventanas para la estación!");
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Board(200, 200, Sample, order: -2);
        stage.Board(440, 320, Window, order: -2);
        var game = stage.Controller(
            new GP_Game_349_ChallangeController
            {
                triangle = Tiles(stage, Rounds[0].Shown[0], TriangleScale, Sample, stage.Play),
                diamond = Tiles(stage, Rounds[DiamondChallenge - 1].Shown[0], DiamondScale, Sample, stage.Play),
                sparkles = stage.Each(_ => Fx.Sparkle.Create()),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Block,
                Size = new(2.3f),
                Layout = Layout.Ground(y: -3.75f, width: 9),
            }
        );
        stage.OwnSubjects();

        game.diamond.Hidden();
        var wall = new SceneObject("Finished windows");
        foreach (var round in stage.Rounds)
        {
            // The window takes the scale of its sample tile, so that a tile has one size on both
            // boards.
            var scale = round.Number == DiamondChallenge ? DiamondScale : TriangleScale;
            var window = Tiles(stage, round.Lesson.Shown[1], scale, Window, round.Group);
            // Runs when the round is prepared, since the tiles are shared between rounds: in round
            // 2 the diamond goes on and the triangle off, in rounds 1 and 3 the reverse.
            round.Prepare(() => game.triangle.Active = !(game.diamond.Active = round.Number == DiamondChallenge));
            round.Question.Before.Signal(game.ObjectWiggle);
            round.Prompt.Before.Signal(game.ObjectWiggle);
            // The controller keeps one growth factor for the game, so once an answer has swelled
            // to 1.1, the window starts at 1.1 times its size and does not grow from 1.
            round
                .Correct.After.Signal(() => game.Enlarge(window))
                .Play(window, Motions.Spin)
                .Sound(Sounds.Spin)
                .Effect(Fx.StarBurst, Window)
                .Wait(0.9);
            var across = stage.InRow(round, step: 3.4f);
            var built = stage
                .Prop(Porthole.With(round.Lesson.Shown[1]), new Vector2(across, Window.Y), size: 3, wall)
                .Hidden();
            // Ending steps are added round by round, so each window is followed by its number,
            // which stands below it at the same x.
            stage.Ending.Before.Enters(built).Sound(Sounds.Pop);
            var number = stage.Standing(round.Answer, new Vector2(across, -3.75f), size: 1.8f, wall).Hidden();
            stage.Ending.Before.Enters(number);
        }
    }

    private static SceneObject Tiles(Stage stage, Sprite tiles, float scale, Vector2 at, SceneObject parent) =>
        stage.Prop(Mounting.Resized(tiles, scale), at, parent: parent);
}
