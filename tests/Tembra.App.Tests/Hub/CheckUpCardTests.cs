/*
 * Checks how long the card of a check-up game stays on screen. The curriculum is the usual four
 * games plus the check-ups, and each check-up is reached by playing three games and then opening
 * the first door on the beach.
 */
using Tembra.Hosting;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server.Catalogue;

namespace Tembra.App.Tests.Hub;

public sealed class CheckUpCardTests()
    : HubTest(games => games.Concat(GameCatalogue.Games.Where(game => game.Kind == GameKind.CheckUp)))
{
    private static bool ShowsCard => World.Find<EntryExitCloudManager>() is not null;

    [Fact]
    public void Only_the_first_check_up_keeps_its_card_until_it_is_tapped_away()
    {
        App.SignIn();
        var first = Playtester.Find(OpenCheckUp());
        // Twelve seconds without a tap must not remove the first card, whereas the second one has
        // to vanish unaided within five.
        App.Run(12);
        Assert.True(ShowsCard);
        App.TapAt(new(640, 600));
        App.RunUntil(() => !ShowsCard, within: 1);

        new Playtester(App, first).PlayToEnd();

        AwaitGame();
        Assert.NotEqual(first.Name, OpenCheckUp());
        Assert.True(ShowsCard);
        App.RunUntil(() => !ShowsCard, within: 5);
    }

    /// <summary>One is due after three other games.</summary>
    private string OpenCheckUp()
    {
        // Take(3) ends the play after three games, and the count fails the test if fewer were
        // played.
        Assert.Equal(3, new SimulatedChild(App, _ => true).Play().Take(3).Count());
        Visit(Zone.Beach);
        App.Touch("Door 1");
        return AwaitGame();
    }
}
