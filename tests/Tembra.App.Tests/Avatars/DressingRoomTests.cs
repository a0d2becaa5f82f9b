/*
 * Plays visits to the dressing room in a TestApp with taps, keys and passing time, then checks
 * panels, focus, speech, the saved look and the logged activities. Enter prepares a child's visit:
 * it sets the pending reward, gives the rewards and switches logging on before the room opens,
 * while the adult visits open the room directly in unlocked mode. PressAll turns letters into
 * keys, and SentActivities reads what was logged. The pending reward lives in static fields of
 * DressingRoomStateNew, so it has to be set before the room is entered.
 */
using Tembra.App.Avatars;
using Tembra.App.Avatars.Dressing;
using Tembra.Art.Speech;
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Avatars;

public sealed class DressingRoomTests : IDisposable
{
    private readonly TestApp app = new();

    /// <summary>
    /// Looked up afresh at each use, so it follows the room that is open now. With no room open it
    /// is null and the next member access throws.
    /// </summary>
    private static DressingRoomController Panels => World.Find<DressingRoomController>()!;

    /// <summary>
    /// Style names on the open page of the current panel, in slot order. Slots without a tile give
    /// null and are dropped; with no panel open, Value throws.
    /// </summary>
    private static IEnumerable<string> Offered =>
        Panels
            .uiElements.SlotsOf(Panels.currentActivePanel!.Value)
            .Select(slot => slot.Tile?.Style.name)
            .OfType<string>();

    private AudioSource Speech => app.Find("Character Voice").Require<AudioSource>();

    [Fact]
    public void A_child_is_offered_the_rewards_it_won_first_and_no_others()
    {
        Enter(rewards: ["Crown", "Bear hood"]);

        app.Tap("Hair");
        // Copied at once, because Offered reads the tiles only when it is enumerated and would
        // otherwise show the page reached later.
        var firstPage = Offered.ToList();
        // Pages count from 0, so three taps that end on page 2 show that the last tap does not run
        // past the final page.
        for (var tap = 0; tap < 3; tap++)
            app.Tap("Next page");

        Assert.Equal(["Crown", "Bear hood", "Side sweep"], firstPage.Take(3));
        Assert.Equal(["Cornrows", "Teal hijab", "Rose hijab", "Patka", "Baseball cap"], Offered);
        Assert.Equal(2, Panels.PageNumber);

        app.Tap(Panels.uiElements.ButtonOf(AvatarCategory.Shirts));
        Assert.Equal(0, Panels.PageNumber);
    }

    [Fact]
    public void A_new_reward_comes_first_in_its_open_panel_and_sparkles_until_it_is_tried_on()
    {
        Enter(prize: "Wizard hat", rewards: ["Crown", "Wizard hat"]);
        app.Run(2);
        var sparkle = app.Find("Twinkle").Require<ParticleEmitter>();
        Assert.Equal("Wizard hat", Offered.First());
        Assert.True(sparkle.IsPlaying);
        var tile = Panels.uiElements.HairSlots[0].Picture.Owner;
        // The prize's tile swells while it waits to be tried on; catching it above 1.1 proves the
        // later return to exactly one is a real change.
        app.RunUntil(() => tile.Scale.X > 1.1f, within: 1);

        app.TryOn("Wizard hat");
        app.Run(2);

        Assert.False(sparkle.IsPlaying);
        Assert.Equal(Vector2.One, tile.Scale);
        // Trying the prize on also clears the static pending reward, so a later visit does not
        // announce it again.
        Assert.Equal((false, -1), (DressingRoomStateNew.fromRewardState, DressingRoomStateNew.rewardId));
        Assert.Equal([true, false], Panels.uiElements.HairSlots.Take(2).Select(slot => slot.showHighlight));
        Assert.All(Panels.uiElements.ColorSlots, swatch => Assert.False(swatch.Interactable));
    }

