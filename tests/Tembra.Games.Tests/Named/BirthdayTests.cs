/*
 * Checks two limits of the birthday game in scene Game_961: a balloon that has risen too high, and
 * a closing party that ends by time alone.
 */
using Tembra.Games.Named.Birthday;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class BirthdayTests
{
    [Fact]
    public void A_balloon_at_the_top_is_out_of_reach()
    {
        using var tester = new Playtester("Game_961");
        var balloon = tester.PlayToTurn(1).Right.Thing;
        // The balloon rises on its own, so the test waits for its height before tapping. The fade
        // shows that the tap was noticed, the empty string that it was not recorded.
        tester.Host.RunUntil(() => balloon.Position.Y > 4.4f, within: 20);
        tester.Tap(balloon);

        Assert.Equal((0.5f, ""), (balloon.Picture().Alpha, tester.Answers));
    }

    [Fact]
    public void At_the_party_the_host_has_no_question_and_the_clock_ends_the_game()
    {
        using var tester = new Playtester("Game_961");
        var game = (BirthdayGameManager)tester.Course;
        tester.PlayUntil(() => tester.IsEnding && game.AwaitsAnswer);

        tester.Tap(World.Find<HostController>()!.Owner);
        Assert.True(game.AwaitsAnswer);
        // Nothing is tapped from here on, so only the game's own time limit can fill in the
        // percentage.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: game.gameData.maxDurationForChallenge);
        Assert.Equal("100%", tester.Record.percentage);
    }
}
