namespace Tembra.Games.Guided.Game602;

/// <summary>How long and how often each hand pulses, in one challenge.</summary>
public sealed record ClockHandAnimDurations(
    double hoursHandDuration,
    int hoursHandAnimCycle,
    double minutesHandDuration,
    int minutesHandAnimCycle
);

/// <summary>
/// The child reads a watch, whose hands pulse as they are spoken of until the question ends or is answered.
/// </summary>
public sealed class Override_GP_Game_602_ChallengeController : GuidedController
{
    /// <summary>
    /// It keeps the pulses of the challenge before. If it is skipped, it takes the watch away until the farewell.
    /// </summary>
    public const int LastChallenge = 3;

    private const float Faded = 0.4f;
    private const double FaceFadeTime = 0.5;
    private const double HandFadeTime = 0.4;

    public required SpriteRenderer watchFaceSR;
    public required SpriteRenderer hoursHandSR;
    public required SpriteRenderer minutesHandSR;

    /// <summary>Shows where the minute hand set out from.</summary>
    public required SpriteRenderer fadedMinutesHandSR;

    /// <summary>By challenge.</summary>
    public required ClockHandAnimDurations[] clockHandAnimDurations;

    private readonly Dictionary<SpriteRenderer, Routine> pulses = [];
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            AvatarCheers = false,
            DemoOption = 2,
            GrowTime = 0.15,
            WiggleTime = Wiggler.ShakeTime,
        };

    /// <param name="hour_minute">True for the hour hand.</param>
    public void ClockHandsFadeInFadeOutAnim(bool hour_minute)
    {
        var times = clockHandAnimDurations[ChallengeId == LastChallenge ? ChallengeId - 2 : ChallengeId - 1];
        var (hand, seconds, cycles) = hour_minute
            ? (hoursHandSR, times.hoursHandDuration, times.hoursHandAnimCycle)
            : (minutesHandSR, times.minutesHandDuration, times.minutesHandAnimCycle);
        pulses.GetValueOrDefault(hand)?.Stop();
        pulses[hand] = StartRoutine(() => AnimateSpriteOpacity(hand, seconds, Math.Max(1, cycles)));
    }

    public void BringWatchBack() => FadeWatch(1);

    public void FadeInFadeOutMinutesHand(bool onoff) =>
        Fade(fadedMinutesHandSR, onoff ? Faded : 0, onoff ? 0.35 : 0.15);

    public override void QuestionFinished()
    {
        StopClockHandCoroutines();
        base.QuestionFinished();
    }

    protected override void OnChallengeStarting(int challenge) => StopClockHandCoroutines();

    protected override void OnAnswer(Answer answer) => StopClockHandCoroutines();

    protected override void OnQuestionClearing(int challenge)
    {
        if (challenge == LastChallenge && IsLost)
            FadeOutWatch();
    }

    private void FadeOutWatch() => FadeWatch(0);

    private void FadeWatch(float alpha)
    {
        watchFaceSR.FadeTo(alpha, FaceFadeTime);
        hoursHandSR.FadeTo(alpha, HandFadeTime);
        minutesHandSR.FadeTo(alpha, HandFadeTime);
    }

    private static async Task AnimateSpriteOpacity(SpriteRenderer hand, double seconds, int cycles)
    {
        for (var half = 0; half < 2 * cycles; half++)
            await VisualEffetManager.FadeSprite(hand, seconds / (2 * cycles), half % 2 == 0 ? Faded : 1);
    }

    private void StopClockHandCoroutines()
    {
        foreach (var (hand, pulse) in pulses)
        {
            pulse.Stop();
            hand.Color = Color.White;
        }
        pulses.Clear();
    }
}
