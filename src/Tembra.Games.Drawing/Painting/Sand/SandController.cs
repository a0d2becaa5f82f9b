namespace Tembra.Games.Drawing.Painting.Sand;

/// <summary>
/// Drawing in the sand, which is smoothed again after each opportunity. A large host opens the game. It may have
/// sections of its own that tell of the green button, which glows meanwhile.
/// </summary>
public abstract class SandController : DrawingChallengeController
{
    // The intro's backdrop and its two figures, given by the staging.
    public SceneObject gameBG = null!;
    public SceneObject HostFront = null!;
    public SceneObject HostHelperFront = null!;

    /// <summary>Smooth sand over the drawing.</summary>
    public SpriteRenderer sandImageBG = null!;

    /// <summary>For each opportunity, the section that tells of the green button.</summary>
    public double[] buttonPromptTime = [];

    /// <summary>Shown while the green button is being told of.</summary>
    public SceneObject? interruptGreenButtonGO;

    public override DrawingRules DrawingRules => DrawingRules.InSand;

    public override void IntroFinished()
    {
        base.IntroFinished();
        gameBG.Active = HostFront.Active = HostHelperFront.Active = false;
        ChangeMouthSprite(1);
    }

    public override void PulsatingButtonClick(bool isCalledFromInactivity)
    {
        base.PulsatingButtonClick(isCalledFromInactivity);
        UpdatePulsatingButtonStatus(isCalledFromInactivity);
        if (isCalledFromInactivity)
            JumpToSpecificTime(buttonPromptTime[Index]);
    }

    public void UpdatePulsatingButtonStatus(bool isPrompting) => interruptGreenButtonGO?.Active = isPrompting;

    public void ClearSandPostGreenButtonClick() =>
        Run(async () =>
        {
            await sandImageBG.FadeTo(1, FadeTime);
            ClearDirtOnGreenButtonClick();
            await sandImageBG.FadeTo(0, FadeTime);
        });

    protected override void OnPromptFinished()
    {
        UpdatePulsatingButtonStatus(false);
        base.OnPromptFinished();
    }

    /// <summary>The timeline itself may turn from the prompt to the green button.</summary>
    protected override void Reprompt() => PlayMessagePrompt();
}
