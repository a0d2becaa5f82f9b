namespace Tembra.Games.Drawing.Game491;

/// <summary>Its green button looks after its own presses, and is out of sight between the opportunities.</summary>
public sealed class Game_491_Override_ChallengeController : DrawingAreaController
{
    public const float normalButtonScale = 0.85f;

    protected override float SpentAlpha => 1;

    public void SetDeSelectedColor() => ResetGreenButtonSprite();

    public void FadeInGreenButton(float alpha) => FadeGreenButton(alpha, FadeTime);

    public void FadeOutGreenButton() => FadeGreenButton(0, FadeTime);
}

public sealed class Game_491_Override_DrawingGameManager : OpportunityDrawingManager
{
    protected override float? LineScale => 0.2f;

    public void HideTheDrawingCanvas() => canvasController.BackLayerController.Alpha = 0;

    public void ShowTheDrawingCanvas() => canvasController.BackLayerController.Alpha = 1;
}

public sealed class Game_491_Override_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_491_Override_PaintManger() : LineOnlyPaintManager(0.35f);
