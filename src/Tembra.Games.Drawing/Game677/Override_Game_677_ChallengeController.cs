/*
 * Relies on the base class for its hints and changes one choice, keeping the helper when the
 * button hides; the scene removes it at the ending.
 */
namespace Tembra.Games.Drawing.Game677;

/// <summary>The helper stays until the very end.</summary>
public sealed class Override_Game_677_ChallengeController : HintObjectController
{
    protected override bool HidesHintWithButton => false;
}

public sealed class Override_Game_677_DrawingGameManager : OpportunityDrawingManager;

public sealed class Override_Game_677_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_677_GreenButtonManager : OvalHitArea;
