namespace Tembra.Games.Drawing.Game606;

/// <summary>An idle child is reminded to draw or, once there is a drawing, shown the green button.</summary>
public sealed class Game_606_ChallengeController : SandController
{
    protected override void Reprompt()
    {
        if (IsDrawn)
            PulsatingButtonClick(isCalledFromInactivity: true);
        else
            base.Reprompt();
    }
}

public sealed class Game_606_DrawingGameManager : OpportunityDrawingManager;

public sealed class Game_606_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_606_PaintManger() : LineOnlyPaintManager(0.5f);

public sealed class Override_Game_606_KeyboardAccessibilityManagerGenericScript : DrawingKeyboard;
