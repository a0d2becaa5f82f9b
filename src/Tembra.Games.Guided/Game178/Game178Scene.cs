/*
 * Builds up a street from right to left, one place per round. A single drop zone is shared: each
 * round's preparation moves it to that round's plot and makes it visible again. The finished
 * places stand hidden on their plots from the start, linked to the right options so that the
 * controller can reveal them. The wiggle needs three things to agree: the challenge number, the
 * option position forced by RightAt, and the animator added to that round's right card.
 */
namespace Tembra.Games.Guided.Game178;

/// <summary>On the coast, the child builds a neighbourhood along a street, one place after another.</summary>
public sealed class Game178Scene() : GuidedScene(178, Setting.Coast, new TownPlaces(level: 1))
{
    private const float PlotSize = 1.9f;

    /// <summary>
    /// The card swings 7 degrees one way and 7 the other, is level at 0.6 seconds and rests until
    /// 1.2, so half of each loop is still.
    /// </summary>
    private static readonly AnimationClip Wiggle = new AnimationClip("wiggle", 1.2f, ClipEnd.Loop).Rotate(
        "",
        (0, 0),
        (0.15f, 7),
        (0.45f, -7),
        (0.6f, 0),
        (1.2f, 0)
    );

    protected override Line Story =>
        new("We are building a town by the sea!", "¡Estamos construyendo un pueblo junto al mar!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Signs.Street, new Vector2(0, -3.3f), parent: stage.Backdrop, order: -9);
        var plot = stage.DropZone(PlotOf(stage.Rounds[0]), Signs.Plot(Hue.Green), PlotSize);
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Size = new(3, 3.9f),
                Layout = Layout.Row(y: 2.1f, width: 9.6f),
                Input = () => new GP_Game_178_InteractionManager(),
                DropOn = [plot],
                LeavesPicture = false,
                RightAt = round =>
                    round == GP_Game_178_ChallengeController.WiggleChallenge
                        ? GP_Game_178_ChallengeController.WiggleOption
                        : null,
            }
        );
        // The constant counts challenges from 1: challenge 2 is Rounds[1].
        var park = stage.Rounds[GP_Game_178_ChallengeController.WiggleChallenge - 1];
        var game = stage.Controller(
            new GP_Game_178_ChallengeController
            {
                sparkles = Fx.Sparkle.Create(),
                optionThreeSparklesEffect =
                [
                    .. stage
                        .Rounds.Take(GP_Game_178_ChallengeController.FestiveChallenge)
                        .Select(round => Fx.Sparkle.At(PlotOf(round))),
                ],
                greenAreaHighlight = plot.Picture(),
                wiggleAnimator = park.Right.Object.Add(
                    new Animator
                    {
                        States = new AnimationSet().OnTrigger(GP_Game_178_ChallengeController.WiggleTrigger, Wiggle),
                    }
                ),
            }
        );
        stage.HowToPlay = new Line("Drag it onto the green square.", "Arrastra tu respuesta al cuadro verde.");
        // The hint waits for the end of the question, so the card does not give the answer away
        // while it is being asked.
        park.Question.After.Signal(game.PlayWiggleClip);
        foreach (var round in stage.Rounds)
        {
            // The place stands 0.9 below the plot's centre, close to the lower edge of a plot 1.9
            // high. The controller finds it through spriteObject, and the card itself is not to
            // stay, since this picture takes over.
            var built = stage
                .Standing(round.Right.Choice.Picture, PlotOf(round) - 0.9f * Vector2.UnitY, SizeOf(round))
                .Hidden();
            (round.Right.Record.targetObjData[0].spriteObject, round.Right.Data.shouldStayVisible) = (built, false);
            // Alpha is set back to 1 because the controller turns the shared plot's picture to 0
            // when a place lands.
            round.Prepare(() => (plot.Position, plot.Picture().Alpha) = (PlotOf(round), 1));
        }
        stage.Travels(
            stage.Standing(Pictures.Bus, new Vector2(4.4f, -3.65f), size: 1.8f, order: 4),
            new Vector2(-3.9f, -3.65f),
            Sounds.Horn
        );
    }

    /// <summary>
    /// Plots run leftwards in steps of 2: index 0 is at x = 4.25, index 1 at 2.25 and index 2 at
    /// 0.25. With plots 1.9 wide, 0.1 is left between neighbours.
    /// </summary>
    private static Vector2 PlotOf(StagedRound round) => new(2 * (2 - round.Index) + 0.25f, -1.55f);

    /// <summary>A slide is no taller than a house.</summary>
    private static float SizeOf(StagedRound round) => round.Right.Choice.Value.Equals(Pictures.Slide) ? 1.6f : PlotSize;
}
