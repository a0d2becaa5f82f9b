/*
 * Checks games in which something is carried to a goal: shapes or objects dropped on empty sky,
 * and a bus that must follow a road. The tests make the failing move, then play on to the end to
 * see how the failure shows in the recorded answers and the percentage.
 */
using Tembra.Games.Guided.Game064;
using Tembra.Games.Guided.Game900;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

public sealed class CarryingGameTests
{
    private static readonly Vector2 EmptySky = new(-3.5f, 2);

    [Theory]
    [InlineData("GP_Game_064")]
    [InlineData("GP_Game_069")]
    public void Three_drops_on_nothing_pass_the_challenge_with_its_answer_in_place(string scene)
    {
        using var tester = new Playtester(scene);
        var (option, game) = (tester.PlayToTurn(round: 2).Right.Thing, tester.Game);

        for (var drop = 0; drop < 3; drop++)
        {
            // The rocket's shapes must be tapped anew after each wrong drop.
            if (game is GP_Game_064_ChallengeController)
                tester.Tap(option);
            tester.Host.Run(0.5);
            tester.Drag(option, EmptySky);
            tester.Host.Run(5.5);
        }

        // The rocket game shows the answer by swapping its middle picture, the other one by
        // activating the target's sprite, so each needs its own check.
        Assert.True(
            game is GP_Game_064_ChallengeController rocket
                ? rocket.middleImage.Sprite == rocket.middleImages[1]
                : game.challengeInfoHolder[1].optionInfoHolder[0].targetObjData[0].spriteObject!.Active
        );
        var result = tester.PlayToEnd();
        // Three mistakes and an empty answer stand for the skipped challenge, which still counts
        // as passed, hence 100%.
        Assert.Equal(["0", "0", "0", "", "1", "1"], result.Answers);
        Assert.Equal("100%", result.Record.percentage);
    }

    [Fact]
    public void A_bus_that_is_let_go_or_cuts_across_is_put_back_on_the_road_at_its_own_size()
    {
        using var tester = new Playtester("GP_Game_900");
        var game = (Game_SpatialRelationship6_ChallengeController)tester.Game;
        var bus = tester.PlayToTurn(round: 5).Right.Thing;
        var road = game.allPaths[4].PathList[0];

        // The first target lies 0.4 beside the road, the second is the checkpoint reached in a
        // straight line. After both, the bus must be back at the path follower with its scale at
        // one.
        foreach (var to in (Vector2[])[road.PointAt(1) + Vector2.UnitX * 0.4f, game.Checkpoint.Position])
        {
            tester.Drag(bus, to);
            Assert.Equal((game.objectOnPath.Position, Vector2.One), (bus.Position, bus.Scale));
        }

        // The way covered along the road before the bus left it is kept.
        Assert.InRange(game.distanceTravelled, 1, 3);
        Assert.False(game.challengeCompleted);
    }

    [Fact]
    public void A_road_that_is_not_finished_within_a_minute_is_recorded_as_wrong_and_skipped()
    {
        using var tester = new Playtester("GP_Game_900");
        var bus = tester.PlayToTurn(round: 2).Right.Thing;

        // The tap after 40 seconds must not restart the limit: 32 more seconds are under a minute
        // alone, but make 72 in total.
        tester.Host.Run(40);
        tester.Tap(bus);
        Assert.Equal(2, tester.Game.ChallengeId);
        tester.Host.Run(32);

        var result = tester.PlayToEnd();
        Assert.Equal(["1", "0", "", "1", "1", "1"], result.Answers);
        // The unfinished road is recorded as 0 and then an empty answer. It fails one challenge of
        // five, hence 80%.
        Assert.Equal("80%", result.Record.percentage);
    }
}
