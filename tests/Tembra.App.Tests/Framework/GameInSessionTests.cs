/*
 * Games run here inside the complete application, with a signed-in child and a test database. Play
 * signs in, prepares the store, moves the router to the game state and loads the scene; the tests
 * then leave by idleness, stop sign, ending or gate. The outcome is read from the interface state
 * and from the rows in the activities, sessions and drawings tables. Reports arrive a little after
 * the state changes, so some frames or seconds must pass before a query. Store flags such as
 * explore_game_mode are set after Play and before the exit that depends on them.
 */
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;

namespace Tembra.App.Tests.Framework;

/// <summary>A real game inside the application: its ways out, and what the backend hears of each.</summary>
public sealed class GameInSessionTests : IDisposable
{
    private readonly TestApp app = new() { FrameTime = 1 / 30.0 };

    /// <summary>
    /// Looked up anew at each use, so a RunUntil condition built on it sees the state change.
    /// </summary>
    private static UIState State => uiController!.stateManager.currentUIState;

    public void Dispose() => app.Dispose();

    [Theory]
    [InlineData(false, UIState.classSelectionState)]
    [InlineData(true, UIState.childLoginState)]
    public void An_absent_child_is_reported_and_signed_out(bool childLock, UIState screen)
    {
        Play("ESP_GP_Game_418");
        app.Store.IsChildLock = childLock;

        app.RunUntil(() => State != UIState.gameState, within: 150);
        app.Step(3);

        var report = Json.Parse<InActivityData>(
            Assert.Single(app.Db.Query($"SELECT json FROM activities")).Text("json")
        );
        Assert.Equal((screen, 1), (State, Clock.Scale));
        // Type 4 is the report of an absent child, while the stop sign is reported as type 5. The
        // game id matches the number in the scene name.
        Assert.Equal(
            (4, 418, "3", 2),
            (report.activity_type, report.game_id, report.game_session_type, report.game_language)
        );
        Assert.Equal(DemoSchool.EnglishChildId, report.child_user_id);
        // The reminder comes after 50 idle seconds and the grace follows it, so anything under 60
        // would be too early. The upper bound is the time that the wait above allows.
        Assert.InRange(report.duration, 60, 150);
    }

    [Fact]
    public void A_child_who_walks_away_from_a_drawing_is_signed_out_and_not_led_on_to_the_next_game()
    {
        Play("Game_940");
        var tester = new Playtester(app, Playtester.Find("Game_940"));
        // Plays on until the done button can be pressed, so that there is a drawing to save when
        // the child goes away.
        tester.PlayUntil(() => World.Find<PulsatingBtn>(includeInactive: true)!.button.Interactable);

        app.RunUntil(() => tester.IsOver, within: 150);
        app.Run(1);

        Assert.Equal(UIState.classSelectionState, State);
        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM activities WHERE activity_type = 4"));
        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM drawings"));
    }

    [Theory]
    [InlineData(false, UIState.classSelectionState, 1)]
    [InlineData(true, UIState.exploreTembraState, 0)]
    public void The_stop_sign_is_reported_unless_an_adult_is_exploring(bool exploring, UIState screen, int reports)
    {
        Play();
        app.Store.explore_game_mode = exploring;

        app.Tap("Stop Sign");
        // The pause between the taps is needed because presses in quick succession count as one
        // and would only hold the game.
        app.Run(1);
        app.Tap("Stop Sign");
        app.RunUntil(() => State == screen);
        app.Step(3);

        Assert.Equal(
            reports,
            app.Db.Number($"SELECT COUNT(*) FROM activities WHERE activity_type = 5 AND game_id = 418")
        );
        // Applies to both cases: a game left halfway yields no session, whoever was playing.
        Assert.Equal(0, app.Db.Number($"SELECT COUNT(*) FROM sessions"));
    }

