/*
 * Gives the garden game its drawing rules and opens up the button and canvas controls that the
 * scene and the button component call from outside. The controller fades and recolours the green
 * button, and the manager shows or hides the drawing.
 */
namespace Tembra.Games.Drawing.Game491;

/// <summary>Its green button looks after its own presses, and is out of sight between the opportunities.</summary>
public sealed class Game_491_Override_ChallengeController : DrawingChallengeController
{
    /// <summary>
    /// Shared by the scene, which sizes the button with it, and by the button component, which
    /// pulses about it and returns to it; both must use the same value or the button would jump.
    /// </summary>
    public const float normalButtonScale = 0.85f;

    public override DrawingRules DrawingRules { get; } = DrawingRules.InArea with { LineScale = 0.2f, SpentAlpha = 1 };

    public void SetDeSelectedColor() => ResetGreenButtonSprite();

    public void FadeInGreenButton(float alpha) => FadeGreenButton(alpha, FadeTime);

    public void FadeOutGreenButton() => FadeGreenButton(0, FadeTime);
}

public sealed class Game_491_Override_DrawingGameManager : OpportunityDrawingManager
{
    /// <summary>
    /// Changes nothing but the alpha of the back layer, so the drawing is still there until it is
    /// cleared.
    /// </summary>
    public void HideTheDrawingCanvas() => canvasController.BackLayerController.Alpha = 0;

    public void ShowTheDrawingCanvas() => canvasController.BackLayerController.Alpha = 1;
}

public sealed class Game_491_Override_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_491_Override_PaintManger() : LineOnlyPaintManager(0.35f);
