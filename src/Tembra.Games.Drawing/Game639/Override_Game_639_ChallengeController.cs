namespace Tembra.Games.Drawing.Game639;

/// <summary>The helper is a bee, whose glow the timeline starts.</summary>
public sealed class Override_Game_639_ChallengeController : HintObjectController
{
    protected override bool HintGlows => false;
}

public sealed class Override_Game_639_DrawingGameManager : OpportunityDrawingManager;

public sealed class Override_Game_639_ScreenshotHandler : StageScreenshotHandler;
