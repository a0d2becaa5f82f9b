namespace Tembra.Games.Drawing.Game676;

/// <summary>The helper comes back after every task, and stays until the very end.</summary>
public sealed class Override_Game_676_ChallengeController : HintObjectController
{
    protected override bool ShowsHintAfterEveryQuestion => true;
    protected override bool HidesHintWithButton => false;
}

public sealed class Override_Game_676_DrawingGameManager : OpportunityDrawingManager;

public sealed class Override_Game_676_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_676_GreenButtonManager : OvalHitArea;