    [Fact]
    public void The_stop_sign_leads_a_child_with_an_account_of_their_own_back_to_the_title()
    {
        Play();
        // The role alone changes the destination: the same two presses lead to class selection in
        // the test above. The extra second at the end lets the state settle after it has left the
        // game.
        app.Store.user!.role = "Child";

        app.Tap("Stop Sign");
        app.Run(1);
        app.Tap("Stop Sign");
        app.RunUntil(() => State != UIState.gameState);
        app.Run(1);

        Assert.Equal(UIState.splashAnimationState, State);
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(3, 0)]
    public void The_star_goes_to_the_slot_of_the_reward_counter_and_then_the_result_is_handed_over(
        int counter,
        int alreadyWon
    )
    {
        // The slot is the remainder of the counter by three: 2 shows two stars, and 3 starts an
        // empty set.
        Play(rewardCounter: counter);
        var stars = World.Find<StarSet>()!;
        (int Stars, string Status)? handedOver = null;
        // Assigning replaces the handlers that were there, so the application does not process the
        // result. The star count is captured at the very moment of the hand-over, which shows that
        // the star landed first. No answer was given, hence "Failed".
        TembraGameController.gameEndEvent = (_, session) =>
            handedOver = (stars.WonCount, session.progressData.gameStatus);
        Assert.Equal(alreadyWon, stars.WonCount);

        World.Find<GameController>()!.EndGameAnimFinished();
        app.RunUntil(() => handedOver is not null, within: 8);

        Assert.Equal((alreadyWon + 1, "Failed"), handedOver);
    }

    /// <summary>The stop sign stands for all that can come between a game's last answer and its star.</summary>
    [Fact]
    public void A_game_that_is_left_during_its_ending_still_counts_once_with_its_score()
    {
        var game = app.EnterGame(game => game.Name == "Game_002");
        var tester = new Playtester(app, game);
        tester.PlayUntil(() => tester.IsEnding);
        // Flushing at this point must not produce a session. The zero below shows that the result
        // has not been handed over yet, so the single row counted at the end comes from leaving.
        app.Store.transactionControllerTembraSession.FlushData();
        app.Run(0.5);
        Assert.Equal(0, app.Db.Number($"SELECT COUNT(*) FROM sessions"));

        app.Tap("Stop Sign");
        app.Run(1);
        app.Tap("Stop Sign");
        app.RunUntil(() => State == UIState.classSelectionState);
        app.Store.FlushUploadQueues();
        app.Run(10);

        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM sessions WHERE percent = 100 AND passed = 1"));
    }

    /// <summary>Pressed from left to right, it would open for a child who tries.</summary>
    [Fact]
    public void The_gate_never_deals_its_numbers_in_the_order_that_opens_it()
    {
        Play();

        // An even shuffle of four numbers would hit the opening order once in 24 deals, so 200
        // deals would miss it in only about 2 of 10,000 runs. FindAll's order stands for the order
        // on the panel.
        for (var deal = 0; deal < 200; deal++)
        {
            Gear.FillNumericObjects();
            Assert.NotEqual(
                Gear.clickOrder.Select(number => $"Number {number}"),
                World.FindAll<Button>().Select(button => button.Name!).Where(name => name.StartsWith("Number "))
            );
        }
    }

    [Fact]
    public void Only_the_whole_order_that_is_set_for_the_gate_leads_to_the_dashboard()
    {
        var settings = BuildSettings.Load();
        settings.gatePressOrder = [2, 4, 1, 3];
        Host.Current.Provide(settings);
        Play();

        // The wrong third number closes the panel. If the gate merely skipped it, the 1 and 3 that
        // follow would complete 2, 4, 1, 3 and open the dashboard.
        PressGate(2, 4, 3);
        // The panel is still sliding away, and must not accept the rest of the order.
        Array.ForEach([1, 3], Gear.OnClickNumericButton);
        app.Run(1);
        Assert.Equal((UIState.gameState, false), (State, Gear.activeNumericPanel));
        PressGate(2, 4, 1, 3);

        app.RunUntil(() => State == UIState.dashboardState);
        Assert.False(Gear.Owner.IsActive);
    }

    [Fact]
    public void The_gate_leads_an_exploring_adult_back_to_the_explore_screen_even_from_a_held_game()
    {
        Play();
        app.Store.explore_game_mode = true;

        // Holds the game first, so the gate has to work at a clock scale of 0 and the exit has to
        // set it back to 1.
        app.Tap("Stop Sign");
        PressGate(3, 1, 4, 2);
        app.RunUntil(() => State == UIState.exploreTembraState);

        Assert.Equal((1, null), (Clock.Scale, app.Store.play_child_avatar));
    }