    [Fact]
    public void A_reward_that_is_left_for_another_category_leaves_no_sparkle_there_and_is_found_at_its_own_size()
    {
        Enter(prize: "Wizard hat", rewards: ["Wizard hat"]);
        var (sparkle, tile) = (
            app.Find("Twinkle").Require<ParticleEmitter>(),
            Panels.uiElements.HairSlots[0].Picture.Owner
        );
        // The panel is left while the tile is swollen. Only then would a pulse that was cut off
        // leave the wrong size behind for the return to Hair.
        app.RunUntil(() => tile.Scale.X > 1.1f, within: 2);

        app.Tap("Shirts");
        app.Run(2);
        Assert.False(sparkle.IsPlaying);
        app.Tap("Hair");

        Assert.Equal((true, Vector2.One), (sparkle.IsPlaying, tile.Scale));

        PressAll("C");
        app.Run(2);
        Assert.False(sparkle.IsPlaying);
    }

    [Theory]
    [InlineData("Shirts on the rail", AvatarCategory.Shirts)]
    [InlineData("Shoes on the rail", AvatarCategory.Shoes)]
    public void The_clothes_on_the_rail_open_their_tiles(string clothes, AvatarCategory category)
    {
        Enter();
        app.Tap(clothes);
        Assert.Equal(category, Panels.currentActivePanel);
    }

    [Fact]
    public void A_helmet_shuts_the_glasses_away()
    {
        Enter(rewards: ["Space helmet"]);

        app.TryOn("Space helmet");
        app.Tap("Glasses");

        // The tap on Glasses has no effect while the helmet is worn, so the Hair panel stays open.
        Assert.Equal(AvatarCategory.Hair, Panels.currentActivePanel);
    }

    [Fact]
    public void A_child_who_dawdles_is_reminded_counted_down_and_sent_on_with_the_look_saved()
    {
        Enter(DemoSchool.SpanishChildId);
        app.TryOn("Bob");

        // The lines must come in this order, each within its own limit counted from the one
        // before: the reminder at most 40 seconds after the welcome, the countdown at most 16
        // after that.
        foreach (
            var (line, within) in new[]
            {
                (AvatarLines.Welcome, 1),
                (AvatarLines.TimeReminder, 40),
                (AvatarLines.Countdown, 16),
            }
        )
            app.RunUntil(() => Speech.Clip?.Name == Voice.Clip(line, Language.Spanish).Name, within);
        app.RunUntil(() => app.Store.SCREEN_FLOW_LIST.Contains($"{UIState.childLoadingState}"), within: 14);

        // Bob is stored as hairstyle 9. The look is saved though Done was not pressed, and the one
        // activity logged is the inactivity one.
        Assert.Equal(9, app.SavedLook(DemoSchool.SpanishChildId).AvatarHairstyle);
        Assert.Equal([Constants.DRESSINGROOM_INACTIVITY], SentActivities());
    }

