namespace Tembra.Games.Drawing.Game487;

/// <summary>An idle child always gets the usual prompt, from which the timeline may turn to the green button.</summary>
public sealed class Game_487_ChallengeController : SandController;

public sealed class Game_487_DrawingGameManager : OpportunityDrawingManager;

public sealed class Game_487_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_487_PaintManger() : LineOnlyPaintManager(0.5f);

public sealed class Game_487_SpriteReveal : SpriteReveal;

public sealed class Game_487_SpriteRevealController : SpriteRevealController;
