namespace Tembra.App.Accessibility.Captions;

/// <summary>Reveals a caption word by word while its clip is spoken, and fades the band in and out around it.</summary>
public class SRTRenderer : Component
{
    public const int StopPrompt = 1;
    public const int InactivityPrompt = 2;

    private const double RestartDelay = 0.25;

    /// <summary>Seconds by which the captions run behind the timeline.</summary>
    public double handleBufferTimeForCurrentTimeline;

    // In seconds.
    public float durationToFadeSubtitleIn = 0.2f;
    public float durationToFadeSubtitleOut = 0.15f;
    public float durationToWaitBeforeFadeOut = 1.5f;

    /// <summary>Seconds of the current clip that have been spoken.</summary>
    public float currentDuration;

    /// <summary>Left unset, a prompt's clip is the one that its controller speaks.</summary>
    public AudioClip? _stopButtonPromptAudioClip;

    /// <inheritdoc cref="_stopButtonPromptAudioClip"/>
    public AudioClip? _inactivityPromptAudioClip;

    private SRTExtractor srtExtractor = null!;
    private bool isFadingIn;
    private Routine? fade;
    private Routine? audioClipDurationTimer;
    private Routine? textRenderingCoroutine;
    private Routine? codeGeneratedCcTimer;
    private Routine? contineCcAfterDelayManager;

    /// <summary>Supplied by <see cref="CaptionRig"/>.</summary>
    public CaptionBand subtitleText { get; internal set; } = null!;

    /// <summary>What the caption switch shows and hides.</summary>
    public SceneObject subtitlePanelGO => subtitleText.Owner;

    /// <summary>A caption started from code fades by itself when its clip is over, instead of staying.</summary>
    public bool EndsCodeCaptions { get; set; }

    public void StartSubtitleFadeIn()
    {
        if (!isFadingIn)
            Fade(shown: true, FadeInSub);
    }

    public void StartSubtitleFadeOut()
    {
        if (isFadingIn)
            Fade(shown: false, FadeOutSub);
    }

    /// <param name="spoken">Seconds of the clip that are already over.</param>
    public void StartSubtitleCoroutine(
        SRTParser caption,
        AudioClip clip,
        double spoken,
        AudioSource voice,
        bool isInvokedFromCode
    )
    {
        StopCodeGeneratedCcTimerCoroutine();
        textRenderingCoroutine?.Stop();
        audioClipDurationTimer?.Stop();

        currentDuration = (float)Math.Max(0, spoken);
        srtExtractor.ResetAllBooleans();
        audioClipDurationTimer = StartRoutine(() =>
            srtExtractor.TrackTime(clip.Length, currentDuration, isInvokedFromCode)
        );
        textRenderingCoroutine = StartRoutine(() => PrintSubtitleBasedOnFile(caption, voice, isInvokedFromCode));
    }

    /// <summary>Captions a line that is spoken outside the timeline, for as long as it is heard.</summary>
    public static void Caption(AudioClip line)
    {
        if (World.Find<SRTRenderer>() is not { } captions)
            return;
        captions.EndsCodeCaptions = true;
        captions.RenderSrtFromCode(line);
    }

    /// <summary>Captions a spoken line that code, rather than the timeline, has just started.</summary>
    public void RenderSrtFromCode(AudioClip clip) =>
        RenderSrtFromCode(CaptionFile.CaptionOf(clip), clip, srtExtractor.characterAudioSource);

    public virtual void RenderSrtFromCode(SRTParser caption, AudioClip clip, AudioSource voice)
    {
        contineCcAfterDelayManager?.Stop();
        StartSubtitleFadeIn();
        StartSubtitleCoroutine(caption, clip, spoken: 0, voice, isInvokedFromCode: true);
        if (EndsCodeCaptions)
            codeGeneratedCcTimer = After(clip.Length, InterruptCodeGeneratedCcAndContinueGameplay);
    }

    /// <summary>Captions the <see cref="StopPrompt"/> or the <see cref="InactivityPrompt"/>.</summary>
    public virtual void PlayAudioFromScript(int promptType)
    {
        srtExtractor.CancelTimer();
        var (caption, clip) =
            promptType == StopPrompt
                ? (
                    srtExtractor.stopButtonParsedSRT,
                    _stopButtonPromptAudioClip ?? StopButtonController.Instance?.audSource?.Clip
                )
                : (
                    srtExtractor.inactivityPromptParsedSRT,
                    _inactivityPromptAudioClip ?? World.Find<GameInactivityController>()?.inactivityAudioSource?.Clip
                );
        if (clip is not null)
            RenderSrtFromCode(caption ?? CaptionFile.CaptionOf(clip), clip, srtExtractor.characterAudioSource);
    }

