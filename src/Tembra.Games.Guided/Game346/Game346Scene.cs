/*
 * Stages three rounds on the same two towels, each round with its own shells. Offer makes the
 * towels the round's options and returns, by side, the towel followed by its shells; Build sorts
 * these into the controller's arrays, which are then faded as one. Heap computes where shells lie,
 * both for the props on the beach and for the pictures that Solved paints for the reunion, so the
 * two look alike.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game346;

/// <summary>
/// On the beach, each of two towels holds two groups of shells, and the child taps the one that makes the number.
/// </summary>
public sealed class Game346Scene() : GuidedScene(346, Setting.Beach, new NumberPairs(level: 4, Pictures.SpiralShell))
{
    private const int Blue = 0;
    private const int Green = 1;
    private const float Cell = 0.85f;
    private const float Sand = -2.4f;

    private static readonly Vector2 Balloon = new(0, 2.1f);
    /// <summary>
    /// By round. The controller's arrays for the wrong towel are filled by hand in Build with the
    /// opposite colours, blue, green and blue, so a change here needs one there.
    /// </summary>
    private static readonly int[] RightTowels = [Green, Blue, Green];

    public override Sprite Icon => Pictures.SpiralShell;
    protected override Line Story =>
        new("We laid our shells out to dry!", "¡Pusimos a secar nuestros caracoles de mar!");
    protected override int RoundCount => RightTowels.Length;

    protected override void Build(Stage stage)
    {
        SceneObject[] towels = [Towel(stage, Hue.Blue, -2.6f), Towel(stage, Hue.Green, 2.6f)];
        var shells = stage.Each(round => Offer(stage, round, towels));
        var balloons = stage.Subjects(
            new()
            {
                On = Holders.Balloon(Hue.Red),
                Area = Bounds.Around(Balloon, new(3, 4.4f)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new GP_Game_346_ChallangeController
            {
                blueTowel = towels[Blue],
                greenTowel = towels[Green],
                opp1BlueTowelShells = shells[0][Blue],
                opp1AllShells = [.. shells[0][Blue], .. shells[0][Green]],
                opp2GreenTowelShells = shells[1][Green],
                opp2AllShells = [.. shells[1][Blue], .. shells[1][Green]],
                opp3BlueTowelShells = shells[2][Blue],
                opp3AllShells = [.. shells[2][Blue], .. shells[2][Green]],
            }
        );
        stage.HowToPlay = Patter.TapIt;
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.PointsAtOptionsWith(game.OptionWiggle);
        // The towels serve all rounds, and a right answer fades one of them out, so each question
        // has to bring both back.
        stage.Every(round => round.Question.Before).Signal(game.FadeInAllShells);
        // The balloon that carried the number pops once the number has been made.
        foreach (var round in stage.Rounds)
            round.Correct.After.Effect(Fx.Pop, Balloon, 2).Sound(Sounds.Pop).Hide(balloons[round.Index][0].Owner);
        // The reunion shows painted towels with their shells, so the real ones make way first.
        stage.Ending.Before.Hide(towels[Blue]).Hide(towels[Green]);
        stage.Reunites(Solved, level: -3.5f, step: 2.9f, size: 2.7f);
    }

    private static SceneObject Towel(Stage stage, Hue hue, float x) =>
        stage.Prop(Spread(hue), new Vector2(x, Sand)).AsOption();

    private static Sprite Spread(Hue hue) =>
        Drawn.Sprite(
            $"{hue} beach towel",
            s =>
            {
                // The white lines run from -194 to 194 and the cloth, drawn over them, from -182
                // to 182. What sticks out at either end is the fringe.
                var ink = new Ink(hue.Color);
                for (var y = -100; y <= 100; y += 20)
                    s.Edge(Polygon(-194, y, 194, y), Ink.White, 5);
                s.Bold(Box(-182, -116, 364, 232, 12), ink, 5);
                s.Flat(Box(12, -106, 158, 212, 10).Paired, ink.Light(0.45f));
            }
        );

    /// <summary>The towel that was right, with its shells.</summary>
    private static Sprite Solved(StagedRound round)
    {
        var towel = Spread(RightTowels[round.Index] == Blue ? Hue.Blue : Hue.Green);
        // The lesson's value must be a pair of ints, or the cast throws. Its parts are the shells
        // on the left and right halves.
        var (first, second) = ((int, int))round.Lesson.Right[0].Value;
        return Composed.Painted(
            $"{towel.Name} with {first} and {second} shells",
            towel.PixelSize.X,
            towel.PixelSize.Y,
            canvas =>
            {
                canvas.DrawFitted(towel, Composed.Around(0, 0, towel.PixelSize.X, towel.PixelSize.Y));
                // Heap measures in units with Y upwards. The canvas takes pixels with Y downwards,
                // hence the scaling and the minus sign.
                foreach (var at in Heap(-1, first).Concat(Heap(1, second)).Select(at => at * Screen.PixelsPerUnit))
                    canvas.DrawFitted(
                        Pictures.SpiralShell,
                        Composed.Around(at.X, -at.Y, Cell * Screen.PixelsPerUnit, Cell * Screen.PixelsPerUnit)
                    );
            }
        );
    }

    /// <summary>Each towel with the round's shells.</summary>
    private static SceneObject[][] Offer(Stage stage, StagedRound round, SceneObject[] towels)
    {
        var right = RightTowels[round.Index];
        // The first move taps the right towel and the second the wrong one.
        round.Turns.Add(new Turn(Move.Tap(towels[right]), Move.Tap(towels[1 - right])));
        return
        [
            .. towels.Select(
                (towel, side) =>
                {
                    var choice = side == right ? round.Lesson.Right[0] : round.Lesson.Wrong[0];
                    // The controller reads this id to find the towel to wiggle, so it must equal
                    // Blue or Green.
                    round.Offer(towel, choice, side == right).Data.optionId = side;
                    var (first, second) = ((int, int))choice.Value;
                    var spread = stage.DuringOnly(round, towel);
                    // The towel goes in with its shells because the controller fades whatever the
                    // array holds.
                    return (SceneObject[])[towel, .. Heap(stage, spread, -1, first), .. Heap(stage, spread, 1, second)];
                }
            ),
        ];
    }

    /// <summary>
    /// Shells lie in pairs from the top down, and an odd last one in the middle. Five make rows of
    /// 2, 2 and 1 at heights 0.85, 0 and -0.85; four make two rows at 0.425 and -0.425. A count of
    /// 0 gives no shells. They start unseen until the controller fades them in.
    /// </summary>
    private static IEnumerable<SceneObject> Heap(Stage stage, SceneObject towel, int half, int count) =>
        Heap(half, count)
            .Select(at => stage.Prop(Pictures.SpiralShell, towel.Position + at, Cell, towel, order: 1).Unseen());

    /// <summary>From the middle of the towel.</summary>
    private static IEnumerable<Vector2> Heap(int half, int count) =>
        Enumerable
            .Range(0, count)
            .Select(index => new Vector2(
                1.14f * half + Cell * (index == count - 1 && index % 2 == 0 ? 0 : index % 2 - 0.5f),
                Cell * ((count - 1) / 2 / 2f - index / 2)
            ));
}
