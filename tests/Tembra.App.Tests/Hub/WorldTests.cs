/*
 * Plays the tree house and the five zones as a child would, by finger and by keyboard: hosts,
 * doors, props, the map, the stop sign, the time-outs and the ways to the dressing room. Visit
 * opens a zone and Stay lets time pass there; AwaitGame gives the scene of the game that starts,
 * which is compared with SceneBehind. Doors have names that count from 1, while SceneBehind and
 * the list of next games count from 0. Tests that need a special history change the database after
 * PlayReturningChild and before LoadInto.
 */
using Tembra.App.Hub.Staging;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;

namespace Tembra.App.Tests.Hub;

public sealed class WorldTests : HubTest
{
    [Theory]
    [InlineData(Zone.TreeHouse, 2, DemoSchool.SpanishChildId)]
    [InlineData(Zone.Beach, 3, DemoSchool.EnglishChildId)]
    [InlineData(Zone.Farm, 3, DemoSchool.SpanishChildId)]
    [InlineData(Zone.City, 3, DemoSchool.EnglishChildId)]
    [InlineData(Zone.MagicalForest, 4, DemoSchool.SpanishChildId)]
    [InlineData(Zone.LunarWorkshop, 4, DemoSchool.EnglishChildId)]
    public void The_host_speaks_with_captions_and_the_keyboard_opens_the_game_that_a_door_shows(
        Zone zone,
        int doors,
        int childId
    )
    {
        App.PlayReturningChild(zone, childId: childId).LoadInto(HubVisits.ScreenOf(zone));
        World.Find<SwitchToggle>(includeInactive: true)!.OnSwitch(true);
        // The captions follow the language of the child and not the zone, so the Spanish child has
        // to read \"puerta\" where the English one reads \"door\".
        App.RunUntil(() =>
            World.Find<CaptionBand>()?.Text.Contains(childId == DemoSchool.SpanishChildId ? "puerta" : "door") == true
        );
        // A zone shows only the first 2, 3 or 4 of the icons in the store, in the same order as
        // its doors.
        Assert.Equal(App.Store.play_child_next_game_icons.Take(doors), Doors.Select(door => door.Icon));
        Assert.DoesNotContain(Doors, door => door.Icon is null);

        // The last door is used, so a zone with too few doors fails. For 3 doors this is Door 3,
        // with the game at index 2.
        App.Touch($"Door {doors}", byKeyboard: true);

        Assert.Equal(SceneBehind(doors - 1), AwaitGame());
        Assert.Same(App.Store.play_child_next_games[doors - 1], TembraGameController.Instance.curGameItem);
    }

    [Fact]
    public void The_hosts_stand_clear_of_the_music()
    {
        // Created before the first visit, because it gathers the spoken lines of all zones for the
        // one check at the end.
        var audibility = new Audibility(App);
        foreach (var zone in Enum.GetValues<Zone>())
        {
            Visit(zone);
            App.Listen();
        }
        Assert.Empty(Audibility.FaultsOf([.. audibility.Lines]));
    }

