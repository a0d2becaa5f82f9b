/*
 * Plays whole games by keyboard against three kinds of key manager and checks focus, frames,
 * hints, settings and the stop sign on the way. Load builds a bare game with captions, a stop sign
 * and the chosen manager; Start also waits until the child may answer. The tests then move the
 * focus with GoTo or Visit, act with Enter, Space, Control or the pointer, and compare what is
 * focused, heard or answered. The game and its manager live in fields that Load fills, so nothing
 * may touch them before it has run.
 */
using Tembra.App.Spares;
using Tembra.Engine.UI;
using Tembra.Headless;
using Tembra.Testing.App;

namespace Tembra.App.Tests.Accessibility;

public sealed class KeyboardPlayTests : IDisposable
{
    private readonly TestHost host = new();
    private BareGame game = null!;
    private IterationScript keys = null!;

    /// <summary>
    /// Usual takes the manager that the game adds for itself, while the other two are built in
    /// OwnKeys.
    /// </summary>
    public enum Manager
    {
        Usual,
        OnKeyRelease,
        DragAndDrop,
    }

    private SceneObject? Focused => keys.tempHighlightedObject;
    private static GearController Gear => Fixtures.Gear();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(Manager.Usual)]
    [InlineData(Manager.OnKeyRelease)]
    public void A_tap_game_is_played_to_its_end(Manager manager)
    {
        Start(manager);
        // Four picks give four entries in the answers. The wrong one leaves the game in challenge
        // 1, which is why that number appears twice, with 0 and then with 1 in the middle.
        foreach (var card in new[] { BareGame.Wrong, BareGame.Right, BareGame.Right, BareGame.Right })
        {
            game.AwaitTurn();
            GoTo(game.Cards[card]);
            // The frame lies on the focused card alone, and Enter has to take it away at once.
            Assert.Equal([game.Cards[card]], ShownFrames());
            host.Press(Key.Enter);
            Assert.Empty(ShownFrames());
        }
        game.AwaitEnd();

        Assert.Equal("1:0:2 1:1:1 2:1:1 3:1:1", game.Answers);
    }

    [Theory]
    [InlineData(Manager.Usual)]
    [InlineData(Manager.DragAndDrop)]
    public void A_drag_game_is_played_to_its_end(Manager manager)
    {
        Start(manager, GameCategory.DragDrop);
        for (var challenge = 1; challenge <= BareGame.Challenges; challenge++)
        {
            game.AwaitChallenge(challenge);
            game.AwaitTurn();
            var card = game.Cards[BareGame.Right];
            GoTo(card);
            host.Press(Key.Space);
            var way = game.RightZone.Position - card.Position;
            // An option travels 4 units a second, so the distance divided by 4 is the time to hold
            // the key: 6 units need 1.5 seconds. Sideways the sign picks the arrow, but the second
            // hold only goes up, so the zone must lie above the cards.
            host.Hold(Math.Abs(way.X) / 4, way.X > 0 ? Key.Right : Key.Left);
            host.Hold(Math.Abs(way.Y) / 4, Key.Up);
            host.Press(Key.Space);
        }
        game.AwaitEnd();

        Assert.Equal(("100%", "Passed"), (game.Progress.percentage, game.Progress.gameStatus));
    }

    [Fact]
    public void A_carried_option_stops_at_the_edge_and_a_touch_sends_it_home()
    {
        Start(category: GameCategory.DragDrop);
        var (card, home) = (game.Cards[0], game.Cards[0].Position);
        host.Press(Key.Right);
        host.Press(Key.Enter);
        host.Hold(2, Key.Left);
        // The comparison is exact, so the option has to be held at the edge itself and not merely
        // stopped in the first frame beyond it.
        Assert.Equal(-8, card.Position.X);

        host.TapAt(Screen.Size / 2);
        host.Run(2);

        Assert.Equal((home, null), (card.Position, Focused));
        Assert.Null(World.FindByName("Keyboard Mode"));
    }

    [Fact]
    public void A_child_who_steers_an_option_is_not_reminded_to_do_something()
    {
        Start(category: GameCategory.DragDrop);
        host.Press(Key.Right);
        host.Press(Key.Enter);
        // Turning round each second keeps the option moving for ten seconds without leaving it
        // pressed against an edge.
        for (var turn = 0; turn < 10; turn++)
            host.Hold(1, turn % 2 == 0 ? Key.Up : Key.Down);

        Assert.DoesNotContain("prompt 1", game.Heard);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Two_options_taken_by_keyboard_and_pointer_at_once_each_keep_their_own_home(bool onlyTaps)
    {
        Start(category: GameCategory.DragDrop);
        // The places are copied before anything moves, because both options are away from home by
        // the time the pointer lets go.
        var homes = game.Cards.ConvertAll(card => card.Position);
        host.Press(Key.Right);
        host.Press(Key.Enter);
        host.Hold(0.3, Key.Up);

        var place = TestHost.PlaceOf(game.Cards[2]);
        // A drag that ends where it began is a tap, so one case moves the third option to the
        // middle and the other only touches it.
        host.Drag(place, onlyTaps ? place : Screen.Size / 2);
        host.Run(2);

        Assert.Equal(homes, game.Cards.ConvertAll(card => card.Position));
    }

    [Fact]
    public void The_arrows_work_again_after_a_challenge_ends_with_an_option_in_hand()
    {
        Start(category: GameCategory.DragDrop);
        host.Press(Key.Right);
        host.Press(Key.Enter);
        // The challenge is ended from the controller while the first option is still being
        // carried, so no key puts it down.
        game.Controller.SkipAfter3WrongAns();
        game.AwaitChallenge(2);
        game.AwaitTurn();

        host.Press(Key.Right);

        Assert.Equal(game.Cards[0], Focused);
    }

    [Fact]
    public void Until_the_question_has_been_asked_only_the_up_arrow_leads_anywhere_and_that_is_to_the_stop_sign()
    {
        // Load is used without Start, which would wait until the question is over.
        Load(Manager.Usual, GameCategory.OptionSelection);
        host.Press(Key.Right);
        Assert.Null(Focused);

        // The paused timeline holds the game before its turn, so the two seconds that follow
        // cannot open the options.
        game.Rig.Timeline.Pause();
        host.Run(2);
        Assert.Equal([null, null, "Stop Sign"], Visit(Key.Right, Key.Down, Key.Up));
    }

    [Theory]
    [InlineData(Manager.Usual)]
    [InlineData(Manager.OnKeyRelease)]
    [InlineData(Manager.DragAndDrop)]
    public void Control_leads_to_the_settings_where_arrows_go_as_one_sees_and_back_to_the_first_option(Manager manager)
    {
        Start(manager);
        host.Press(Key.LeftControl);
        Assert.True(Gear.activeNumericPanel);
        host.Run(1);
        // Each press moves one step from where the last one ended, so the focus rests on the minus
        // button and the next Enter lowers the volume to 0.9.
        Assert.Equal(["Plus Button", "Minus Button"], Visit(Key.Left, Key.Left));
        host.Press(Key.Enter);
        Assert.Equal(0.9f, GameVolume.Level, 0.001f);

        Assert.Equal(["Caption Switch"], Visit(Key.Down));
        host.Press(Key.Enter);
        host.Run(1);
        // Down enters the row at the small size, Left leads on to the large one and Right leads
        // back. The last stop is the small size again, which the next Enter selects.
        Assert.Equal(
            ["FontSize Small", "FontSize Medium", "FontSize Large", "FontSize Medium", "FontSize Small"],
            Visit(Key.Down, Key.Left, Key.Left, Key.Right, Key.Right)
        );
        host.Press(Key.Enter);
        Assert.Equal(60, World.Find<CaptionBand>()?.FontSize);

        // Either Control key works the panel: the left one opened it and the right one closes it.
        // Closing hands the focus to the first card.
        host.Press(Key.RightControl);
        host.Run(1);
        Assert.False(Gear.activeNumericPanel);
        Assert.Equal([game.Cards[0]], ShownFrames());
    }

    [Fact]
    public void The_arrows_reach_whatever_the_settings_hold()
    {
        Start();
        host.Press(Key.LeftControl);
        // Captions are switched on first, as in the test above, where the font sizes are visited
        // only after that.
        World.Find<SwitchToggle>()!.OnSwitch(true);
        host.Run(1);

        Key[] arrows = [Key.Right, Key.Up, Key.Left, Key.Down];
        // Eight presses of each arrow, 32 in all, sweep the panel in each direction, and the names
        // passed on the way are collected.
        var reached = Visit([.. arrows.SelectMany(arrow => Enumerable.Repeat(arrow, 8))]);

        // The slider moves by the two buttons beside it.
        var panel = Gear.soundControlPanel.Require<Element>();
        var held = World.FindAll<Control>().Where(control => control is not Slider && control.IsInside(panel));
        // Except leaves the names that no arrow reached, so a failure lists them. It compares
        // names only, so two controls of one name count as one.
        Assert.Empty(held.Select(control => control.Owner.Name).Except(reached));
    }

    [Theory]
    [InlineData(Manager.Usual)]
    [InlineData(Manager.OnKeyRelease)]
    [InlineData(Manager.DragAndDrop)]
    public void Settings_opened_by_key_take_the_mouse_too_until_it_presses_beside_them(Manager manager)
    {
        Start(manager);
        host.Press(Key.LeftControl);
        host.Run(1);
        var captions = World.Find<SwitchToggle>()!;
        var were = captions.IsOn;

        host.Tap(captions.toggle);
        host.Run(1);
        // The click must do both: flip the switch and leave the panel open.
        Assert.Equal((!were, true), (captions.IsOn, Gear.activeNumericPanel));

        host.TapAt(new Vector2(200, 700));
        host.Run(1);
        Assert.False(Gear.activeNumericPanel);
    }

    [Theory]
    [InlineData(Manager.Usual)]
    [InlineData(Manager.OnKeyRelease)]
    [InlineData(Manager.DragAndDrop)]
    public void An_arrow_takes_back_a_stop_and_Enter_on_the_host_repeats_the_prompt(Manager manager)
    {
        Start(manager);
        GoTo(host.Find("Stop Sign"));
        host.Press(Key.Enter);
        // It takes the second Enter on the sign before the test expects the clock to stand still.
        host.Press(Key.Enter);
        Assert.Equal(0, Clock.Scale);

        GoTo(host.Find("Host"));
        // GoTo presses nothing but arrows, so the clock was set going again by them and not by
        // Enter.
        Assert.Equal(1, Clock.Scale);
        host.Press(Key.Enter);
        host.Run(1.2);

        Assert.Equal(("prompt 1", null), (game.Heard[^1], Focused));
    }

    [Fact]
    public void A_stop_that_has_lapsed_does_not_swallow_Enter_on_the_host()
    {
        Start();
        // With no time allowed for a second press, the first one lapses by itself. The test waits
        // until the outer sign is inactive before it goes on to the host.
        StopButtonController.Instance!.stopButtonnpressAgainTimeLimitAfterPrompt = 0;
        GoTo(host.Find("Stop Sign"));
        host.Press(Key.Enter);
        host.RunUntil(() => !StopButtonController.Instance.stopButton_Outside.Active);

        GoTo(host.Find("Host"));
        host.Press(Key.Enter);
        host.Run(1.2);

        Assert.Equal("prompt 1", game.Heard[^1]);
    }

    /// <summary>
    /// One graph keeps the index at 0. Three give 1 in the second challenge and 2 at the end, while
    /// five give 2 and 4, so the step depends on how many graphs there are and the end is the last
    /// index.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(3, 1, 2)]
    [InlineData(5, 2, 4)]
    public void The_graph_in_use_follows_the_game_and_never_lies_beyond_the_last(int graphs, int inSecond, int atEnd)
    {
        Start();
        // The same graph is repeated because only the index is under test.
        keys.currentChallenge = [.. Enumerable.Repeat(keys.Graph, graphs)];

        game.Tap(BareGame.Right);
        game.AwaitChallenge(2);
        Assert.Equal(inSecond, keys.tempchallengeID);
        game.Tap(BareGame.Right, BareGame.Right);
        game.AwaitEnd();
        Assert.Equal(atEnd, keys.tempchallengeID);
    }

    [Fact]
    public void The_hint_comes_with_the_first_arrow_and_again_every_twenty_seconds()
    {
        Start();
        bool ShowsAfter(double seconds)
        {
            host.Run(seconds);
            return World.FindByName("Key Hint") is not null;
        }

        Assert.False(ShowsAfter(0));
        host.Press(Key.Right);
        // The waits add up in order: 5.8, 6.2, 19.7 and 20.2 seconds after the arrow. The hint is
        // there, gone, still gone and back again.
        Assert.Equal([true, false, false, true], [ShowsAfter(5.8), ShowsAfter(0.4), ShowsAfter(13.5), ShowsAfter(0.5)]);
    }

    [Fact]
    public void With_free_hands_the_hint_tells_how_to_take_something_and_while_carrying_how_to_let_it_go()
    {
        Start(category: GameCategory.DragDrop);
        host.Press(Key.Right);
        Assert.Equal("key hint dragging", Hint());

        host.Press(Key.Enter);
        // Twenty seconds of steering bring the next hint round while the option is still in hand.
        for (var turn = 0; turn < 20; turn++)
            host.Hold(1, turn % 2 == 0 ? Key.Up : Key.Down);
        Assert.Equal("key hint dropping", Hint());

        string Hint() => host.Find("Key Hint").Require<SpriteRenderer>().Sprite!.Name;
    }

    [Fact]
    public void A_gear_that_outlives_the_game_keeps_nothing_of_it()
    {
        Start();
        // The root that holds the gear is kept across loads, so opening the settings and then
        // loading an empty scene shows what the old game left behind on it.
        Gear.Get<Button>()!.Root!.Owner.KeepAcrossLoads();
        host.Press(Key.LeftControl);

        host.Load(() => { });

        Assert.Empty(ShownFrames());
        Assert.Null(World.FindByName("Caption Switch", includeInactive: true));
        Assert.True(Focus.NavigationEnabled);
    }

    /// <summary>
    /// Gives the objects whose focus frame is live, which lets a test check both where the frame is
    /// and that there is no second one.
    /// </summary>
    private static IEnumerable<SceneObject> ShownFrames() =>
        World.FindAll<FocusFrame>().Where(frame => frame.IsLive).Select(frame => frame.Owner);

    /// <summary>
    /// Presses the arrows one by one and notes the focused name after each, with null where nothing
    /// has the focus. The list is filled before it is returned, so the presses are done by then.
    /// </summary>
    private List<string?> Visit(params Key[] arrows) =>
        [
            .. arrows.Select(arrow =>
            {
                host.Press(arrow);
                return Focused?.Name;
            }),
        ];

    /// <summary>
    /// Walks with the right arrow until the target has the focus. It presses nothing if the target
    /// has it already and gives up after ten presses, where the assertion reports what was focused
    /// instead.
    /// </summary>
    private void GoTo(SceneObject target)
    {
        for (var presses = 0; Focused != target && presses < 10; presses++)
            host.Press(Key.Right);
        Assert.Equal(target, Focused);
    }

    private void Start(Manager manager = Manager.Usual, GameCategory category = GameCategory.OptionSelection)
    {
        Load(manager, category);
        game.AwaitTurn();
        host.Run(0.2);
    }

    /// <summary>
    /// The lambda works on its own game parameter because the field of that name is assigned only
    /// once the constructor has returned. The keyboard manager, by contrast, is set from inside it.
    /// </summary>
    private void Load(Manager manager, GameCategory category) =>
        game = new BareGame(
            host,
            arrange: game =>
            {
                game.Rules.gameType = category;
                var stopSign = Fixtures.StopSign().Owner;
                CaptionRig.Add();
                keys = manager == Manager.Usual ? game.AddKeyboard() : OwnKeys(manager, game, stopSign);
            }
        );

    /// <summary>
    /// Builds the managers that the game does not add itself. Load sends Usual elsewhere, so what
    /// is not OnKeyRelease here is DragAndDrop. The drag speed of 4 has to match the divisor in the
    /// drag game test, or the options would miss their zone.
    /// </summary>
    private IterationScript OwnKeys(Manager manager, BareGame game, SceneObject stopSign)
    {
        game.Cards.ForEach(card => card.Tag = FocusTags.GameOptionsOS);
        IterationScript own =
            manager == Manager.OnKeyRelease
                ? new OptionsSelectionUsingKeyBoard()
                : new DragDropKeyboardManager
                {
                    dragSpeed = 4,
                    staticGameObjects = [stopSign, host.Find("Host")],
                    dragDropObjects = game.Cards,
                };
        return new SceneObject("Keys").Add(KeyboardRig.WithGraphs(own, new SpriteBorder(), [game.Cards]));
    }
}
