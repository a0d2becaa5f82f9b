/*
 * Taps the same right picture twice and then a wrong one in "Game_201", and checks that the round
 * goes on with one answer counted.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class TvScreenTests
{
    [Fact]
    public void A_picture_that_is_found_counts_once_and_a_wrong_one_comes_back()
    {
        using var tester = new Playtester("Game_201");
        var turn = tester.PlayToTurn(1);

        foreach (var move in (Move[])[turn.Right, turn.Right, turn.Wrong!])
        {
            tester.Touch(move.Thing);
            tester.Host.Run(0.3);
            tester.AwaitTurn();
        }

        Assert.Equal((1, 1), (tester.Game.ChallengeId, tester.Game.correctAnsGivenForCurrentChallenge));
        // Full opacity shows that the wrong picture is back after its feedback.
        Assert.Equal(1, turn.Wrong!.Thing.Picture().Alpha);
    }
}