    [Theory]
    [InlineData(Zone.TreeHouse, "Plant", "Mirror", "Dressing Room")]
    [InlineData(Zone.Beach, "Whale", "Crab", "Coconut", "Coconut", "Beach Ball", "Sovi")]
    [InlineData(
        Zone.Farm,
        "Tractor",
        "Rooster",
        "Horse 1",
        "Horse 2",
        "Chicken 1",
        "Chicken 2",
        "Chicken 3",
        "Apple 1",
        "Apple 2",
        "Borro"
    )]
    [InlineData(Zone.City, "Taxi", "Truck", "Pigeon 1", "Pigeon 2", "Pigeon 3", "Cat", "Tazlo")]
    [InlineData(Zone.MagicalForest, "Owl", "Wrenli", "Frog", "Qaro")]
    [InlineData(Zone.LunarWorkshop, "Hammer", "Bookshelf", "Robot Arm", "Zuvo")]
    public void Every_prop_answers_finger_and_keyboard_with_motion_and_sound(Zone zone, params string[] props)
    {
        foreach (var byKeyboard in new[] { false, true })
        {
            // A new visit for the keyboard round, so that it does not start with props the finger
            // round has already moved.
            Visit(zone);
            App.Listen();
            foreach (var name in props)
            {
                var (animator, effects) = (
                    App.Find(name).Require<Animator>(),
                    World.Find<AudioManager>()!.sfxAudioSource!
                );
                // A taxi or truck may be under way already and would then show no change. For
                // other props the condition holds at once.
                App.RunUntil(() => name is not ("Taxi" or "Truck") || animator.CurrentState is null);
                // Read anew for each touch, so the Coconut listed twice for the beach has to
                // change its state a second time as well.
                var before = animator.CurrentState;
                // Silences what the previous prop started; otherwise IsPlaying could be true
                // without any sound from this one.
                effects.Stop();
                // Touching a way to the dressing room again and again ends in a game. Clearing the
                // count keeps the Mirror and the Dressing Room, touched one after the other here,
                // from leading there.
                App.Router.dressingRoomAttemptCount = 0;

                App.Touch(name, byKeyboard);

                Assert.True(animator.CurrentState != before, $"{name} does not move.");
                Assert.True(effects.IsPlaying, $"{name} is silent.");
            }
        }
    }

    [Theory]
    [InlineData(Zone.TreeHouse, Key.Right)]
    [InlineData(Zone.Beach, Key.Left)]
    [InlineData(Zone.Farm, Key.Down)]
    [InlineData(Zone.City, Key.Up)]
    [InlineData(Zone.MagicalForest, Key.Right)]
    [InlineData(Zone.LunarWorkshop, Key.Down)]
    public void Any_arrow_begins_at_the_first_door_and_from_there_Right_goes_along_the_doors(Zone zone, Key first)
    {
        Visit(zone);
        App.Run(2);

        // Sorted by position from left to right, since the keyboard goes by where the doors stand
        // and not by their order in the list.
        foreach (var (index, door) in Doors.OrderBy(door => door.Owner.Position.X).Index())
        {
            // The arrow of the zone is used for the first door only. On the farm the presses are
            // Down, Right, Right.
            App.Press(index == 0 ? first : Key.Right);
            Assert.Equal(door.Owner, World.Find<IterationScript>()!.tempHighlightedObject);
        }
    }

    [Fact]
    public void The_ways_to_the_dressing_room_are_locked_until_a_prize_has_opened_them()
    {
        foreach (var hasPrize in new[] { false, true })
        {
            App.PlayReturningChild();
            // Having been to the reward screen is what opens the ways; no prize need be taken
            // there.
            if (hasPrize)
                App.Router.GoToRewardScreenState();
            App.LoadInto(UIState.treeHouseState);
            foreach (var way in new[] { "Mirror", "Dressing Room" })
                Assert.Equal(hasPrize, App.Find(way).Child("Lock") is null);
        }
    }

    [Fact]
    public void While_the_map_is_explained_an_eager_child_does_not_come_to_the_stop_sign()
    {
        Visit(Zone.Farm);
        App.Touch("Child Photo");
        App.Reach(UIState.zoneSelectionState);
        App.Run(2.5);
        // Accepts input by a direct call while the explanation is still running, as a child's
        // early presses would need.
        new ChallengeController().AcceptOptionInput();

        foreach (var arrow in new[] { Key.Right, Key.Up })
        {
            App.Press(arrow);
            // Neither arrow may highlight anything, or a further press could set off the stop
            // sign.
            Assert.Null(World.Find<IterationScript>()!.tempHighlightedObject);
        }
    }

    [Fact]
    public void A_child_who_is_here_for_the_first_time_is_not_welcomed_back()
    {
        App.PlayReturningChild();
        // Leaves the child with welcome sessions only, which makes the next load a first visit.
        App.Db.Execute($"DELETE FROM sessions WHERE session_type <> {(int)SessionType.Welcome}");
        App.LoadInto(UIState.treeHouseState);
        World.Find<SwitchToggle>(includeInactive: true)!.OnSwitch(true);
        App.Listen();

        App.Touch("Zuvo");
        // Waits for the first caption that is not empty, so the check below reads the opening
        // words and not a later line.
        App.RunUntil(() => World.Find<CaptionBand>()!.Text != "");

        Assert.Contains("Tap", World.Find<CaptionBand>()!.Text);
    }

