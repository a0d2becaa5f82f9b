/*
 * Adjusts the sand game in two places: the button takes SlowFadeTime to come in, and a repeated
 * prompt brings the side avatar with it.
 */
namespace Tembra.Games.Drawing.Game489;

/// <summary>The green button comes into view slowly.</summary>
public sealed class Game_489_ChallengeController : SandController
{
    protected override double ButtonComesIn => SlowFadeTime;

    protected override void Reprompt()
    {
        // Shown before the base class reprompts, so that the avatar is asked for ahead of the
        // prompt.
        ShowSideAvatar();
        base.Reprompt();
    }
}

public sealed class Game_489_DrawingGameManager : OpportunityDrawingManager;

public sealed class Game_489_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_489_PaintManger() : LineOnlyPaintManager(0.5f);

public sealed class Game_489_SpriteReveal : SpriteReveal;

public sealed class Game_489_SpriteRevealController : SpriteRevealController;

public sealed class Game_489_MoveAndBack : MoveAndBack;
