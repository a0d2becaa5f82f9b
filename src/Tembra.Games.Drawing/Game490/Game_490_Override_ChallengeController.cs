namespace Tembra.Games.Drawing.Game490;

/// <summary>Boats, birds, fish, sticks and kites are counted in turn, and each may be tapped.</summary>
public sealed class Game_490_Override_ChallengeController : CountingController;

public sealed class Game_490_InteractionHandler : ObjectInteractionHandler;

public sealed class Game_490_Override_DrawingGameManager : OpportunityDrawingManager;

public sealed class Game_490_Override_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_490_Override_PaintManger() : LineOnlyPaintManager(0.35f);
