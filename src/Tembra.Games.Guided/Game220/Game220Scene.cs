/*
 * Stages three rounds on a number line of lily pads, where the child finds the number one more or
 * one less than the ringed one. Build gives the controller a ring and a blank pad for each round:
 * the ring stands on the starting number and the blank covers the answer. The controller lights
 * the ring after the question, but in the last challenge only with the answer. A right answer
 * makes the ring hop to the covered pad, which is then uncovered, and at the end a frog enters on
 * each pad.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game220;

/// <summary>
/// At the pond, lily pads make a number line, along which a ring of light hops to one more or one less.
/// </summary>
public sealed class Game220Scene() : GuidedScene(220, Setting.Pond, new OneMoreOneLess(level: 2, Pictures.Frog))
{
    private const int Pads = 7;
    private const double HopTime = 0.6;

    /// <summary>
    /// The clip bears the name of the trigger that the controller sets on a wrong answer. It ends
    /// at angle 0, so the balloon is upright again.
    /// </summary>
    private static readonly AnimationClip Wiggle = new AnimationClip(
        GP_Game_220ChallengeController.WiggleTrigger,
        0.5f
    ).Rotate("", (0, 0), (0.1f, 9), (0.3f, -9), (0.5f, 0));

    private static readonly Sprite Ring = Drawn.Sprite(
        "number line ring",
        s =>
        {
            s.Glow(0, 0, 90, new Ink(Palette.Yellow));
            s.Edge(Oval(0, 0, 58, 50), new Ink(Palette.Gold), 9);
        }
    );

    public override Sprite Icon => Pictures.Frog;

    protected override Line Story =>
        new("The frogs have numbered their lily pads!", "¡Las ranas les pusieron números a sus hojas!");

    protected override int RoundCount => GP_Game_220ChallengeController.UnaidedChallenge;

    protected override void Build(Stage stage)
    {
        var frogs = stage.Subjects(new() { Area = Bounds.Around(new Vector2(-3.3f, 1.5f), new Vector2(3.6f)) });
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Layout = Layout.At(new(0, 1), new(2.2f, 2), new(4.4f, 1)),
                Size = new(2.1f, 3.2f),
                Motion = Motions.Bob,
            }
        );
        // For an answer of 5, the ring starts on pad 4 in rounds 1 and 3, and on pad 6 in round 2.
        // It is drawn behind the pads, and the blank in front of them.
        var game = stage.Controller(
            new GP_Game_220ChallengeController
            {
                Highlights = stage.Each(round =>
                    stage.Prop(Ring, Pad(Start(round)), parent: round.Group, order: -1).Hidden()
                ),
                Blanks = stage.Each(round =>
                    stage.Prop(Holders.LilyPad, Pad(Answer(round)), size: 1.3f, parent: round.Group, order: 1).Hidden()
                ),
                sparkles = stage.Each(round => Fx.Sparkle.At(round.Right.Home)),
                WiggleObj =
                [
                    .. stage
                        .Rounds[0]
                        .Options.Select(option => option.Object.Animated(null, Wiggle).Require<Animator>()),
                ],
            }
        );
        for (var number = 1; number <= Pads; number++)
        {
            stage.Prop(Holders.LilyPad.With(number), Pad(number), size: 1.3f);
            // Its number stays in view before its feet.
            var owner = stage
                .Prop(Pictures.Frog.Sprite.OnItsFeet(), Pad(number) + Vector2.UnitY * 0.25f, size: 1, order: 2)
                .Hidden();
            stage.Ending.Before.Enters(owner);
        }
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        foreach (var round in stage.Rounds)
        {
            stage.FillsGap(round, frogs[round.Index][0], Counters.Alone(Pictures.Frog, Answer(round), Pads));
            round.Question.Before.Show(game.Blanks[round.Index]);
            // The wait lasts as long as the hop, so the number is uncovered and the water ripples
            // only when the ring lands.
            round
                .Correct.Before.Sound(Sounds.Ribbit)
                .Move(game.Highlights[round.Index], Pad(Answer(round)), HopTime, hop: 0.9f)
                .Wait(HopTime)
                .Hide(game.Blanks[round.Index])
                .Effect(Fx.WaterRipple, Pad(Answer(round)));
        }
    }

    /// <summary>
    /// Puts the middle pad, 4, at x = 0, and pads 1 and 7 at -3.96 and 3.96.
    /// </summary>
    private static Vector2 Pad(int number) => new(1.32f * (number - (Pads + 1) / 2f), -2.45f);

    /// <summary>
    /// Serves as a pad number, so it must lie from 1 to Pads, and so must the neighbour that Start
    /// picks, as neither is clamped.
    /// </summary>
    private static int Answer(StagedRound round) => (int)round.Lesson.Right[0].Value;

    /// <summary>The lesson asks for one more and one less by turns.</summary>
    private static int Start(StagedRound round) => Answer(round) + (round.Index % 2 == 0 ? -1 : 1);
}
