/*
 * Plays the drawing game with two canvases headlessly and checks the handover from the left side
 * to the right, the time limits and the final score. The constructor brings the game to its first
 * turn, with the left canvas open. Tests that need the right side call HandInTheLeft, which
 * returns only when that side accepts paint. They then let simulated time pass through Host and
 * read the two camera controllers, the audio manager or the progress record.
 */
using Tembra.Games.Drawing.Game509;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Drawing;

public sealed class TwoCanvasTests : IDisposable
{
    /// <summary>Two quick presses count as one.</summary>
    private const double UnhurriedPress = 0.6;

    private static readonly Vector2 Left = new(500, 350);
    private static readonly Vector2 Right = new(850, 350);

    /// <summary>
    /// Field initialisers run in textual order, so this one must stay above the two World.Find
    /// calls, which look up objects of the scene it starts.
    /// </summary>
    private readonly Playtester tester = new("Game_509");
    private readonly Game_509_DrawingAudioManager audio = World.Find<Game_509_DrawingAudioManager>()!;
    private readonly Game_509_Override_DrawingGameManager manager = World.Find<Game_509_Override_DrawingGameManager>()!;

    public TwoCanvasTests()
    {
        // Inactivity handling is off so that it cannot cut short the long waits; the walk-away
        // test turns it on again.
        World.Find<GameInactivityController>()!.ActivateInactivity(false);
        tester.PlayToTurn(1);
    }

    private TestHost Host => tester.Host;

    public void Dispose() => tester.Dispose();

    [Fact]
    public void Only_the_open_side_takes_a_line_and_the_brush_goes_on_to_the_right()
    {
        var (left, right) = (manager.leftScreenCameraController, manager.rightScreenCameraController);
        Host.Tap("red paint");
        Host.Tap("tool Brush_Large");
        Scribble(Right);
        Assert.False(right.isDrawnOnCanvas);

        HandInTheLeft();
        Assert.False(left.shouldDetectPaintCanvasInput);
        // The scale is compared with the left side's, so the test holds whatever size the large
        // brush has.
        Assert.Equal((Palette.Red, left.LineConfig.Scale), (right.LineConfig.Color.Color, right.LineConfig.Scale));
    }

    [Fact]
    public void One_drawing_of_two_fails_with_half_marks_once_the_second_time_limit_has_run_out()
    {
        var record = tester.Game.gameProgressData;
        HandInTheLeft();

        Host.RunUntil(() => audio.m_Audio.Clip == audio.countdownTime.m_AudioClip, within: 200);
        // By now the left side is closed, so this stroke must not wake the right side's button.
        // One drawing of two gives 50%.
        Scribble(Left);
        Assert.Equal(Controls.GreenButtonOff, audio.rightPulsatingButton.Button.button.Picture.Sprite);
        Host.RunUntil(() => tester.IsOver, within: 30);

        Assert.Equal(("50%", "Failed"), (record.percentage, record.gameStatus));
    }

    [Theory]
    [InlineData(69, false)]
    [InlineData(70, true)]
    public void A_long_first_phase_is_followed_by_the_countdown_and_either_ends_only_the_left_side(
        int seconds,
        bool chains
    )
    {
        audio.warningTime = audio.warningTime with { m_Time = seconds };
        var heardCountdown = false;

        Host.RunUntil(
            () =>
            {
                // The clip is polled at each check and the result kept, because another clip may
                // be playing once the right side opens.
                heardCountdown |= audio.m_Audio.Clip == audio.countdownTime.m_AudioClip;
                return manager.rightScreenCameraController.shouldDetectPaintCanvasInput;
            },
            within: 140
        );

        Assert.Equal(chains, heardCountdown);
    }

    [Fact]
    public void A_child_who_hands_in_during_the_opening_words_gets_one_time_limit_on_the_right()
    {
        HandInTheLeft();
        Host.RunUntil(() => audio.promptBtn!.Interactable);

        var before = audio.currCountdownValue;
        Host.Run(10.2);

        Assert.Equal(audio.warningTime.m_Time, before);
        // One countdown loses 9 or 10 in 10.2 seconds, depending on where the ticks fall; two
        // running at once would lose about 20.
        Assert.InRange(before - audio.currCountdownValue, 9, 10);
    }

    [Fact]
    public void A_child_who_walks_away_from_the_second_drawing_still_passes()
    {
        var record = tester.Game.gameProgressData;
        HandInTheLeft();
        Scribble(Right);
        World.Find<GameInactivityController>()!.ActivateInactivity(true);

        Host.RunUntil(() => tester.IsOver, within: 120);

        Assert.Equal(("100%", "Passed"), (record.percentage, record.gameStatus));
    }

    private void Scribble(Vector2 at) => Host.Stroke(at, at + new Vector2(60, 40));

    /// <summary>
    /// The button is pressed only when live and fully opaque, and the two taps are kept 0.6 seconds
    /// apart, or they would count as one.
    /// </summary>
    private void HandInTheLeft()
    {
        var button = audio.leftPulsatingButton;
        Scribble(Left);
        Host.RunUntil(() => button.IsLive && button.Owner.WorldOpacity == 1);
        Host.Tap(button);
        Host.Run(UnhurriedPress);
        Host.Tap(button);
        Host.RunUntil(() => manager.rightScreenCameraController.shouldDetectPaintCanvasInput);
    }
}