    [Fact]
    public void On_the_first_visit_the_doors_open_once_Zuvo_has_been_greeted_however_much_he_still_has_to_tell()
    {
        App.PlayReturningChild();
        App.Db.Execute($"DELETE FROM sessions WHERE session_type <> {(int)SessionType.Welcome}");
        App.LoadInto(UIState.treeHouseState).Run(3);

        App.Touch("Zuvo");
        App.Run(3);
        // The timeline still runs, so the tap on the door comes while Zuvo has more to say.
        Assert.False(World.Find<TimeLineManager>()!.isTimelinePaused);
        App.Tap("Door 2");

        // The first door opens by itself for a child who chooses none.
        Assert.Equal(SceneBehind(1), AwaitGame());
    }

    [Theory]
    [InlineData("Taxi", 0.05)]
    [InlineData("Taxi", 0.3)]
    [InlineData("Truck", 1.2)]
    public void Whatever_drives_waits_while_the_pigeon_is_on_the_road(string vehicle, double headStart)
    {
        // The road lies between these two heights. A pigeon at -2 is on it and is checked against
        // both vehicles, while one at -3 or -1 is beside it.
        const float farKerb = -1.5f;
        const float nearKerb = -2.9f;
        Visit(Zone.City);
        App.Run(6);
        // The taxi has to be at rest, or the touch below would not start the drive whose head
        // start is measured.
        App.RunUntil(() => App.Find("Taxi").Require<Animator>().CurrentState is null);

        App.Touch(vehicle);
        // The head start decides how far the vehicle has come when the pigeon sets off, so the
        // rows try different moments for a collision.
        App.Run(headStart);
        App.Touch("Pigeon 1");
        // The condition also does the checking: it asserts on each call while the pigeon is on the
        // road, and ends the wait once the pigeon has passed the far kerb. Not getting there
        // within 4 fails the test too.
        App.RunUntil(
            () =>
            {
                var pigeon = App.Find("Pigeon 1");
                if (pigeon.Position.Y is > nearKerb and < farKerb)
                    foreach (var car in new[] { "Taxi", "Truck" })
                        Assert.False(Picture(App.Find(car)).Overlaps(Picture(pigeon)), $"The {car} hits the pigeon.");
                return pigeon.Position.Y > farKerb;
            },
            within: 4
        );

        static Bounds Picture(SceneObject thing) => thing.Require<SpriteRenderer>().Bounds;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_paper_goes_into_the_bin_once(bool byKeyboard)
    {
        Visit(Zone.City);

        App.Carry("Paper", "Dustbin", byKeyboard);
        App.Listen();

        Assert.False(App.CanTouch("Paper"));
        // Shows that the paper alone is out of reach; if input were blocked altogether, the check
        // above would pass for the wrong reason.
        Assert.True(App.CanTouch("Door 1"));
    }

    [Theory]
    [InlineData(Zone.Beach)]
    [InlineData(Zone.Farm)]
    [InlineData(Zone.LunarWorkshop)]
    public void The_time_out_does_not_replace_a_door_chosen_just_before_it(Zone zone)
    {
        Visit(zone);
        // Stops just short of the time-out, so the tap and the time-out fall close together. Door
        // 3 must lead to index 2, where the time-out would have taken index 0.
        Stay(29.2);
        App.Tap("Door 3");

        Assert.Equal(SceneBehind(2), AwaitGame());
    }

    [Theory]
    [InlineData(Zone.Beach, "Crab", false)]
    [InlineData(Zone.City, "Tazlo", false)]
    [InlineData(Zone.Farm, "Borro", true)]
    public void The_time_out_lets_the_host_finish_and_then_takes_the_first_door(Zone zone, string prop, bool lastChance)
    {
        Visit(zone);
        Stay(29.2);
        // The prop sets the host talking just before the time-out, which then falls while he
        // speaks.
        App.Touch(prop);
        App.Listen();
        Stay(0.5);

        // The host must still be there after the time-out. Only the row for Borro expects that
        // another door can still be chosen; in all rows nobody does, and the first door opens.
        Assert.Equal((true, lastChance), (App.Find(Buddy.Name).Active, App.CanTouch("Door 2")));
        Assert.Equal(SceneBehind(0), AwaitGame());
    }

    [Fact]
    public void The_time_out_does_not_wait_for_a_prop_that_was_tapped_long_before()
    {
        Visit(Zone.Beach);
        // The crab is touched at the start of the visit and listened to, so its line is long over
        // when the time runs out.
        App.Touch("Crab");
        App.Listen();
        App.Run(30);

        Assert.Equal(SceneBehind(0), AwaitGame());
    }

    [Theory]
    [InlineData(false, 59, UIState.classSelectionState)]
    [InlineData(true, 29, UIState.gameState)]
    public void The_tree_house_sends_an_absent_child_back_and_an_undecided_one_into_a_game(
        bool touches,
        double patience,
        UIState next
    )
    {
        Visit(Zone.TreeHouse);
        // A single touch tells the two cases apart. Without one, 59 and 4 more lead back to the
        // classes; with one, 29 and 4 more are enough to start a game.
        if (touches)
            App.TapAt(new(640, 700));
        Stay(patience);
        App.Run(4);

        Assert.Equal(next, App.State());
    }

    [Theory]
    [InlineData(Zone.TreeHouse, 0, UIState.treeHouseState)]
    [InlineData(Zone.TreeHouse, HubVisits.WholeWorld, UIState.treehouseBasecampState)]
    [InlineData(Zone.Farm, 0, UIState.borroFarmState)]
    [InlineData(Zone.Farm, 0, UIState.zoneSelectionState)]
    public void Two_presses_of_the_stop_sign_lead_back_to_the_class(Zone zone, int passed, UIState screen)
    {
        foreach (var byKeyboard in new[] { false, true })
        {
            var onMap = screen == UIState.zoneSelectionState;
            // The map is not loaded directly: the zone's own screen comes first, and the child's
            // photo opens the map from there.
            App.PlayReturningChild(zone, passed).LoadInto(onMap ? HubVisits.ScreenOf(zone) : screen);
            if (onMap)
                App.Touch("Child Photo");
            App.Run(4);
            var sign = World.FindByTag(FocusTags.StopButton)!.Name;

            App.Touch(sign, byKeyboard);
            App.Run(1);
            // The first press must leave the screen as it is; only the second one leads out.
            Assert.Equal(screen, App.State());
            App.Touch(sign, byKeyboard);
            App.Run(2);

            Assert.Equal(UIState.classSelectionState, App.State());
        }
    }

    [Theory]
    [InlineData(Zone.TreeHouse, "Mirror", "mirror")]
    [InlineData(Zone.TreeHouse, "Dressing Room", "avatar")]
    [InlineData(Zone.City, Buddy.Name, "avatar")]
    public void A_reward_earns_one_visit_to_the_dressing_room_and_asking_three_times_more_starts_a_game(
        Zone zone,
        string way,
        string access
    )
    {
        Visit(zone);
        // Grants the visit directly, in place of winning a reward first.
        App.Router.canAccesDressingRoom = true;
        App.Touch(way);
        App.RunUntil(() => World.FindByName("Done") is not null);
        // The kind of access is stored with the activity: \"mirror\" for the mirror, \"avatar\"
        // for the other door and for the host in the city.
        Assert.Equal(access, App.Store.InActivityData!.access_type);
        App.Run(1);
        App.LeaveDressingRoom();
        App.Reach(HubVisits.ScreenOf(zone));

        // The one visit is used up, so these touches only count as attempts. Two are made together
        // and the third after a pause, and the pause must not reset the count.
        App.Touch(way);
        App.Touch(way);
        Stay(3);
        App.Touch(way);
        App.Run(3);

        // The state is read before AwaitGame lets the program run on, so the game screen must
        // already be up by then.
        Assert.Equal((UIState.gameState, SceneBehind(0)), (App.State(), AwaitGame()));
    }
}
