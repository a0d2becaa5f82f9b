/*
 * Replays hasty, repeated touches in whole game scenes and checks how many answers they are
 * counted as. A Playtester plays the scene up to a turn that has a wrong answer, the test sends
 * its touches with short runs of the host between them, and the results string is compared at the
 * end. That string gains "1" for a right answer and "0" for a wrong one.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class HurriedTouchTests
{
    [Theory]
    [InlineData("Game_630", 1)]
    [InlineData("Game_242", 1)]
    [InlineData("Game_314", 2)]
    [InlineData("Game_421", 4)]
    [InlineData("Game_467", 1)]
    [InlineData("GP_Game_375", 3)]
    [InlineData("EE_Game_035", 1)]
    public void Three_quick_touches_of_a_wrong_answer_are_one_mistake(string scene, int round)
    {
        using var tester = new Playtester(scene);
        // The turn must also offer a wrong thing, because the next line takes it without a null
        // check.
        tester.PlayUntil(() => tester.Course.ChallengeId == round && tester.OpenTurn is { Wrong: not null });
        var (wrong, before) = (tester.OpenTurn!.Wrong!.Thing, tester.Results);
        for (var touch = 0; touch < 3; touch++)
        {
            tester.Touch(wrong);
            tester.Host.Run(0.2);
        }
        // Three touches 0.2 seconds apart add a single "0", not "000".
        Assert.Equal(before + "0", tester.Results);

        // She has all her tries left.
        Assert.False(tester.Game.IsLost);
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
    }

    [Fact]
    public void Who_corrects_herself_while_she_might_be_counting_is_heard_after_the_explanation()
    {
        using var tester = new Playtester("Game_127");
        var turn = tester.PlayToTurn(2);
        tester.Touch(turn.Wrong!.Thing);
        tester.Host.Run(0.6);
        tester.Touch(turn.Right.Thing);
        // The leading "1" is from round 1. The early correction is kept, and counts without
        // another touch.
        tester.Host.RunUntil(() => tester.Results == "101", within: 15);
    }

    /// <param name="touches">On one spot, twice in a tenth of a second, or more than twice as often as there are things.</param>
    [Theory]
    [InlineData(3, 0, 0.7)]
    [InlineData(2, 0.5f, 0.1)]
    [InlineData(13, 0.5f, 0.5)]
    public void Who_touches_a_wrong_group_as_nobody_counts_has_chosen_it(int touches, float apart, double pause)
    {
        using var tester = new Playtester("Game_010");
        var wrong = tester.PlayToTurn(2).Wrong!.Thing.Position;
        // The number of touches is an upper limit, as the loop ends once a result is added.
        for (var touch = 0; touch < touches && tester.Results == "1"; touch++)
        {
            // With 0.5 the taps alternate between x and x + 0.5, and with 0 they stay on one spot.
            tester.Host.TapAt(Camera.WorldToStage(wrong + new Vector2(touch % 2 * apart, 0)));
            tester.Host.Run(pause);
        }
        tester.Host.RunUntil(() => tester.Results == "10", within: 1.2);
    }
}
