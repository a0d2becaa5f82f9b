/*
 * Follows a child through the worlds: creating an avatar, playing, winning rewards, carrying
 * rocket parts and choosing the next world on the map. Most tests start from a returning child
 * with a given number of passed games, act by tap, drag, keyboard or silence, and then read the
 * journeys table to see what the backend was told. HubVisits.WholeWorld prepares a finished world
 * whose part is waiting. Several tests are about timing, so the seconds they run matter.
 */
using Tembra.App.Avatars;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;

namespace Tembra.App.Tests.Hub;

public sealed class JourneyTests : HubTest
{
    [Fact]
    public void A_new_child_dresses_plays_three_games_wins_a_reward_builds_the_engine_and_reaches_the_beach()
    {
        var child = App.PlayAs();
        App.LoadInto(UIState.avatarCreationState).CreateAvatar(hair: 1, color: 1, skin: 2);
        App.Reach(UIState.treeHouseState);
        var chosen = App.SavedLook(child.id).ToOutfit();
        Assert.NotEqual(AvatarDataObject.Default().ToOutfit(), chosen);
        Assert.False(App.CanTouch("Door 2"));

        App.Touch("Door 2");
        // Door names count from 1 and SceneBehind from 0, so Door 2 belongs to index 1.
        Assert.Equal(SceneBehind(1), AwaitGame());
        Assert.Equal(chosen, World.Find<AvatarCustomization>(includeInactive: true)!.avatarDataObj.ToOutfit());
        // The first round plays the game already open. The later ones touch no door, since the
        // next game has to load by itself.
        for (var game = 0; game < GamesPerZone; game++)
            new Playtester(App, Playtester.Find(AwaitGame())).PlayToEnd();

        App.Reach(UIState.rewardScreenState);
        App.Touch("Left Reward");
        App.RunUntil(() => World.FindByName("Done") is not null);
        App.Run(1);
        App.LeaveDressingRoom();

        App.Reach(UIState.treehouseBasecampState);
        Assert.Single(App.Store.play_child_avatar!.getSelectedAvatar()!.getAllRewardStyles());
        App.Touch("Rocket");
        App.Touch("Child Photo");
        App.Touch("Beach Zone");
        App.Reach(UIState.sovisBeachState);
        App.Listen();
        Assert.Equal((2, 0), (Progress("reached"), Progress("passed")));
    }

    [Theory]
    [InlineData(Zone.Beach, DemoSchool.EnglishChildId, false)]
    [InlineData(Zone.City, DemoSchool.SpanishChildId, true)]
    [InlineData(Zone.MagicalForest, DemoSchool.EnglishChildId, true)]
    public void A_finished_worlds_part_is_carried_to_the_rocket_and_opens_the_next_world(
        Zone zone,
        int childId,
        bool byKeyboard
    )
    {
        // The part is first taken from the world to the base camp, and there it must not be
        // mounted until it has been carried to the rocket.
        Visit(zone, HubVisits.WholeWorld, childId);
        Use("Rocket Part");
        App.Reach(UIState.treehouseBasecampState);
        Assert.Equal(childId == DemoSchool.SpanishChildId, SceneLoader.Active.Name.StartsWith("ESP_"));
        Assert.Null(World.FindByName($"Mounted part {(int)zone}"));

        App.Carry("Rocket Part", "Rocket", byKeyboard);
        App.Run(1);
        Assert.NotNull(World.FindByName($"Mounted part {(int)zone}"));
        Use("Child Photo");
        // Choosing the tree house must not leave the map at this point, which Stay confirms. The
        // next world, one higher in the enum, does open.
        Use("TreeHouse Zone");
        Stay(1);
        Use($"{zone + 1} Zone");

        App.Reach(HubVisits.ScreenOf(zone + 1));
        App.Listen();
        Assert.Equal((int)zone + 1, Progress("reached"));

        void Use(string name) => App.Touch(name, byKeyboard);
    }

    [Fact]
    public void A_full_bar_lights_its_star_and_gives_way_to_the_parts_won_with_the_newest_among_them()
    {
        Visit(Zone.Farm, HubVisits.WholeWorld);
        App.RunUntil(() => World.FindByName("Bright Star") is not null, within: 1);
        App.Run(1);

        // Three parts are fully opaque once the farm is finished, the newest included, and the two
        // still to be won are shown at 0.2.
        Assert.Equal([1, 1, 1, 0.2f, 0.2f], Enumerable.Range(1, 5).Select(part => App.Find($"Part {part}").Opacity));
    }

    [Fact]
    public void The_part_waits_for_its_tap_and_from_then_on_everything_happens_for_a_child_who_only_watches()
    {
        Visit(Zone.Farm, HubVisits.WholeWorld);
        // For 45 seconds the part waits without the screen changing, and the doors stay closed all
        // the while.
        Stay(45);
        Assert.False(App.Shows("Please wait..."));
        Assert.False(App.CanTouch("Door 1"));
        App.Touch("Rocket Part");
        App.Reach(UIState.treehouseBasecampState);

        App.RunUntil(() => App.CanTouch("Rocket Part"));
        var home = App.Find("Rocket Part").Position;
        // Drops the part away from the rocket. Within 0.6 seconds it must be back, at most 0.2
        // from where it started.
        App.Drag(TestApp.PlaceOf(App.Find("Rocket Part")), new Vector2(200, 250));
        App.Run(0.6);
        Assert.InRange(Vector2.Distance(home, App.Find("Rocket Part").Position), 0, 0.2f);

        // Nothing is touched from here on: the part, the map and the first door of the next world
        // have to take their course unaided.
        App.Reach(UIState.tazloCityState);
        Assert.Equal(SceneBehind(0), AwaitGame());
        Assert.Equal(4, Progress("reached"));
    }

