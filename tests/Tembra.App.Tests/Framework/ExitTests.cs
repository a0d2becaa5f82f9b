/*
 * The constructor starts a bare game with the fixtures under test and subscribes to the static
 * pause, resume and time-out delegates, so that the events list records what was raised and in
 * which order. The idle watch and the stop sign write the same words to it, so an entry alone does
 * not tell which of them raised it. Tests let simulated time pass, tap, and then compare the
 * events, the clock scale and the active scene. The host keeps running while the clock scale is 0,
 * which is how a held game can come back by itself.
 */
using Tembra.App.Framework.Picker;
using Tembra.Headless;
using Tembra.Testing.App;

namespace Tembra.App.Tests.Framework;

/// <summary>The idle watch, the stop sign and the done button, in a game that runs by itself.</summary>
public sealed class ExitTests : IDisposable
{
    private static readonly Vector2 EmptySky = new(640, 300);

    private readonly TestHost host = new();
    private readonly BareGame game;
    private readonly List<string> events = [];
    private GameInactivityController watch = null!;

    public ExitTests()
    {
        SceneLoader.Catalog.Add(new PickerScene());
        game = new BareGame(
            host,
            arrange: game =>
            {
                // Puts the first prompt far beyond the length of these tests, so the timeline
                // stays still while a child is idle. The test about an answered prompt sets it
                // back to 1.
                game.Rules.firstPromptDuration = 1000;
                watch = Fixtures.IdleWatch();
                Fixtures.StopSign();
                Fixtures.Gear();
                Fixtures.Stars();
                Fixtures.DoneButton(new Vector2(6, 0));
            }
        );
        GameInactivityController.gamePauseDelegate += () => events.Add("pause");
        GameInactivityController.gameResumeDelegate += () => events.Add("resume");
        GameInactivityController.userTimeoutDelegate += () => events.Add("time-out");
        StopButtonController.stopButtonGamePauseDelegate += () => events.Add("pause");
        StopButtonController.stopButtonGameResumeDelegate += () => events.Add("resume");
    }

    private static bool HasLeft => SceneLoader.Active.Name == Constants.TP_LOADER_SCENE;

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_absent_child_is_called_once_and_the_game_left_after_its_picture_is_saved()
    {
        watch.shouldSaveGameData = true;

        // The limit lies at 50 idle seconds: nothing has happened at 49.9, and at 50.4 the game is
        // held and the reminder is playing.
        host.Run(49.9);
        Assert.Empty(events);
        host.Run(0.5);
        Assert.Equal((0, true), (Clock.Scale, watch.inactivityAudioSource!.IsPlaying));
        host.RunUntil(() => Clock.Scale == 1);
        Assert.False(game.Rig.Timeline.IsPlaying);
        // These seconds cover the grace after the reminder. The time-out is raised at its end, but
        // with shouldSaveGameData set the exit waits for isDataSaveCompleted.
        host.Run(15);
        Assert.Equal(["pause", "resume", "time-out"], events);
        Assert.False(HasLeft);

        watch.isDataSaveCompleted = true;
        host.RunUntil(() => HasLeft, within: 1);
    }

    /// <summary>
    /// The set starts with one star won. When the save takes 0.1 seconds the exit goes ahead and
    /// the count is still 1; when it takes 3 seconds the star sequence has taken over, and the game
    /// is left only after the second star has landed.
    /// </summary>
    [Theory]
    [InlineData(0.1, 1)]
    [InlineData(3, 2)]
    public void A_star_for_an_absent_child_s_picture_takes_over_from_the_exit_only_once_the_wipe_has_closed(
        double secondsToSave,
        int starsOnLeaving
    )
    {
        watch.shouldSaveGameData = true;
        host.RunUntil(() => watch.isUserTimeout, within: 70);
        var stars = World.Find<StarSet>()!;

        World.Find<StarProgressionManager>()!.StartStarSequence();
        host.Run(secondsToSave);
        watch.isDataSaveCompleted = true;
        host.RunUntil(() => HasLeft, within: 8);

        Assert.Equal(starsOnLeaving, stars.WonCount);
    }

