namespace Tembra.Games.Drawing.Game490;

/// <summary>Boats, birds, fish, sticks and kites are counted in turn, and each may be tapped.</summary>
public sealed class Game_490_Override_ChallengeController : TappableObjectController;

public sealed class Game_490_InteractionHandler : ObjectInteractionHandler;

public sealed class Game_490_Override_DrawingGameManager : OpportunityDrawingManager
{
    protected override float? LineScale => 0.275f;
}

public sealed class Game_490_Override_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_490_Override_PaintManger() : LineOnlyPaintManager(0.35f);