    [Theory]
    [InlineData(BuildTypeTarget.QA, Key.Space, 99)]
    [InlineData(BuildTypeTarget.QA, Key.LeftShift, 51)]
    [InlineData(BuildTypeTarget.PRODUCTION, Key.Space, null)]
    public void The_testers_shortcut_makes_up_a_result_only_outside_production(
        BuildTypeTarget target,
        Key held,
        int? percent
    )
    {
        Play();
        // Provided after the scene has loaded, so the target is read when the gate opens and not
        // when it is built.
        Host.Current.Provide(new BuildSettings { buildTypeTarget = target });
        int? sent = null;
        TembraGameController.gameEndEvent = (_, session) => sent = session.sessions.percent;

        // The key is not released, because it must still be down when the last number opens the
        // gate. In production no result is sent and the variable stays null.
        app.Loop.Input.KeyDown(held);
        PressGate(3, 1, 4, 2);

        Assert.Equal(percent, sent);
    }

    [Fact]
    public void The_gear_s_buttons_set_the_volume_of_the_running_game()
    {
        Play();
        var music = BackgroundMusic.Source!;
        float before = music.Volume;

        PressGate();
        app.Tap("Plus Button");
        app.Tap("Minus Button");
        app.Tap("Minus Button");

        Assert.Equal(0.8f, GameVolume.Level);
        // The level multiplies the volume that the music had and does not replace it: a source at
        // 0.5 would end at 0.4.
        Assert.Equal(0.8 * before, music.Volume, 0.001);
    }

    [Fact]
    public void The_check_up_panel_says_where_in_which_check_up_the_child_is()
    {
        app.PlayAs();
        // The id 9 set below is third among these four, which gives "3 of 4"; the length of the
        // list also supplies the "up to 4" of the description. All of it must be in place before
        // the panel is built.
        var curriculum = app.Store.masterGameCollection!;
        (curriculum.ee_gameid_seq, curriculum.entryexitdomains) = ([7, 8, 9, 10], [new() { name = "Mathematics" }]);
        TembraGameController.Instance.curGameItem = new() { id = 9, game_session_type = SessionType.Exit };

        var panel = SceneObject.Build(Fixtures.SkillCheckUpPanel);
        app.Step();

        Assert.Equal(("Exit", "3 of 4"), (panel.getInputPanelToShowType.Text, panel.getInputPanelToShowGameNo.Text));
        Assert.Contains(
            "up to 4 experiences that measure each child’s understanding within Mathematics.",
            panel.skillCheckupDescriptionText.Text
        );
    }

    [Fact]
    public void The_picker_refuses_an_unknown_game_and_starts_a_known_one_unrecorded()
    {
        app.SignIn();
        app.Router.GoToGameState();
        app.Load(Constants.TP_LOADER_SCENE);
        World.Find<Dropdown>()!.Value = 5;

        // The stray letter makes the entry unknown. Backspace leaves "29", which is padded to
        // three digits to find the scene ending in 029.
        app.Type("29x");
        app.Press(Key.Enter);
        Assert.Contains(World.FindAll<Label>(), label => label.Text.EndsWith("please try again"));
        app.Press(Key.Backspace);
        app.Press(Key.Enter);

        app.RunUntil(() => SceneLoader.Active.Name == "ESP_GP_Game_029");
        app.Run(12);
        World.Find<GameController>()!.EndGameAnimFinished();
        app.RunUntil(() => State == UIState.exploreTembraState, within: 10);
        Assert.Equal(0, app.Db.Number($"SELECT COUNT(*) FROM sessions"));
    }

    private static GearController Gear => World.Find<GearController>(includeInactive: true)!;

    /// <summary>
    /// Fills the store after PlayAs and before the scene loads, because the star set takes its slot
    /// from the counter. The closing run lets the game get under way before a test acts on it.
    /// </summary>
    private void Play(string scene = "GP_Game_418", int rewardCounter = 0)
    {
        app.PlayAs();
        (app.Store.play_child_reward_counter, app.Store.analyticsTimeCounter) = (rewardCounter, Clock.Now);
        app.Router.GoToGameState();
        app.Load(scene);
        app.Run(2.5);
    }

    /// <summary>
    /// Opens the gear, waits for the number panel to slide in, and taps the numbers in the order
    /// given. Without numbers it only opens the gear.
    /// </summary>
    private void PressGate(params int[] numbers)
    {
        app.Tap("Gear");
        app.Run(0.6);
        foreach (int number in numbers)
            app.Tap($"Number {number}");
    }
}