    /// <summary>Ends a caption that was started from code.</summary>
    public virtual void InterruptCodeGeneratedCcAndContinueGameplay()
    {
        StopCodeGeneratedCcTimerCoroutine();
        textRenderingCoroutine?.Stop();
        StartSubtitleFadeOut();
    }

    public void StopCodeGeneratedCcTimerCoroutine() => codeGeneratedCcTimer?.Stop();

    public void SetSizeOfText(int sizeCode) => subtitleText.FontSize = CaptionSize.FontSizeOf(sizeCode);

    protected override void OnCreate() => srtExtractor = Owner.Require<SRTExtractor>();

    protected override void OnEnable()
    {
        StopButtonController.stopButtonGamePauseDelegate += StopButtonClicked;
        StopButtonController.stopButtonGameResumeDelegate += ResumeTimelineFromPausedState;
        GameInactivityController.gamePauseDelegate += OnInactivityTimeOutStart;
        GameInactivityController.gameResumeDelegate += ResumeTimelineFromPausedState;
        GameInactivityController.userTimeoutDelegate += OnInactivityTimeOutEnd;
    }

    protected override void OnDisable()
    {
        StopButtonController.stopButtonGamePauseDelegate -= StopButtonClicked;
        StopButtonController.stopButtonGameResumeDelegate -= ResumeTimelineFromPausedState;
        GameInactivityController.gamePauseDelegate -= OnInactivityTimeOutStart;
        GameInactivityController.gameResumeDelegate -= ResumeTimelineFromPausedState;
        GameInactivityController.userTimeoutDelegate -= OnInactivityTimeOutEnd;
    }

    private static void OnInactivityTimeOutEnd() => Log.Info("End Inactivity Timeout");

    private void StopButtonClicked() => PlayAudioFromScript(StopPrompt);

    private void OnInactivityTimeOutStart() => PlayAudioFromScript(InactivityPrompt);

    private void ResumeTimelineFromPausedState()
    {
        textRenderingCoroutine?.Stop();
        StartSubtitleFadeOut();
        subtitleText.Begin("");
        contineCcAfterDelayManager?.Stop();
        contineCcAfterDelayManager = ContinueCcAfterDelay();
    }

    private Routine ContinueCcAfterDelay() => After(RestartDelay, srtExtractor.ContinueCcFromThePausedState);

    private void Fade(bool shown, Func<Task> steps)
    {
        isFadingIn = shown;
        fade?.Stop();
        fade = StartRoutine(steps);
    }

    private async Task FadeInSub()
    {
        await FadeBand(1, durationToFadeSubtitleIn);
        Log.Info("Fade In Complete!");
    }

    private async Task FadeOutSub()
    {
        await Delay(durationToWaitBeforeFadeOut);
        await FadeBand(0, durationToFadeSubtitleOut);
        Log.Info("Fade Out Complete!");
    }

    private Tween FadeBand(float alpha, float seconds) =>
        subtitleText.FadeTo(alpha, seconds).Ease(Ease.Linear).InRealTime();

    private async Task PrintSubtitleBasedOnFile(SRTParser caption, AudioSource voice, bool isInvokedFromCode)
    {
        var complete = CaptionText.ResultToRichText(caption);
        subtitleText.Begin(complete);
        try
        {
            var times = CaptionText.TimesOf(caption);
            for (var shown = 0; isInvokedFromCode || voice.IsPlaying; )
            {
                var spoken = CaptionText.CountSpoken(times, currentDuration);
                if (spoken != shown)
                    (shown, subtitleText.Text) = (spoken, CaptionText.GetSubtitles(caption, times, currentDuration));
                await Wait.NextFrame;
                if (!voice.IsAlive())
                    return;
            }
        }
        catch (Exception unreadable) when (unreadable is FormatException or OverflowException)
        {
            Log.Warning($"Exception Caught, breaking out of the loop :: {unreadable.Message}");
        }
        subtitleText.Text = complete;
    }
}
