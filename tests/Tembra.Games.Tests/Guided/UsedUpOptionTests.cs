/*
 * Drives whole games through a Playtester to check what becomes of options that can serve only
 * once. Each test plays up to a chosen moment, makes the unusual move by hand with Drag or Tap,
 * lets the host run on, and then reads either the state of the game or the record it leaves. The
 * tester has to reach that moment first, because the moves are aimed at things that belong to that
 * turn.
 */
using Tembra.Games.Guided.Game157;
using Tembra.Games.Guided.Game162;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

/// <summary>Games in which a thing serves only once.</summary>
public sealed class UsedUpOptionTests
{
    [Fact]
    public void Giving_up_on_the_duck_that_is_needed_later_leaves_it_for_the_last_challenge()
    {
        using var tester = new Playtester("GP_Game_157");
        var game = (GP_Game_157_ChallengeController)tester.Game;
        // The gap is taken from the right answer of the current round, while the thing dragged
        // onto it is the correct option of entry 2 in the holder, so each drop is a wrong answer
        // here.
        var gap = tester.PlayToTurn(round: 2).Right.Way!()[0];
        var neededLater = game.challengeInfoHolder[2].optionInfoHolder.Single(option => option.IsCorrect);

        for (var drop = 0; drop < 3; drop++)
        {
            // The next drag must wait until the course takes answers again.
            tester.Drag(neededLater.interactionObject, gap);
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        }

        Assert.Contains(neededLater, game.Options);
        Assert.Equal(["0", "0", "0", "", "1"], tester.PlayToEnd().Answers);
    }

    [Theory]
    [InlineData("GP_Game_152", 3)]
    [InlineData("GP_Game_184", 4)]
    public void One_half_of_a_double_answer_tapped_twice_does_not_complete_it(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var half = tester.PlayToTurn(round).Right.Thing;

        // Tapping the same half again must not count as the other half, so the challenge number
        // stays put and the challenge stays open.
        for (var tap = 0; tap < 2; tap++)
        {
            tester.Tap(half);
            tester.Host.Run(3);
        }

        Assert.Equal((round, false), (tester.Game.ChallengeId, tester.Game.challengeCompleted));
    }

    [Fact]
    public void The_end_game_puts_the_toys_away_for_a_child_who_stops_and_then_finishes()
    {
        using var tester = new Playtester("GP_Game_162");
        var manager = World.Find<Game162_EndGameManager>()!;
        tester.PlayUntil(() => manager.IsWaiting);
        var first = manager.endData[0];

        tester.Drag(first.endObject, first.targetObject[1].Position);
        Assert.True(first.targetObjectToReplace.Active);

        // No input is given during this run, so whatever gets replaced now is the manager's own
        // doing. PlayToEnd must then still finish with a full score.
        tester.Host.Run(22);
        Assert.All(manager.endData, entry => Assert.True(entry.targetObjectToReplace.Active));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Theory]
    [InlineData("GP_Game_146")]
    [InlineData("GP_Game_180")]
    public void A_challenge_that_is_given_up_is_recorded_as_a_space_under_its_own_number(string scene)
    {
        var record = Playtester.Play(scene, Style.Mistakes).Record.queAnsData[^1];

        Assert.Equal("QuestionAnswer_5", record.Name);
        Assert.Equal([" ", " "], record.Values);
    }
}