    [Fact]
    public void A_visit_waits_while_the_window_cannot_be_seen_and_outlasts_a_double_press()
    {
        Enter();
        // Two presses 0.2 seconds apart must count as a slip and leave the visit running. Presses
        // a second apart do finish it, as the test of the closing window shows.
        app.Tap("Done");
        app.Run(0.2);
        app.Tap("Done");
        app.Run(30);

        WindowFocus.Current.CanBeSeen = false;
        app.Run(300);
        WindowFocus.Current.CanBeSeen = true;

        // About 35 visible seconds have passed by the end of this run, and the reminder is due
        // within the next 6. Had the 300 unseen seconds counted, it would have been spoken
        // already.
        app.Run(5);
        Assert.NotEqual(Voice.Clip(AvatarLines.TimeReminder, Language.English).Name, Speech.Clip!.Name);
        app.RunUntil(() => Speech.Clip.Name == Voice.Clip(AvatarLines.TimeReminder, Language.English).Name, within: 6);
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Spanish)]
    public void The_last_lines_of_a_screen_end_before_it_does(Language language)
    {
        Assert.InRange(Voice.Clip(AvatarLines.Countdown, language).Length, 2, 5);
        Assert.InRange(Voice.Clip(AvatarLines.Finished, language).Length, 1, 4.5);
    }

    [Fact]
    public void A_line_that_cuts_another_off_is_spoken_to_its_end_with_a_moving_mouth()
    {
        Enter();
        // Stops 1.5 seconds before the current line ends, so that the exit line has something to
        // cut off.
        app.Run(Speech.Clip!.Length - 1.5);
        app.Tap("Done");
        app.RunUntil(() => Speech.Clip!.Name == Voice.Clip(AvatarLines.Exit, Language.English).Name);
        HashSet<string> mouths = [];

        // Samples every 0.1 seconds and stops 0.15 short of the clip's end, so that the check for
        // playing speech does not run into the silence after it. More than one label collected
        // means that the mouth moved.
        for (var spoken = 0.0; spoken < Speech.Clip!.Length - 0.15; spoken += 0.1)
        {
            Assert.True(Speech.IsPlaying);
            mouths.Add(Panels.stage.Front.Mouth.Label);
            app.Run(0.1);
        }

        Assert.True(mouths.Count > 1);
        Assert.Contains("play", World.Find<CaptionBand>(includeInactive: true)!.Text);
    }

    [Fact]
    public void A_look_that_cannot_be_saved_is_queued_behind_the_no_internet_screen()
    {
        Enter();
        app.TryOn("Tan shorts");
        // Only the saving of the look fails; the visit itself still ends, and the look has to
        // survive in the upload queue.
        app.Network.Cut("child/addavatar");

        app.LeaveDressingRoom();
        app.RunUntil(() => app.Router.stateManager.currentUIState == UIState.noInternetState);
        app.Step(3);
        Assert.True(app.Router.settingsButton.Active, "There is no way out.");
        app.Network.Mend();
        // Sends the queue now that the call works again, after which the look must have arrived
        // with tan shorts, stored as 3.
        app.Store.FlushUploadQueues();
        app.Run(1);

        Assert.Equal(3, app.SavedLook(DemoSchool.EnglishChildId).AvatarPant);
        Assert.Equal([Constants.DRESSINGROOM_SUBMIT], SentActivities());
    }

    [Fact]
    public void A_new_look_is_saved_though_the_window_closes_while_it_is_shown_off()
    {
        Enter();
        app.TryOn("Tan shorts");
        app.Tap("Done");
        app.Run(1);
        app.Tap("Done");
        // Nothing here waits for the room to go, so the save has to follow the second press within
        // a second and cannot depend on the exit.
        app.Run(1);

        Assert.Equal(3, app.SavedLook(DemoSchool.EnglishChildId).AvatarPant);
    }

    [Fact]
    public void An_adults_unlocked_visit_offers_everything_has_no_clock_and_saves_nothing()
    {
        app.PlayAs();
        app.Run(1);
        app.EnterDressingRoom(DressingRoomMode.UNLOCKED);

        // Flippers were not given as a reward, so their tile can be found only if the unlocked
        // mode offers everything.
        app.TryOn("Flippers");
        app.Run(70);
        app.LeaveDressingRoom();

        app.RunUntil(() => app.Router.stateManager.currentUIState == UIState.exploreTembraState);
        Assert.Empty(app.Network.CallsTo("child/addavatar"));
    }

    /// <param name="keys">Up, Down, Left, Right, Enter and Control by their first letters.</param>
    [Theory]
    [InlineData("R", "Skin")]
    [InlineData("RL", "Shoes")]
    [InlineData("RRD", "Color 0")]
    [InlineData("RRDDR", "2002")]
    [InlineData("RRDDDD", "Previous page")]
    [InlineData("RDL", "Done")]
    [InlineData("RDUUL", "Done")]
    [InlineData("RDLR", "4001")]
    [InlineData("RDLEU", "Skin")]
    [InlineData("CDD", "Minus Button")]
    [InlineData("CDDC", "Skin")]
    public void The_arrow_keys_lead_through_the_room(string keys, string focus)
    {
        Enter();
        // The first R only puts focus on Skin, and an L after it wraps round to Shoes. C moves
        // into the settings, and a second C leaves focus on Skin, as in "CDDC".
        PressAll(keys);
        Assert.Equal(focus, Focus.Selected?.Name);
    }

    [Fact]
    public void With_a_new_prize_the_first_arrow_key_shows_where_it_is()
    {
        Enter(prize: "Crown", rewards: ["Crown"]);

        // Without a prize this same key selects Skin; with one it goes straight to the prize's
        // tile.
        PressAll("R");

        Assert.Equal(
            (AvatarCategory.Hair, "Crown"),
            (Panels.currentActivePanel, (Focus.Selected as DressingRoomItemNew)?.Tile?.Style.name)
        );
    }

    [Fact]
    public void The_whole_visit_works_by_keyboard_and_gives_the_keys_back()
    {
        Enter();

        // RRD reaches the first hair colour and RRE picks the third. DRRE goes down to the tiles
        // and picks the third of those, LLL leads back to Done, and EE presses it twice, half a
        // second apart.
        PressAll("RRDRRE" + "DRRE" + "LLLEE");
        app.RunUntil(() => World.Find<DressingRoomStateNew>() is null);

        var saved = app.SavedLook(DemoSchool.EnglishChildId);
        Assert.Equal((3, "#9A6235"), (saved.AvatarHairstyle, saved.AvatarHairMainColor));
        Assert.True(Focus.NavigationEnabled);
    }

    [Fact]
    public void The_gear_reaches_caption_sizes_only_while_captions_are_on_and_its_gate_lets_an_adult_out()
    {
        app.PlayAs().has_closed_captions = false;
        Enter();

        // Up reaches the Caption Switch while captions are off. Enter turns them on, and four
        // Downs then lead past the caption sizes to the number gate.
        PressAll("CU");
        Assert.Equal("Caption Switch", Focus.Selected?.Name);
        PressAll("EDDDD");
        Assert.StartsWith("Number", Focus.Selected?.Name);
        foreach (var number in World.Find<GearController>()!.clickOrder)
        {
            // Right is pressed at most four times for a number. If focus cannot reach it, Enter
            // lands on another number and the wait below fails instead of looping forever.
            for (var step = 0; step < 4 && Focus.Selected?.Name != $"Number {number}"; step++)
                PressAll("R");
            PressAll("E");
        }

        app.RunUntil(() => World.Find<DressingRoomStateNew>() is null);
    }

    [Fact]
    public void The_gate_takes_an_exploring_adult_back_to_the_explore_screen_and_out_of_game_mode()
    {
        app.PlayAs();
        app.Run(1);
        // Set before the visit so that leaving through the gate can be seen to clear it.
        app.Store.explore_game_mode = true;
        app.EnterDressingRoom(DressingRoomMode.UNLOCKED);

        PressAll("C");
        foreach (var number in World.Find<GearController>()!.clickOrder)
            app.Tap($"Number {number}");

        app.RunUntil(() => app.Router.stateManager.currentUIState == UIState.exploreTembraState);
        Assert.False(app.Store.explore_game_mode);
    }

    public void Dispose() => app.Dispose();

    /// <param name="prize">The reward with which the child comes from the clouds.</param>
    private void Enter(int childId = DemoSchool.EnglishChildId, string? prize = null, params string[] rewards)
    {
        app.PlayAs(childId);
        if (prize is not null)
            (DressingRoomStateNew.fromRewardState, DressingRoomStateNew.rewardId) = (true, app.Style(prize).id);
        app.GiveAvatar(rewards);
        app.Run(1);
        // Activities are stored only with logging on, and SentActivities finds them by the access
        // type "avatar" set here, so the two must agree.
        Constants.ENABLE_TEMBRA_ACTIVITY_LOGGING = 1;
        app.Store.InActivityData = new InActivityData { access_type = "avatar" };
        app.Store.InActivityData.Init();
        app.EnterDressingRoom();
    }

    private void PressAll(string keys)
    {
        foreach (var letter in keys)
        {
            // A letter outside U, D, L, R and E counts as Control, so a typing slip acts like C.
            app.Press(
                letter switch
                {
                    'U' => Key.Up,
                    'D' => Key.Down,
                    'L' => Key.Left,
                    'R' => Key.Right,
                    'E' => Key.Enter,
                    _ => Key.LeftControl,
                }
            );
            app.Run(0.5);
        }
    }

    private IEnumerable<int> SentActivities() =>
        app
            .Db.Query($"SELECT activity_type FROM activities WHERE access_type = 'avatar'")
            .Select(row => row.Int("activity_type"));
}
