/*
 * Plays games in which a car, a bus or something else follows a road, and checks where it stands,
 * what it sets off and what is written down as an answer. A test opens a scene by name in its own
 * Playtester and plays to a chosen turn, which answers the turns before it. It then acts or lets
 * host time run, and compares the game's state with what it noted earlier. The order matters,
 * because time moves only when the tester or its host runs.
 */
using Tembra.Games.Challenge.Game931;
using Tembra.Games.Challenge.Sets.Crossings;
using Tembra.Games.Guided.Game900;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class RoadTests
{
    [Fact]
    public void The_road_waits_while_the_stop_sign_holds_the_last_stretch()
    {
        using var tester = new Playtester("Game_304");
        tester.PlayToTurn(8);
        tester.Tap(tester.Game.OptionObject(1));
        var road = ((G292_Challenge_Override)tester.Game).road.platform;
        tester.Host.Tap(StopButtonController.Instance!.stopButton);
        // Read after the tap on the stop button, so the comparison covers just the time the sign
        // is up.
        var place = road.Position;
        tester.Host.Run(2);

        Assert.Equal(place, road.Position);
    }

    [Fact]
    public void The_drawbridge_opens_as_the_child_stops_the_car_and_is_down_again_by_the_green_light()
    {
        using var tester = new Playtester("Game_292");
        var red = tester.PlayToTurn(6).Right.Thing;
        var (bridge, animals) = (World.Find<Drawbridge>()!, World.FindAll<Swimmer>());
        // Without this check the later ones could pass on a bridge that had been open since the
        // scene began.
        Assert.False(bridge.IsOpen || animals.Exists(animal => animal.IsPassing));

        tester.Tap(red);
        tester.Host.Run(1);
        Assert.True(bridge.IsOpen);
        Assert.Single(animals, animal => animal.IsPassing);

        tester.PlayToTurn(7);
        Assert.False(bridge.IsOpen);
    }

    [Fact]
    public void Green_at_a_crossing_lets_the_car_go_on_as_far_as_the_bridge()
    {
        using var tester = new Playtester("Game_306");
        tester.PlayToTurn(5);
        var road = ((G292_Challenge_Override)tester.Game).road.platform;
        var start = road.Position.X;

        tester.PlayToTurn(6);

        // It is the road's platform that is measured, not the car: its X falls by 0.5 to 1 as the
        // car goes on, so standing still fails and so does running too far.
        Assert.InRange(start - road.Position.X, 0.5f, 1);
    }

    [Fact]
    public void A_road_that_is_not_finished_in_time_is_skipped_and_the_shown_trip_counts_once()
    {
        using var tester = new Playtester("Game_931");
        tester.PlayToTurn(2);
        var game = (Game_TMB_24914ChallengeController)tester.Game;
        Assert.Equal(1, game.uniGameControllerInstance.successfullCompleteChallenges);

        game.skipTimingValue = 8;
        tester.Host.RunUntil(() => game.ChallengeId == 3, within: 30);

        // The skipped road leaves a bare colon, an entry with nothing on either side.
        Assert.Equal("1:1 0:2 :", tester.Answers);
    }

    [Fact]
    public void Who_leaves_the_road_is_shown_the_way_on_until_she_drives_again()
    {
        using var tester = new Playtester("Game_931");
        var drive = tester.PlayToTurn(2).Right;

        // Jumping straight to the last point of the way leaves the road between, which brings out
        // the hand.
        tester.Pull(drive.Thing, drive.Way!()[^1]);
        tester.Host.Run(1);
        Assert.NotNull(World.Find<DemoHand>());

        tester.Pull(drive.Thing, drive.Way!()[0]);
        Assert.Null(World.Find<DemoHand>());
    }

    [Fact]
    public void A_bus_that_is_let_go_or_cuts_across_is_put_back_on_the_road_at_its_own_size()
    {
        using var tester = new Playtester("GP_Game_900");
        var game = (Game_SpatialRelationship6_ChallengeController)tester.Game;
        var bus = tester.PlayToTurn(round: 5).Right.Thing;
        var road = game.allPaths[4].PathList[0];

        // The first drop lies 0.4 beside the road, the second is the checkpoint itself, reached
        // without driving there.
        foreach (var to in (Vector2[])[road.PointAt(1) + Vector2.UnitX * 0.4f, game.Checkpoint.Position])
        {
            tester.Pull(bus, to);
            Assert.Equal((game.objectOnPath.Position, Vector2.One), (bus.Position, bus.Scale));
        }

        // Progress made on the road is kept, yet touching the checkpoint does not finish the
        // round.
        Assert.InRange(game.distanceTravelled, 1, 3);
        Assert.False(game.challengeCompleted);
    }

    [Fact]
    public void A_road_that_is_not_finished_within_a_minute_is_recorded_as_wrong_and_skipped()
    {
        using var tester = new Playtester("GP_Game_900");
        var bus = tester.PlayToTurn(round: 2).Right.Thing;

        // Neither 40 nor 32 reaches a minute but their sum of 72 does, so a mere touch in between
        // must not start the count again.
        tester.Host.Run(40);
        tester.Touch(bus);
        Assert.Equal(2, tester.Game.ChallengeId);
        tester.Host.Run(32);

        var result = tester.PlayToEnd();
        Assert.Equal(["1", "0", "", "1", "1", "1"], result.Answers);
        // Four right out of five judged answers make 80%; the empty entry is left out of the sum.
        Assert.Equal("80%", result.Record.percentage);
    }

    [Fact]
    public void A_child_who_drives_bit_by_bit_may_take_more_than_a_minute()
    {
        using var tester = new Playtester("GP_Game_900");
        var drive = tester.PlayToTurn(round: 2).Right;
        foreach (var point in drive.Way!())
        {
            tester.Pull(drive.Thing, point);
            // Five seconds at each point add up to over a minute on a long way, while no single
            // pause comes near it.
            tester.Host.Run(5);
        }

        Assert.Equal("11", tester.Results);
    }
}
