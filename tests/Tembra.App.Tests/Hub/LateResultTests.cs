/*
 * Checks that a game result kept on the device counts at once in the tree house, even when the
 * backend has failed on another result, not answered or been out of reach. Enter brings a
 * returning child to the tree house with a reward counter of 1 and gives the game behind the first
 * door. Keep then queues a result for that game without it being played, and the next load of the
 * tree house shows what the child gets for it.
 */
using Tembra.Playtesting;
using Tembra.Server.Catalogue;

namespace Tembra.App.Tests.Hub;

/// <summary>A child is back before the backend has heard of the game that she has just won.</summary>
public sealed class LateResultTests() : HubTest(games => [games[3] with { Kind = GameKind.Welcome }, .. games[..3]])
{
    private const string SessionUrl = "sessionsave";

    [Theory]
    [InlineData("nothing")]
    [InlineData("an older result on which the backend always fails")]
    [InlineData("a moment without a connection")]
    public void Her_star_is_there_and_another_game_awaits_her_in_spite_of(string trouble)
    {
        var won = Enter();
        if (trouble.Contains("older"))
        {
            // The older result is queued first, so it stands ahead of the won one, and it carries
            // the lower count of 1.
            Keep(App.Store.play_child_next_games[1]!, stars: 1);
            // The comma after the id keeps the match exact: with id 1 the pattern does not fit a
            // body with id 12. The result queued next is therefore not answered with 500.
            App.Network.AnswerBody(SessionUrl, $"\"game_id\":{App.Store.play_child_next_games[1]!.id},", 500);
        }
        Keep(won, stars: 2);
        if (trouble.Contains("connection"))
        {
            // The loading screen is entered while the network is cut and the network is mended
            // only afterwards, so the connection is lost and found again within one load.
            App.Network.Cut();
            App.Router.GoToChildLoadingState();
            App.Run(1);
            App.Network.Mend();
            App.Reach(UIState.treeHouseState);
        }
        else
            App.LoadInto(UIState.treeHouseState);

        // The account began at 1 and the won result carries 2, so 2 can only come from that
        // result.
        Assert.Equal(2, App.Store.play_child_reward_counter);
        Assert.NotEqual(won.id, App.Store.play_child_next_games[0]!.id);
    }

    [Fact]
    public void A_result_that_is_never_answered_keeps_nobody_out_and_its_star_counts_all_the_same()
    {
        Keep(Enter(), stars: 2);
        App.Network.TimeOut(SessionUrl);
        App.LoadInto(UIState.treeHouseState);
        Assert.Equal(2, App.Store.play_child_reward_counter);
        // Runs for the whole request time-out, so the unanswered request is over before the
        // network is mended.
        App.Run(Constants.reqTimeOut_webOps);

        App.Network.Mend();
        App.LoadInto(UIState.treeHouseState);

        // Still 2 and not 3: sending the result late must not count its star a second time.
        Assert.Equal(2, App.Store.play_child_reward_counter);
        Assert.Empty(App.Store.transactionControllerTembraSession.Pending);
    }

    [Fact]
    public void The_welcome_game_is_not_played_again()
    {
        App.PlayAs();
        App.GiveAvatar();
        App.LoadInto(UIState.gameState);
        AwaitGame();
        Keep(TembraGameController.Instance.curGameItem, stars: 1);

        // The load is the check itself: the load above led straight into the game, and with a
        // result kept this one has to end in the tree house.
        App.LoadInto(UIState.treeHouseState);
    }

    /// <summary>Gives the game behind the first door.</summary>
    private Game Enter()
    {
        // The counter is written after the returning child is set up and before the load that
        // reads it.
        App.PlayReturningChild().Db.Execute($"UPDATE users SET reward_counter = 1");
        App.LoadInto(UIState.treeHouseState);
        return App.Store.play_child_next_games[0]!;
    }

    private void Keep(Game won, int stars)
    {
        var played = new RawData
        {
            sessions =
            {
                game_id = won.id,
                started = Clock.Now,
                ended = Clock.Now,
            },
            progressData = { gameStatus = "Passed" },
        };
        // The record takes its session type from the game, so a result for the welcome game is
        // stored as a welcome session.
        var session = App.Store.CreateRawData(played, won.game_session_type)!;
        (session.game_language, session.reward_counter) = (1, stars);
        App.Store.transactionControllerTembraSession.AddAndSave(session);
    }
}