    [Theory]
    [InlineData(1, "pause resume")]
    [InlineData(8, "pause resume resume")]
    public void A_touch_during_the_reminder_or_its_grace_brings_the_game_back(double seconds, string expected)
    {
        // At 51 seconds the reminder is still holding the game, so the touch causes the one
        // resume. At 58 the game has already resumed and is in its grace, so the touch adds
        // another.
        host.Run(50 + seconds);

        host.TapAt(EmptySky);
        // Stays below the 50 second limit counted from the touch, so a new pause here would mean
        // that the touch had not restarted the count.
        host.Run(45);

        Assert.Equal((expected, 1), (string.Join(' ', events), Clock.Scale));
    }

    [Theory]
    [InlineData(false, 20)]
    [InlineData(true, 50)]
    public void A_suspended_idle_clock_goes_on_from_where_it_stopped_or_from_a_touch_meanwhile(
        bool isTouched,
        double left
    )
    {
        // Thirty of the 50 seconds are used up, which leaves 20. The 60 suspended seconds count
        // for nothing, but a touch among them gives back the full 50. The checks fall one second
        // before and one second after the expected pause.
        host.Run(30);
        watch.ShouldTimerWork(false);
        host.Run(60);
        if (isTouched)
            host.TapAt(EmptySky);
        watch.ShouldTimerWork(true);

        host.Run(left - 1);
        Assert.Empty(events);
        host.Run(2);
        Assert.Equal(["pause"], events);
    }

    /// <summary>While she plays, while she is called, and in the grace that follows.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(51)]
    [InlineData(58)]
    public void A_game_that_cannot_be_seen_waits_and_then_gives_the_child_all_her_time(double seconds)
    {
        host.Run(seconds);
        WindowFocus.Current.CanBeSeen = false;
        host.Run(600);
        WindowFocus.Current.CanBeSeen = true;
        // The later two cases have already recorded a pause, so the list is emptied to show only
        // what follows the game's return.
        events.Clear();

        host.Run(49);
        Assert.Empty(events);
        Assert.False(HasLeft);
        host.Run(2);
        Assert.Equal(["pause"], events);
    }

    [Fact]
    public void Under_the_gear_a_question_stops_in_the_middle_of_a_word_and_the_music_plays_on()
    {
        game.Rig.Voice.Play(AudioClip.Silence("word", 3));
        host.Run(1);
        var (question, music) = (game.Rig.Timeline.Time, game.Rig.Music.Time);

        host.Tap("Gear");
        // Three stretches of 25 seconds make the 75 that the music moves on. The tap after each
        // keeps the idle count under its limit, as a time-out would spoil the comparison.
        for (var change = 0; change < 3; change++)
        {
            host.Run(25);
            host.Tap("Minus Button");
        }
        Assert.Equal(question, game.Rig.Timeline.Time, 0.1);
        Assert.Equal(1, game.Rig.Voice.Time, 0.1);
        Assert.InRange(game.Rig.Music.Time, music + 75, music + 76);

        host.Tap("Gear");
        // Of these 1.5 seconds only about one reaches the timeline and the voice, because they
        // start again a moment after the gear is closed.
        host.Run(1.5);
        Assert.Equal(question + 1, game.Rig.Timeline.Time, 0.1);
        Assert.Equal(2, game.Rig.Voice.Time, 0.1);
    }

    [Fact]
    public void A_child_who_opens_the_gear_and_goes_away_is_still_missed()
    {
        host.Tap("Gear");

        host.RunUntil(() => HasLeft, within: 130);
    }

    [Fact]
    public void One_press_of_the_stop_sign_holds_the_game_and_is_forgotten_after_ten_seconds()
    {
        // A press before the first question has been heard records no event.
        host.Tap("Stop Sign");
        Assert.Empty(events);
        host.RunUntil(() => game.Heard.Contains("question 1"));
        // Sets the timeline playing, so that there is something for the stop sign to hold and to
        // start again afterwards.
        game.Controller.PlayMessagePrompt();

        host.Tap("Stop Sign");
        host.Run(1);
        Assert.Equal((0, false), (Clock.Scale, game.Rig.Timeline.IsPlaying));
        host.RunUntil(() => Clock.Scale == 1);
        Assert.True(game.Rig.Timeline.IsPlaying);
        host.Run(10.1);
        host.Tap("Stop Sign");
        host.Run(1);

        // Two resumes lie between the pauses, and the last press again counts as a first one: it
        // holds the game and does not leave it.
        Assert.Equal(["pause", "resume", "resume", "pause"], events);
        Assert.False(HasLeft);
    }

