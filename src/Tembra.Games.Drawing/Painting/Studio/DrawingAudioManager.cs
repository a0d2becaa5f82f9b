namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// Speaks to a child who is drawing and keeps the time: the prompt, the reminders, the warning and the countdown.
/// It decides when drawing is over. A game whose timeline does the speaking gives it only an end clip.
/// </summary>
public class DrawingAudioManager : Component
{
    private const int PromptRepeats = 2;
    private const double Breath = 0.5;

    /// <summary>A phase longer than this is a warning, which a countdown follows.</summary>
    private const int LongestCountdown = 100;

    public DrawingTimer warningTime = new();
    public DrawingTimer countdownTime = new();

    /// <summary>Only its clip counts: it closes a game in which something was drawn.</summary>
    public DrawingTimer endTime = new();

    /// <summary>The voice.</summary>
    public AudioSource m_Audio = null!;

    public AudioSource? sfxAudioSource;
    public StageButton? promptBtn;
    public PulsatingBtn? pulsatingBtn;
    public AudioClip? promptAudio;

    /// <summary>For a child who has drawn nothing yet.</summary>
    public AudioClip? noMarkInactivityPrompt;

    /// <summary>Shown when the game ends with a picture.</summary>
    public SceneObject? endGameAvatarObj;

    public float inactivityTillFirstMarkTime = 6;

    /// <summary>Seconds left in the running phase.</summary>
    public float currCountdownValue;

    protected ScreenCameraController screenCameraControllerInstance = null!;
    protected int promptRepeat;

    /// <summary>Reminders are given.</summary>
    protected bool shouldTimerWork;

    protected bool isAudioSourcePlaying;
    protected bool isAudioSourcePaused;
    protected bool isGameEndCalled;

    private Routine? speech;
    private bool wasSpokenToItsEnd;

    public enum AudioOperation
    {
        PLAY,
        PAUSE,
        STOP,
        RESUME,
    }

    public static event Action? onDrawingGameEnd;

    protected bool HasDrawing => screenCameraControllerInstance.isDrawnOnCanvas;

    /// <summary>A child who went away from an empty canvas may have finished others before.</summary>
    private static bool HasEarlierDrawings => World.Find<GameController>() is { successfullCompleteChallenges: > 0 };

    public virtual AudioClip? GetGamePromptClip() => promptAudio;

    public AudioClip? GetNoMarkAudioPromptClip() => noMarkInactivityPrompt;

    public AudioClip? GetGameEndAudioPromptClip() => endTime.m_AudioClip;

    public void StartCountDownTimer()
    {
        StartRoutine(() => StartCountdown(warningTime));
        shouldTimerWork = true;
    }

    /// <summary>Speaks a clip in place of whatever was being said.</summary>
    /// <param name="isEndGame">The game ends when it has been spoken.</param>
    public void PlayAudio(AudioClip? clip, bool isEndGame = false)
    {
        PulsatingBtnAudioOverride();
        StopAllAudio();
        speech = Run(async () =>
        {
            StaticGameValues.StampTouch();
            m_Audio.Play(clip);
            isAudioSourcePlaying = true;
            await Wait.While(() => m_Audio.IsPlaying || isAudioSourcePaused);

            (isAudioSourcePlaying, wasSpokenToItsEnd) = (false, true);
            StaticGameValues.StampTouch();
            if (isEndGame)
                AnnounceEnd();
        });
    }

    public void DrawingAudioOperation(AudioOperation operation, AudioClip? clip = null)
    {
        switch (operation)
        {
            case AudioOperation.PLAY:
                PlayAudio(clip);
                break;
            case AudioOperation.PAUSE:
                (isAudioSourcePaused, isAudioSourcePlaying) = (isAudioSourcePaused || m_Audio.IsPlaying, false);
                m_Audio.Pause();
                break;
            case AudioOperation.RESUME:
                m_Audio.Resume();
                (isAudioSourcePaused, isAudioSourcePlaying) = (false, speech is { IsRunning: true });
                break;
            default:
                StopAllAudio();
                break;
        }
    }

