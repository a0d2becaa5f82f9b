/*
 * Shows a sum with two numbered blocks as answers, and makes the robot grow and wobble after each
 * solved round. The round for five plus three also gets a board with two groups of lamps. Its
 * question fades them in through the controller, and the feedback of its options colours them as
 * the numbers are said. At the end the solved sums are exhibited and the robot hops away and back.
 */
namespace Tembra.Games.Guided.Game337;

/// <summary>
/// In the workshop, each solved sum wakes the robot a little more. For five plus three, lamps help to count on.
/// </summary>
public sealed class Game337Scene() : GuidedScene(337, Setting.LunarWorkshop, new Equations(level: 3))
{
    /// <summary>
    /// These two set the sum that is looked for, the number of lamps and the numbers counted aloud,
    /// so the three stay in step.
    /// </summary>
    private const int First = 5;
    private const int More = 3;
    private const float LampSize = 0.9f;

    public override Sprite Icon => Actor.Robot.Portrait;
    protected override Line Story => new("This robot needs number puzzles to go!", "¡Este robot funciona con sumas!");

    /// <summary>
    /// The comparison works both ways: challenge 3 must have 5 + 3, and the other challenges must
    /// not. The spaces in the pattern keep out sums such as 15 + 3 or 5 + 30.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Shown[0].Name.Contains($" {First} + {More} ")
        == (challenge == GP_Game_337_ChallengeController.CircleChallenge);

    protected override void Build(Stage stage)
    {
        var counted = stage.Rounds[GP_Game_337_ChallengeController.CircleChallenge - 1];
        // Lamps stand one unit apart, the five from x = -3.8 to 0.2 and the three from 1.8 to 3.8.
        // The wider space between 0.2 and 1.8 keeps the groups apart.
        var game = stage.Controller(
            new GP_Game_337_ChallengeController
            {
                opp3First5Circle = Lamps(stage, counted, First, left: -3.8f),
                Opp3Last3Circle = Lamps(stage, counted, More, left: 1.8f),
                pinkCircle = Lamp(Hue.Pink),
                blueCircle = Lamp(Hue.Blue),
            }
        );
        var sums = stage.Subjects(new() { Area = Bounds.Around(new(0, 2.7f), new(7, 2.2f)) });
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Block,
                Size = new(2.5f),
                Layout = Layout.At(new(-3.6f, -3.4f), new(3.6f, -3.4f)) with { Anchor = 0.02f },
            }
        );
        stage.PointsAtOptionsWith(game.OptionWiggle);

        stage.Board(740, 110, new Vector2(0, 0.7f), parent: counted.Group, order: -1);
        // Half a second is longer than the 0.3-second fade, so the five lamps are fully visible
        // before the other three begin.
        counted.Question.Before.Signal(game.Opp3First5CircleFadeIn).Wait(0.5).Signal(game.Opp3Last3CircleFadeIn);
        // The count is added to the feedback of right and wrong options alike.
        foreach (var counting in counted.Options.Select(option => option.Feedback.After))
        {
            // Five lamps change together as 5 is said, then one more for each of 6, 7 and 8. Each
            // signal comes before its number, so the lamp changes first.
            counting.Signal(game.ChangeSprite).Say(Patter.Count(First));
            for (var number = First + 1; number <= First + More; number++)
                counting.Signal(game.ChangeLast3Sprite).Say(Patter.Count(number));
        }

        var robot = stage.Standing(Actor.Robot.Portrait, new Vector2(0, -3.6f), size: 2.7f);
        foreach (var round in stage.Rounds)
        {
            stage.FillsGap(round, sums[round.Index][0], Lettering.Of(round.Lesson.Passage![Language]));
            // The factor depends on the round's number, with 1.08 for round 1 and 1.24 for round
            // 3.
            round
                .Solved.Story.Sound(Sounds.Robot)
                .Scale(robot, 1 + 0.08f * round.Number, 0.6)
                .Play(robot, Motions.Wobble);
        }
        var sumsSolved = stage.Each(round => round.Lesson.Passage![Language]);
        // Each row takes up to three sums and lies 1.2 below the one before: row 0 at y = 3.3, row
        // 1 at 2.1.
        foreach (var (row, solved) in sumsSolved.Chunk(3).Index())
            stage.Exhibits(
                solved.Select(sum => Cards.Blank(Hue.Blue, 330, 110).With(Lettering.Of(sum, among: sumsSolved))),
                new Vector2(0, 3.3f - 1.2f * row),
                step: 2.7f
            );
        // The place is read once, here, so the second arc ends exactly where the first began.
        var home = robot.Position;
        stage
            .Ending.Before.Sound(Sounds.Robot)
            .Signal(
                () =>
                    robot
                        .ArcTo(home + 2.5f * Vector2.UnitX, height: 0.3f, 1)
                        .Then(() => robot.ArcTo(home, height: 0.3f, 1)),
                "there and back"
            );
    }

    /// <summary>
    /// Both hues are fitted to the same size, so that a change of sprite does not change the size
    /// of a lamp.
    /// </summary>
    private static Sprite Lamp(Hue hue) => Groups.Dot(hue).Fitted(LampSize, LampSize);

    /// <summary>
    /// The lamps start unseen and blue, the colour that the controller restores after a mistake.
    /// </summary>
    private static SceneObject[] Lamps(Stage stage, StagedRound round, int count, float left) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(place =>
                    stage.Prop(Lamp(Hue.Blue), new Vector2(left + place, 0.73f), parent: round.Group).Unseen()
                ),
        ];
}
