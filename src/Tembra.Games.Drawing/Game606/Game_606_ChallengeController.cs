namespace Tembra.Games.Drawing.Game606;

/// <summary>Drawing in the sand, which is smoothed again after each opportunity. A large host opens the game.</summary>
public sealed class Game_606_ChallengeController : SeaShellController
{
    // The intro's backdrop and its two figures.
    public required SceneObject gameBG;
    public required SceneObject HostFront;
    public required SceneObject HostHelperFront;

    /// <summary>For each opportunity, the section that tells of the green button.</summary>
    public required double[] buttonPromptTime;

    /// <summary>Smooth sand over the drawing.</summary>
    public required SpriteRenderer sandImageBG;

    /// <summary>Shown while the green button is being told of.</summary>
    public SceneObject? interruptGreenButtonGO;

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

    public override void PulsatingButtonClick(bool isCalledFromInactivity)
    {
        base.PulsatingButtonClick(isCalledFromInactivity);
        UpdatePulsatingButtonStatus(isCalledFromInactivity);
        if (isCalledFromInactivity)
            JumpToSpecificTime(buttonPromptTime[Index]);
    }

    public override void PromptFinished()
    {
        UpdatePulsatingButtonStatus(false);
        base.PromptFinished();
    }

    public void UpdatePulsatingButtonStatus(bool isPrompting) => interruptGreenButtonGO?.Active = isPrompting;

    public void ClearSandPostGreenButtonClick() =>
        Run(async () =>
        {
            await sandImageBG.FadeTo(1, FadeTime);
            ClearDirtOnGreenButtonClick();
            await sandImageBG.FadeTo(0, FadeTime);
        });

    protected override void Reprompt()
    {
        if (IsDrawn)
            PulsatingButtonClick(isCalledFromInactivity: true);
        else
            PlayMessagePrompt();
    }
}

public sealed class Game_606_DrawingGameManager : OpportunityDrawingManager;

public sealed class Game_606_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_606_PaintManger() : LineOnlyPaintManager(0.5f);

public sealed class Override_Game_606_KeyboardAccessibilityManagerGenericScript : DrawingKeyboard;
