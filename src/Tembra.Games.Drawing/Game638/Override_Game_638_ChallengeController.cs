namespace Tembra.Games.Drawing.Game638;

/// <summary>A dinosaur that the child may tap shows what to draw. Each drawing fades away after its praise.</summary>
public sealed class Override_Game_638_ChallengeController : DrawingChallengeController
{
    /// <summary>The dinosaur. Its picture and animator are on the same object.</summary>
    public required Collider DianoCollider;

    public required SceneObject dinoHighligter;

    /// <summary>The guide of each opportunity.</summary>
    public required SpriteRenderer[] hintSpriteGameObject;

    // The sections of each opportunity.
    public required double[] hintTimeOnTimeline;
    public required double[] inactivityTimeOnTimeLine;
    public required double[] GreenButtonPromptTimeOnTimeline;

    public override DrawingRules DrawingRules { get; } =
        DrawingRules.Plain with
        {
            LineScale = 0.8f,
            ButtonWakes = ButtonWakes.OnceShown,
            ButtonWakeTime = SlowFadeTime,
            Reward = DrawingReward.OnCanvas,
        };

    private SceneObject Diano => DianoCollider.Owner;
    private BackLayerController BackLayer => canvasController.BackLayerController;

    protected override void OnChallengeStarting(int challenge)
    {
        ClearDirtOnGreenButtonClick();
        BackLayer.FadeTo(1, FadeTime);
    }

    protected override double PromptTime =>
        (_isDrawingStarted ? GreenButtonPromptTimeOnTimeline : inactivityTimeOnTimeLine)[Index];

    protected override void OnFeedbackOver(int challenge)
    {
        if (challengeCompleted)
            BackLayer.FadeTo(0, FadeTime);
    }

    /// <summary>The dinosaur has been tapped.</summary>
    public void FadeHighlighterOn()
    {
        dinoHighligter.Active = true;
        PlayHint(hintTimeOnTimeline[Index]);
        FadeInOutHintSprite(1);
        After(FadeTime, TurnOffDianoHighlighter);
    }

    public void FadeInOutHintSprite(float alpha) => Fade(hintSpriteGameObject[Index], alpha, FadeTime);

    public void FadeInDiano()
    {
        Fade(Diano, 1, FadeTime);
        Diano.Require<Animator>().Enabled = true;
    }

    public void EndGameMethod()
    {
        Fade(Diano, 0, FadeTime);
        FadeGreenButton(0, SlowFadeTime);
    }

    protected override void OnConfirmed()
    {
        FadeInOutHintSprite(0);
        Diano.Require<Animator>().Enabled = DianoCollider.Enabled = false;
        TurnOffDianoHighlighter();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Diano.Picture().Alpha = 0;

        // This game waits the longer of the two idle times before each reminder.
        Rules.firstPromptDuration = Rules.maxDurationForChallenge;
    }

    private void TurnOffDianoHighlighter() => dinoHighligter.Active = false;
}

/// <summary>The dinosaur gives one hint, and then waits for the scene to wake it again.</summary>
public sealed class Override_Game_638_InteractionManager : InteractionManager
{
    protected override bool TakesTap => StaticGameValues.CanClickGameOptions;

    protected override void SubmitTap()
    {
        Owner.Require<Collider>().Enabled = false;
        ((Override_Game_638_ChallengeController)challengeControllerInstance).FadeHighlighterOn();
    }
}

public sealed class Override_Game_638_DrawingGameManager : OpportunityDrawingManager;

public sealed class Override_Game_638_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_638_PaintManager() : LineOnlyPaintManager(0.5f);
