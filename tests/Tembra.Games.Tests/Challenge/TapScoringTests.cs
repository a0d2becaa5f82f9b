/*
 * Checks how taps on right and wrong things turn into a score, a count or a move to the next
 * challenge. The tests steer a Playtester to an open turn, tap things from its answer key and read
 * the game's counters or the final record. Some change the game's Rules first, to show which
 * scenes follow a rule and which do not.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class TapScoringTests
{
    /// <summary>
    /// The pairs single out the rounds that count. In Game_356 mistakes in rounds 2 and 4 cost
    /// nothing, while one in round 1 costs a fifth. In Game_357 round 2 is worth a quarter, and in
    /// Game_358 both rounds count: 3 of 5 is 60%.
    /// </summary>
    [Theory]
    [InlineData("Game_356", 2, 4, "100%")]
    [InlineData("Game_356", 1, 4, "80%")]
    [InlineData("Game_357", 1, 6, "100%")]
    [InlineData("Game_357", 2, 6, "75%")]
    [InlineData("Game_358", 2, 4, "60%")]
    public void Some_questions_on_a_story_are_no_part_of_the_score(string scene, int first, int second, string score)
    {
        using var tester = new Playtester(scene);
        foreach (var round in (int[])[first, second])
        {
            // A round can open a turn that has no wrong answer, so the number of the round alone
            // is not enough to stop at.
            tester.PlayUntil(() => tester.Game.ChallengeId == round && tester.OpenTurn?.Wrong is not null);
            tester.Tap(tester.OpenTurn!.Wrong!.Thing);
        }

        Assert.Equal(score, tester.PlayToEnd().Record.percentage);
    }

    [Theory]
    [InlineData("Game_353", 1)]
    [InlineData("Game_354", 2)]
    public void Of_the_trail_games_only_one_gives_up_after_three_mistakes(string scene, int challengeAfterwards)
    {
        using var tester = new Playtester(scene);
        tester.Game.Rules.shouldSkipAfter3WrongAns = true;
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;

        for (var mistakes = 0; mistakes < 3; mistakes++)
        {
            tester.Tap(wrong);
            tester.AwaitTurn();
        }

        Assert.Equal(challengeAfterwards, tester.Game.ChallengeId);
    }

    [Fact]
    public void A_two_step_challenge_needs_two_different_right_answers_whatever_its_total()
    {
        using var tester = new Playtester("Game_352");
        tester.PlayToTurn(4);
        var (game, right) = (tester.Game, tester.OptionsThatAre(right: true));
        // A total of 1 would let the first right answer finish the challenge if the game went by
        // it. The same option tapped twice still counts as 1, and only the other one completes the
        // challenge.
        game.Rules.totalCorrectOptionsInEachChallenge = 1;

        tester.Tap(game.OptionObject(right[0]));
        tester.Tap(game.OptionObject(right[0]));
        Assert.Equal((1, false), (game.correctAnsGivenForCurrentChallenge, game.challengeCompleted));

        tester.Tap(game.OptionObject(right[1]));
        Assert.True(game.challengeCompleted);
    }

    [Fact]
    public void The_story_goes_on_after_a_first_challenge_that_was_skipped()
    {
        using var tester = new Playtester("Game_357");
        tester.PlayToTurn(1);

        tester.Game.PlaySkipAnimation();
        tester.AwaitTurn();

        // Rounds[0][1] is the second turn of the first round. The skip opens that turn, while
        // ChallengeId stays at 1.
        var hay = World.Find<AnswerKey>()!.Rounds[0][1].Right.Thing;
        Assert.Equal((1, true), (tester.Game.ChallengeId, hay.Require<Tappable>().IsOpen));
    }
}