    [Theory]
    [InlineData(0.6)]
    [InlineData(11)]
    public void A_second_press_leaves_the_game_with_the_clock_running_but_hasty_ones_count_as_one(double secondsBetween)
    {
        game.AwaitTurn();

        for (var press = 0; press < 3; press++)
        {
            host.Tap("Stop Sign");
            host.Run(0.3);
        }
        Assert.Equal((false, 0), (HasLeft, Clock.Scale));
        // The loop has already waited 0.3 seconds after its last press, so that part is taken off.
        // Eleven seconds still make a second press, although ten are enough to forget one in the
        // test above, because there they are counted from when the clock runs again.
        host.Run(secondsBetween - 0.3);
        host.Tap("Stop Sign");
        host.Step();

        // The clock scale must be back at 1 on leaving, or the next scene would start frozen.
        Assert.Equal((true, 1), (HasLeft, Clock.Scale));
    }

    [Fact]
    public void The_stop_sign_pressed_by_key_during_the_reminder_holds_the_game()
    {
        host.Run(51);

        StopButtonController.Instance!.OnStopButtonClick();
        // Stands for the touch that would normally end the reminder. The hold of the stop sign
        // must outlast it, so the scale stays 0 until that hold runs out by itself.
        watch.TouchEndMethod(default);
        host.Run(1);
        Assert.Equal(0, Clock.Scale);

        host.RunUntil(() => Clock.Scale == 1);
    }

    [Fact]
    public void Cancelling_a_stop_that_was_never_pressed_changes_nothing()
    {
        game.AwaitTurn();

        // The timeline is at rest while the child's turn lasts. A cancel that resumed without
        // checking for an earlier press would start it.
        StopButtonController.Instance!.StopStopButtonAnimation(shoulDisableObject: false);

        Assert.False(game.Rig.Timeline.IsPlaying);
    }

    [Fact]
    public void A_prompt_that_was_answered_under_the_stop_sign_does_not_play_on()
    {
        game.Rules.firstPromptDuration = 1;
        game.AwaitTurn();
        host.RunUntil(() => game.Rig.Timeline.IsPlaying);
        host.Tap("Stop Sign");
        // The answer goes straight to the controller while the game is held. The prompt was
        // playing when the hold began, so restoring that state blindly would play it on after its
        // question is done.
        game.Controller.CheckForCorrectAnswer(BareGame.Right);

        host.RunUntil(() => Clock.Scale > 0);
        Assert.False(game.Rig.Timeline.IsPlaying);
        game.AwaitChallenge(2);
    }

    [Fact]
    public void The_done_button_ends_the_game_on_its_second_press_and_a_star_is_awarded()
    {
        var done = World.Find<PulsatingBtn>()!;
        game.Tap(BareGame.Right);
        game.AwaitChallenge(2);

        host.Tap(done);
        // An interruption and two calls flagged as inactivity come between the presses. They must
        // not count as the second press, and the button goes on pulsating.
        done.OnPulsatingBtnInterrupted();
        done.OnDrawingPulsatingClick(isCallFordDrawingInactivity: true);
        done.OnDrawingPulsatingClick(isCallFordDrawingInactivity: true);
        host.Run(1);
        Assert.Equal((false, true), (game.IsOver, done.isPulsating));
        host.Tap(done);

        // One of three challenges was answered, hence 33%.
        Assert.Equal(("33%", false), (game.Progress.percentage, StopButtonController.Instance!.Owner.Active));
        var stars = World.Find<StarSet>()!;
        // The remainder is 1, the stars already won. The award raises it to 2, and the game is
        // left only after that.
        Assert.Equal(7 % 3, stars.WonCount);
        host.RunUntil(() => stars.WonCount == 2, within: 6);
        Assert.False(HasLeft);
        host.RunUntil(() => HasLeft, within: 2);
    }
}
