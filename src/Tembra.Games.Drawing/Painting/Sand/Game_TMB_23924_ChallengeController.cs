namespace Tembra.Games.Drawing.Painting.Sand;

/// <summary>
/// Plays two sand games. The green button waits for the end of every task, however early the child begins to draw.
/// </summary>
public sealed class Game_TMB_23924_ChallengeController : SandController
{
    public override DrawingRules DrawingRules { get; } =
        DrawingRules.InSand with
        {
            ButtonWakes = ButtonWakes.AfterQuestion,
            PressedScale = 0.9f,
        };

    protected override void Reprompt()
    {
        ShowSideAvatar();
        base.Reprompt();
    }
}

public sealed class Game_TMB_23924_DrawingGameManager : OpportunityDrawingManager;

public sealed class Game_TMB_23924_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_TMB_23924_PaintManger() : LineOnlyPaintManager(0.35f);
