namespace Tembra.Games.Drawing.Game491;

/// <summary>Swells and shrinks its object until it is told to stop.</summary>
public class Game_491_ButtonPulseManager : Component
{
    private readonly Pulsation pulse = new();

    public bool isPulsating { get; private set; }

    protected virtual float RestingScale => 1.1f;

    /// <summary>The scale that the pulse swings about.</summary>
    protected virtual float PulseScale => 1;

    public void StartPulse() => isPulsating = true;

    public virtual void StopPulse() => (isPulsating, Owner.Scale) = (false, new Vector2(RestingScale));

    protected override void OnUpdate()
    {
        if (isPulsating)
            Owner.Scale = new Vector2(PulseScale * pulse.Step());
    }
}

/// <summary>The green button: it has its golden ring under a finger, and loses it if the finger slides off.</summary>
public sealed class Game_491_ButtonManager : Game_491_ButtonPulseManager
{
    public required Game_491_Override_ChallengeController g_491_cc;

    /// <summary>Glows while the button is being told of.</summary>
    public required SceneObject interruptGreenButton;

    public AudioClip buttonSelected = Sounds.Ding;

    private bool isClicked;
    private bool isHeld;

    protected override float RestingScale => Game_491_Override_ChallengeController.normalButtonScale;
    protected override float PulseScale => RestingScale;

    public override void StopPulse()
    {
        base.StopPulse();
        interruptGreenButton.Active = false;
    }

    protected override void OnEnable() => InputController.onEnableDrawing += StopPulse;

    protected override void OnDisable() => InputController.onEnableDrawing -= StopPulse;

    protected override void OnStart() => g_491_cc.greenbutton.Clicked = Click;

    protected override void OnPress()
    {
        (isHeld, isClicked) = (g_491_cc.greenbutton.Interactable, false);
        if (isHeld)
            g_491_cc.SetSelectedColor();
    }

    protected override void OnRelease()
    {
        if (isHeld && !isClicked)
            g_491_cc.SetDeSelectedColor();
    }

    private void Click()
    {
        isClicked = true;
        g_491_cc.audioManagerInstance.PlayAudioClip(buttonSelected);
        g_491_cc.CheckForCorrectAnswer(0);
        g_491_cc.SetSelectedColor();
        StopPulse();
    }
}