    [Fact]
    public void A_part_that_nobody_takes_does_not_keep_the_next_child_from_the_device()
    {
        Visit(Zone.Farm, HubVisits.WholeWorld);
        // The part is left alone for 110 seconds without a change of screen, and only then does
        // the device return to class selection.
        Stay(110);
        App.Reach(UIState.classSelectionState);
    }

    [Fact]
    public void The_island_that_the_hand_points_at_can_be_tapped_while_the_way_is_still_told()
    {
        Visit(Zone.Farm, HubVisits.WholeWorld);
        // Marks the farm as the world just finished, so that the map plays the transition to the
        // city with the pointing hand.
        WorldOfTembraManager.Instance.zoneTransitionID = (int)Zone.Farm;
        App.Router.GoToZoneSelectionState(bypass: false, handAnim: true);
        App.Reach(UIState.zoneSelectionState);

        App.RunUntil(() => World.FindByName("Pink Hand") is not null);
        // The narration is still running and the farm cannot be touched, but the island being
        // pointed at already accepts a tap.
        Assert.Equal((false, false), (World.Find<TimeLineManager>()!.isTimelinePaused, App.CanTouch("Farm Zone")));
        App.Tap("City Zone");

        App.Reach(UIState.tazloCityState);
    }

    [Fact]
    public void The_map_enters_open_worlds_only_even_when_its_time_runs_out()
    {
        Visit(Zone.Farm);
        App.Touch("Child Photo");
        App.Touch("City Zone");
        // The city is not open yet, so touching it must change nothing, while the beach, an
        // earlier world, can be entered.
        Stay(3);
        App.Touch("Beach Zone");
        App.Reach(UIState.sovisBeachState);

        Visit(Zone.TreeHouse);
        App.Router.GoToZoneSelectionState(bypass: false, handAnim: false);
        App.Reach(UIState.zoneSelectionState);
        // The first reminder comes between 14.5 and 16 seconds, and the second between 8.5 and 10
        // seconds after that check. The paused timeline stands for silence and the running one for
        // speech.
        foreach (var silence in new[] { 14.5, 8.5 })
        {
            Stay(silence);
            Assert.True(World.Find<TimeLineManager>()!.isTimelinePaused);
            Stay(1.5);
            Assert.False(World.Find<TimeLineManager>()!.isTimelinePaused, "No reminder is spoken.");
        }
        // The map is still there after 31 seconds in all, and by 34 the child has been taken to
        // the tree house, an open world.
        Stay(5);
        App.Run(3);
        Assert.Equal(UIState.treeHouseState, App.State());
    }

    [Fact]
    public void A_child_who_last_played_in_an_earlier_world_is_led_to_the_part_that_waits()
    {
        App.PlayReturningChild(Zone.City, HubVisits.WholeWorld);
        // The last game was played in world 2, but the part waits in the city, and that decides
        // where the child is taken.
        App.Db.Execute($"UPDATE journeys SET last_played = 2");

        App.LoadInto(UIState.tazloCityState).RunUntil(() => App.CanTouch("Rocket Part"));
    }

    [Theory]
    [InlineData(false, UIState.noInternetState)]
    [InlineData(true, UIState.dashboardState)]
    public void An_arrival_that_cannot_be_reported_calls_for_a_grown_up_unless_the_child_has_left(
        bool leaves,
        UIState outcome
    )
    {
        App.Network.Cut("savetransitioninfo");
        App.PlayReturningChild();
        // With nothing reached yet, entering the tree house is an arrival that has to be reported.
        App.Db.Execute($"UPDATE journeys SET reached = 0");
        App.LoadInto(UIState.treeHouseState);
        // Waits until the report has been attempted, so that leaving happens while its failure is
        // still to be dealt with.
        App.RunUntil(() => App.Network.CallsTo("savetransitioninfo").Count > 0);

        if (leaves)
            App.Router.GoToDashboardState();
        App.Run(8);

        Assert.Equal(outcome, App.State());
    }

    /// <summary>
    /// A failed report must not interrupt a game. The first 8 seconds pass without a connection,
    /// and once it is mended the arrival has to be stored within 30 more, with the child still in
    /// her game.
    /// </summary>
    [Fact]
    public void An_arrival_that_cannot_be_reported_is_told_while_the_child_plays_her_first_game_there()
    {
        App.Network.Cut("savetransitioninfo");
        App.PlayReturningChild();
        App.Db.Execute($"UPDATE journeys SET reached = 0");
        App.LoadInto(UIState.treeHouseState);
        App.Touch("Door 1");
        AwaitGame();
        App.Run(8);

        App.Network.Mend();
        App.Run(30);

        Assert.Equal((UIState.gameState, 1), (App.State(), Progress("reached")));
    }

    /// <summary>
    /// Reads the column from the database for the child now playing, so it shows what the backend
    /// has stored and not what the app believes.
    /// </summary>
    private int Progress(string column) =>
        App.Db.First($"SELECT * FROM journeys WHERE child_id = {App.Store.play_child_id_login}")!.Int(column);
}