    public void StopAllAudio()
    {
        speech?.Stop();
        m_Audio.Stop();
        isAudioSourcePaused = isAudioSourcePlaying = wasSpokenToItsEnd = false;
    }

    /// <summary>The child asks to hear the prompt again, which they may do twice.</summary>
    public void PromptRepeat()
    {
        var reminder = World.Find<GameInactivityController>()?.inactivityAudioSource;
        if (promptBtn is { Interactable: false } || m_Audio.IsPlaying || reminder is { IsPlaying: true })
            return;
        OfferPrompt(++promptRepeat < PromptRepeats);
        RepeatOpportunityPrompt();
    }

    /// <summary>Something else is about to be said. A prompt that it cuts short does not count as heard.</summary>
    public void PulsatingBtnAudioOverride()
    {
        if (!m_Audio.IsPlaying || isGameEndCalled)
            return;
        if (IsRepeatable(m_Audio.Clip))
        {
            promptRepeat--;
            OfferPrompt(true);
        }
        StopAllAudio();
    }

    /// <summary>Dropped while another effect is playing.</summary>
    public void PlaySfxAudio(AudioClip? clip)
    {
        if (sfxAudioSource is { IsPlaying: false })
            sfxAudioSource.PlayOneShot(clip);
    }

    /// <summary>Drawing is over: by the green button, by the time limit, or because the child has gone.</summary>
    public void GameEndHandler()
    {
        if (isGameEndCalled)
            return;
        StopAllRoutines();
        LockButtons();
        (isGameEndCalled, screenCameraControllerInstance.shouldDetectPaintCanvasInput) = (true, false);
        CloseDrawing();
    }

    /// <summary>The green button has been pressed for the second time, or the time limit has run out.</summary>
    protected virtual void HandIn() => GameEndHandler();

    /// <summary>Leads from the end of drawing to the end of the game.</summary>
    protected virtual void CloseDrawing()
    {
        if (HasDrawing)
        {
            endGameAvatarObj?.Active = true;
            PlayAudio(GetGameEndAudioPromptClip(), isEndGame: true);
        }
        else if (World.Find<GameInactivityController>() is { isUserTimeout: true } watch && !HasEarlierDrawings)
            watch.isDataSaveCompleted = true;
        else
            AnnounceEnd();
    }

    /// <summary>Speaks one clip of several, and draws breath after it.</summary>
    /// <returns>Whether the next may follow, because nothing else has been said meanwhile.</returns>
    protected async Task<bool> Narrate(AudioClip? clip)
    {
        PlayAudio(clip);
        var own = speech!;
        await own;
        if (!IsUndisturbed())
            return false;
        await Delay(Breath);
        return IsUndisturbed();

        bool IsUndisturbed() => speech == own && wasSpokenToItsEnd;
    }

    protected virtual void RepeatOpportunityPrompt() => PlayAudio(GetGamePromptClip());

    /// <summary>Whether a clip is part of what the prompt button says.</summary>
    protected virtual bool IsRepeatable(AudioClip? clip) => clip == GetGamePromptClip();

    /// <summary>Whether a first phase of that length is only a warning, which the countdown follows.</summary>
    protected virtual bool IsWarning(int seconds) => seconds > LongestCountdown;

    protected virtual void OnTimeUp()
    {
        // A prompt that the last clip cut short would give the child its button back.
        StopAllAudio();
        LockButtons();
    }

    protected void AnnounceEnd() => onDrawingGameEnd?.Invoke();

    /// <summary>Runs one phase of the time limit, which stands still while the game is paused.</summary>
    protected async Task StartCountdown(DrawingTimer phase)
    {
        Log.Info("++++starting countdown timer++++");
        for (currCountdownValue = phase.m_Time; currCountdownValue > 0; currCountdownValue--)
            await Wait.Seconds(1);

        if (phase == countdownTime)
            OnTimeUp();
        PlayAudio(phase.m_AudioClip);
        var isWarning = IsWarning(phase.m_Time) && phase != countdownTime;
        await Wait.Seconds((phase.m_AudioClip?.Length ?? 0) + (isWarning ? 1.5 : 2));
        if (isWarning)
            await StartCountdown(countdownTime);
        else
            HandIn();
    }

