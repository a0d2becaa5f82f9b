using Tembra.Art.Speech;

namespace Tembra.App.Framework.Exits;

/// <summary>The green done button. One press makes it pulse and asks for another; the second ends the game.</summary>
public sealed class PulsatingBtn : Component
{
    /// <summary>
    /// Seconds from a first stroke until the button works, in a drawing game with the older interface.
    /// </summary>
    private const double DrawingTimeBeforeDone = 30;

    public required StageButton button;

    /// <summary>The glow that shows while the button pulses.</summary>
    public SceneObject? screenSpaceBtn;

    /// <summary>Shown in the button's place when a drawing game ends.</summary>
    public SceneObject? poofObj;

    /// <summary>Plays the prompts; the button's own source unless a drawing game lends its voice.</summary>
    public AudioSource? m_AudioSource;

    public bool isDrawingGame;

    /// <summary>In this drawing game the button works as soon as the canvas has been touched.</summary>
    public bool isDrawingGameWithNewUI;

    /// <summary>A single press ends the game.</summary>
    public bool isOnlyBtn;

    /// <summary>The pulse's speed, in parts of the button's size a second.</summary>
    public float approachSpeed = 0.3f;

    public float growthBound = 1.1f;
    public float shrinkBound = 0.7f;

    private bool isGrowing;
    private Routine? prompt;

    public static event Action? OnPBtnEndGame;
    public static event Action? OnPBtnPauseGame;
    public static event Action? OnPBtnResumeGame;

    /// <summary>In a drawing game: the prompt of a first press or of a reminder is over.</summary>
    public static event Action? OnPBtnPromptFinished;

    /// <summary>The button has begun to pulse and takes over from whatever prompt the game was speaking.</summary>
    public static event Action? OnPBtnAudioOverride;

    public bool isPulsating { get; private set; }

    public static VoiceClip GetSubmitDoneClip() => FrameworkLines.Spoken(FrameworkLines.SeeYouLater);

    public static VoiceClip GetButtonAgainClip() => FrameworkLines.Spoken(FrameworkLines.DoneAgain);

    public static VoiceClip GetDrawingInactivityClip() => FrameworkLines.Spoken(FrameworkLines.DoneDrawing);

    protected override void OnEnable() => Pulsating(false);

    protected override void OnStart()
    {
        m_AudioSource ??= Owner.Get<AudioSource>();
        button.Clicked = OnPulsatingBtnClick;
    }

    protected override void OnUpdate()
    {
        if (!isPulsating)
            return;
        float step = approachSpeed * (float)Clock.Delta;
        float currentRatio = Math.Clamp(Owner.Scale.X + (isGrowing ? step : -step), shrinkBound, growthBound);
        if (currentRatio == (isGrowing ? growthBound : shrinkBound))
            isGrowing = !isGrowing;
        Owner.Scale = new Vector2(currentRatio);
    }

    public void OnPulsatingBtnClick() => OnDrawingPulsatingClick(isCallFordDrawingInactivity: false);

    /// <param name="isCallFordDrawingInactivity">The press only reminds an idle child, and never ends the game.</param>
    public void OnDrawingPulsatingClick(bool isCallFordDrawingInactivity)
    {
        if (!isCallFordDrawingInactivity && (isPulsating || isOnlyBtn))
        {
            Finish();
            return;
        }
        if (!isPulsating)
        {
            Pulsating(true);
            OnPBtnAudioOverride?.Invoke();
        }
        Prompt(isCallFordDrawingInactivity ? GetDrawingInactivityClip() : GetButtonAgainClip());
    }

    /// <summary>The child has gone back to the game: the next press is a first press again.</summary>
    public void OnPulsatingBtnInterrupted()
    {
        EndPrompt();
        OnPBtnResumeGame?.Invoke();
    }

    public void Pulsating(bool m_Status)
    {
        (isPulsating, isGrowing) = (m_Status, true);
        screenSpaceBtn?.Active = m_Status;
        Owner.Scale = Vector2.One;
    }

    /// <summary>The child has touched the drawing canvas.</summary>
    public void EnableInteraction() => After(isDrawingGameWithNewUI ? 0 : DrawingTimeBeforeDone, EnableBtnInteraction);

    /// <summary>Silences the button and takes no more presses, even if a stroke was about to wake it.</summary>
    public void Lock()
    {
        EndPrompt();
        (IsOver, button.Interactable) = (true, false);
    }

    /// <summary>The drawing time is over.</summary>
    public void DisableGreenButton()
    {
        (IsOver, button.Interactable) = (true, false);
        if (poofObj is null)
            return;
        button.Picture.Enabled = false;
        poofObj.Active = true;
    }

    private bool IsOver { get; set; }

    private void EnableBtnInteraction() => button.Interactable = !IsOver;

    private void Prompt(AudioClip clip)
    {
        OnPBtnPauseGame?.Invoke();
        m_AudioSource?.Play(clip);
        prompt?.Stop();
        if (isDrawingGame)
            prompt = After(clip.Length, () => OnPBtnPromptFinished?.Invoke());
    }

    private void EndPrompt()
    {
        prompt?.Stop();
        m_AudioSource?.Stop();
        Pulsating(false);
    }

    private void Finish()
    {
        Lock();
        if (!isDrawingGame)
        {
            m_AudioSource?.Play(GetSubmitDoneClip());
            button.Picture.Color = Color.White.WithAlpha(0);
        }
        OnPBtnEndGame?.Invoke();
    }
}
