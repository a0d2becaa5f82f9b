namespace Tembra.Games.Drawing.Game509;

/// <summary>
/// Opens each of the two pictures, and leaves the rest to the drawing's audio. Its boat may be tapped.
/// </summary>
public sealed class Game_509_Override_ChallengeController : CountingController
{
    /// <summary>Each canvas has a green button that wakes itself.</summary>
    public override DrawingRules DrawingRules { get; } =
        DrawingRules.InArea with
        {
            WidensInput = false,
            ButtonWakes = ButtonWakes.Never,
        };

    /// <summary>The drawing's audio reminds the child.</summary>
    protected override bool RunsIdleClock => false;

    public override void StartChallenge() => AcceptOptionInput();

    public override void PlayHostPrompt() => World.Find<Game_509_DrawingAudioManager>()!.PromptRepeat();

    public override void StartEndGameAnimation()
    {
        challengeCompleted = true;
        base.StartEndGameAnimation();
    }
}

public sealed class Game_509_InteractionHandler : ObjectInteractionHandler;

public sealed class Game_509_GamePlaySFX : DrawingGamePlaySFXClip;

public sealed class Game_509_Override_PaintManger : HostedPaintManager
{
    public Game_509_DrawingAudioManager newDrawingAudioManager = null!;

    public override void PlayIntroAudio()
    {
        newDrawingAudioManager.PlaySetupAndOpportunity1();
        isIntroStarted = true;
    }
}