    /// <summary>The child has done nothing for a while.</summary>
    protected void Remind()
    {
        if (HasDrawing)
            pulsatingBtn?.OnDrawingPulsatingClick(isCallFordDrawingInactivity: true);
        else if (GetNoMarkAudioPromptClip() is { } reminder)
            PlayAudio(reminder);
    }

    protected override void OnCreate() =>
        screenCameraControllerInstance ??= World.Find<ScreenCameraController>(includeInactive: true)!;

    protected override void OnEnable()
    {
        GameInactivityController.gamePauseDelegate += GamePauseHandler;
        GameInactivityController.gameResumeDelegate += GameResumeHandler;
        GameInactivityController.userTimeoutDelegate += GameEndHandler;
        StopButtonController.stopButtonGamePauseDelegate += GamePauseHandler;
        StopButtonController.stopButtonGameResumeDelegate += GameResumeHandler;
        PulsatingBtn.OnPBtnAudioOverride += PulsatingBtnAudioOverride;
        PulsatingBtn.OnPBtnPauseGame += DrawingGamePauseHandler;
        PulsatingBtn.OnPBtnResumeGame += DrawingGameResumeHandler;
        PulsatingBtn.OnPBtnPromptFinished += DrawingGameResumeHandler;
        PulsatingBtn.OnPBtnEndGame += HandIn;
    }

    protected override void OnDisable()
    {
        GameInactivityController.gamePauseDelegate -= GamePauseHandler;
        GameInactivityController.gameResumeDelegate -= GameResumeHandler;
        GameInactivityController.userTimeoutDelegate -= GameEndHandler;
        StopButtonController.stopButtonGamePauseDelegate -= GamePauseHandler;
        StopButtonController.stopButtonGameResumeDelegate -= GameResumeHandler;
        PulsatingBtn.OnPBtnAudioOverride -= PulsatingBtnAudioOverride;
        PulsatingBtn.OnPBtnPauseGame -= DrawingGamePauseHandler;
        PulsatingBtn.OnPBtnResumeGame -= DrawingGameResumeHandler;
        PulsatingBtn.OnPBtnPromptFinished -= DrawingGameResumeHandler;
        PulsatingBtn.OnPBtnEndGame -= HandIn;
    }

    protected override void OnUpdate()
    {
        if (!shouldTimerWork || isAudioSourcePlaying || isAudioSourcePaused || isGameEndCalled)
            return;
        var isIdle = Clock.Time - StaticGameValues.LastTouchTime > inactivityTillFirstMarkTime;
        if (!isIdle || PaintManager.Instance?.drawingGameManager is not { isDrawingGameWithNewUI: true })
            return;
        StaticGameValues.StampTouch();
        Remind();
    }

    private void GamePauseHandler() => DrawingAudioOperation(AudioOperation.PAUSE);

    private void GameResumeHandler()
    {
        StaticGameValues.StampTouch();
        DrawingAudioOperation(AudioOperation.RESUME);
    }

    /// <summary>The green button is about to speak with this voice.</summary>
    private void DrawingGamePauseHandler()
    {
        shouldTimerWork = false;
        DrawingAudioOperation(AudioOperation.STOP);
    }

    private void DrawingGameResumeHandler()
    {
        shouldTimerWork = pulsatingBtn is not { button.Interactable: false };
        StaticGameValues.StampTouch();
    }

    protected void LockButtons()
    {
        shouldTimerWork = false;
        pulsatingBtn?.Lock();
        OfferPrompt(false);
    }

    protected void OfferPrompt(bool isOffered)
    {
        promptBtn?.Interactable = isOffered;
        promptBtn?.Picture.Alpha = isOffered ? 1 : DrawingChallengeController.DimAlpha;
    }

    /// <summary>A phase of the time limit.</summary>
    /// <param name="m_Time">In seconds.</param>
    /// <param name="m_AudioClip">Spoken when it has run out.</param>
    public sealed record DrawingTimer(int m_Time = 0, AudioClip? m_AudioClip = null);
}
