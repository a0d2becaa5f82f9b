/*
 * Sets up rounds in which a sample tile lies on the small board and a window made from such tiles
 * on the larger one, with four options on the ground below. Build fills the sections of each round
 * and of the ending with steps that run later, as play reaches them. A solved window flies into
 * its own porthole, and the ending brings portholes, windows and numbers together in columns. The
 * sparkle is shown by the controller but hidden again from here.
 */
namespace Tembra.Games.Challenge.Game349;

/// <summary>
/// On the space station, the child counts the tiles of each new window, which is then set into the wall.
/// </summary>
public sealed class Game349Scene() : ChallengeScene(349, Setting.SpaceStation, new ShapesFromShapes(level: 4))
{
    private const float TriangleScale = 1.2f;
    private const float RhombusScale = 0.72f;
    private const float PortholeSize = 1.35f;
    /// <summary>
    /// Growth of a porthole for the ending. Its window goes to Finished * fit, so both keep their
    /// proportion: a fit of 0.3 becomes 0.42.
    /// </summary>
    private const float Finished = 1.4f;
    private const double FlightTime = 0.8;
    private static readonly Vector2 Sample = new(-3.3f, 1.15f);
    private static readonly Vector2 Workbench = new(1.2f, 1.15f);

    public override Sprite Icon => Rounds[^1].Shown[1];
    protected override Line Story =>
        new("We are building windows for the station!", "¡Estamos armando ventanas para la estación!");

    protected override void Build(Stage stage)
    {
        // The sparkle starts hidden, since the controller switches it on only at a right answer.
        var game = stage.Controller(new Game_349_OverrideScript { SparkleEffect = Fx.Twinkle.CreateHidden().Owner });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Monitor,
                Size = new(2.2f),
                Layout = Layout.Ground(-3.7f),
            }
        );
        stage.OwnSubjects();
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.Board(170, 190, Sample, order: -2);
        stage.Board(380, 290, Workbench, order: -2);

        stage.KeepsWhatFollows();
        foreach (var round in stage.Rounds)
        {
            var porthole = stage.Prop(
                FrameProps.Porthole(Hue.Purple),
                new Vector2(1.2f + stage.InRow(round, 1.55f), 3.8f),
                PortholeSize,
                order: -2
            );
            // Even indexes take the triangle's scale and odd ones the rhombus's, so the lesson's
            // shapes must alternate in that order. Tile and window share one scale, which keeps
            // the sample as large as the tiles to be counted.
            var scale = round.Index % 2 == 0 ? TriangleScale : RhombusScale;
            var tile = stage.Prop(Mounting.Resized(round.Lesson.Shown[0], scale), Sample, parent: round.Group);
            var window = stage.Prop(Mounting.Resized(round.Lesson.Shown[1], scale), Workbench, order: 1).Hidden();
            var size = window.Picture().LocalBounds.Size;
            // Brings the window's longer side to 0.54 * 1.35 = 0.729 units, so that it fits the
            // porthole whatever its shape. A window 2.7 wide and 2 high gets 0.27.
            var fit = 0.54f * PortholeSize / Math.Max(size.X, size.Y);
            round.Question.Before.Show(window).Play(window, Motions.PopIn).Play(tile, Motions.Wobble);
            round.Prompt.Before.Play(tile, Motions.Wobble);
            round.Correct.After.Signal(game.FadeOptionsIn).Hide(game.SparkleEffect);
            // Move and Scale run side by side, and the Wait of the same length holds back the
            // sparkle until the window has landed.
            round
                .Solved.After.Sound(Sounds.Spin)
                .Move(window, porthole.Position, FlightTime)
                .Scale(window, fit, FlightTime)
                .Wait(FlightTime)
                .Effect(Fx.Sparkle, porthole, 0.5f);

            // The wall is free for them in the end, and their numbers stand below.
            foreach (var (part, nearby) in ((SceneObject, float)[])[(porthole, Finished), (window, Finished * fit)])
                stage
                    .Ending.Before.Move(part, new Vector2(stage.InRow(round, 2.05f), Workbench.Y + 0.5f), FlightTime)
                    .Scale(part, nearby, FlightTime);
            // Takes the same step of 2.05 as the porthole and window above, so each number stands
            // under its own window.
            var number = stage
                .Standing(round.Answer, new Vector2(stage.InRow(round, 2.05f), -3.7f), size: 1.6f)
                .Hidden();
            stage.Ending.Before.Enters(number);
        }
    }
}
