namespace Tembra.Games.Drawing.Sand;

/// <summary>Drawing in the sand, which is smoothed again after each opportunity. A large host opens the game.</summary>
public abstract class SandController : SeaShellController
{
    // The intro's backdrop and its two figures, given by the staging.
    public SceneObject gameBG = null!;
    public SceneObject HostFront = null!;
    public SceneObject HostHelperFront = null!;

    /// <summary>Smooth sand over the drawing.</summary>
    public SpriteRenderer sandImageBG = null!;

    /// <summary>The green button's size under a finger, as a part of its usual one.</summary>
    protected virtual float PressedScale => 0.85f;

    protected override bool WidensInput => false;
    protected override float WaitingAlpha => FaintAlpha;
    protected override Vector2? RewardPlace => null;
    protected override ResultTimes ResultTiming => new(FadeIn: SlowFadeTime, Blank: 0.75, Shown: 1.75, FadeOut: 1.25);

    public override void IntroFinished()
    {
        base.IntroFinished();
        gameBG.Active = HostFront.Active = HostHelperFront.Active = false;
        ChangeMouthSprite(1);
    }

    public void ClearSandPostGreenButtonClick() =>
        Run(async () =>
        {
            await sandImageBG.FadeTo(1, FadeTime);
            ClearDirtOnGreenButtonClick();
            await sandImageBG.FadeTo(0, FadeTime);
        });

    protected override void OnStart()
    {
        base.OnStart();
        greenbutton.Dip = PressedScale;
    }
}

/// <summary>A sand game that has a section of its own to tell of the green button, which glows meanwhile.</summary>
public abstract class ButtonPromptController : SandController
{
    /// <summary>For each opportunity, the section that tells of the green button.</summary>
    public required double[] buttonPromptTime;

    /// <summary>Shown while the green button is being told of.</summary>
    public SceneObject? interruptGreenButtonGO;

    public override void PulsatingButtonClick(bool isCalledFromInactivity)
    {
        base.PulsatingButtonClick(isCalledFromInactivity);
        UpdatePulsatingButtonStatus(isCalledFromInactivity);
        if (isCalledFromInactivity)
            JumpToSpecificTime(buttonPromptTime[Index]);
    }

    protected override void OnPromptFinished()
    {
        UpdatePulsatingButtonStatus(false);
        base.OnPromptFinished();
    }

    public void UpdatePulsatingButtonStatus(bool isPrompting) => interruptGreenButtonGO?.Active = isPrompting;
}

/// <summary>A sand game whose avatar turns to listen to a reminder.</summary>
public abstract class AvatarPromptController : SandController
{
    protected override void Reprompt()
    {
        ShowSideAvatar();
        PlayMessagePrompt();
    }
}
