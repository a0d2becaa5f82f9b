/*
 * Builds a subtraction scene: apples to count, numbered answers on apples standing over crates,
 * and a sign that spells out each round's sum. A hedgehog hops and munches whenever a right answer
 * is confirmed, and runs to its feast at the end. The controller is created first because the last
 * step needs it: the first turn of every round gets a condition that reads the controller's paused
 * timeline and whether all correct answers have been given.
 */
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Guided.Game086;

/// <summary>In the orchard, a hedgehog has been at the apples, and the child tells how many are left.</summary>
public sealed class Game086Scene() : GuidedScene(86, Setting.Orchard, new TakingAway(level: 1, Pictures.Apple))
{
    private const float BoxTop = -2.55f;

    public override Sprite Icon => Pictures.Hedgehog;
    protected override Line Story =>
        new("A hungry hedgehog has found our apples!", "¡Un erizo encontró nuestras manzanas!");
    /// <summary>
    /// This makes 3 + 1 = 4 rounds. The controller does not count up: it sets the successes to 3 as
    /// soon as one challenge is completed.
    /// </summary>
    protected override int RoundCount => GP_Game_086_ChallengeController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var layout = Layout.Ground(BoxTop, width: 7.5f);
        stage.Subjects(new() { Area = new(new(-4, 0.1f), new(4, 3.5f)), OnLine = true });
        var game = stage.Controller(new GP_Game_086_ChallengeController { sparkles = Fx.Sparkle.Create() });
        stage.Options(
            new()
            {
                On = Holders.Apple,
                Size = new(2),
                Layout = layout,
            }
        );
        // A crate goes with its apple.
        foreach (var apple in stage.Rounds[0].Options)
            stage
                .Standing(Holders.Crate.With(Pictures.Leaf), apple.Home with { Y = -3.85f }, size: 1.5f)
                .Add(new FadesWith { Leader = apple.Object.Picture() });
        stage.KeepsWhatFollows();
        var hedgehog = stage.Standing(Pictures.Hedgehog, new Vector2(4.5f, -3.8f), size: 1.5f);
        stage.Every(round => round.Correct.Before).Play(hedgehog, Motions.Hop).Sound(Sounds.Munch);
        var feast = stage.Standing(Groups.Rows(Pictures.Apple, 3), new Vector2(-1, -3.8f), size: 2.7f).Hidden();
        // The feast stays hidden until the hedgehog has its cue to run from x = 4.5 to x = 1.3 in
        // one second.
        stage.Ending.Before.Move(hedgehog, new Vector2(1.3f, -3.8f), seconds: 1, hop: 0.4f).Enters(feast);
        stage.PutsUpSigns("−", stage.Each(NumbersOf), level: -1.7f);

        // A wrong answer has completed the challenge already, but the child may still find the right one.
        foreach (var round in stage.Rounds)
            round.Turns[0] = round.Turns[0] with
            {
                When = () =>
                    StaticGameValues.CanClickGameOptions
                    && game.timeLineControllerInstance.isTimelinePaused
                    && !game.HasAllCorrectAnswers,
            };
    }

    /// <summary>
    /// Lists the count of each group in the lesson and then the right answer. Groups of 5 and 2
    /// with the answer 3 give [5, 2, 3], the numbers that go with the minus sign.
    /// </summary>
    private static int[] NumbersOf(StagedRound round) =>
        [.. round.Lesson.Quantities.Select(group => group.Count), (int)round.Right.Choice.Value];
}
