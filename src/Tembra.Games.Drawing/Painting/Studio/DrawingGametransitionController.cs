/*
 * Copies both objects from the game's manager at start, then switches them together when called.
 */
namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>Swaps the intro for the canvas, on a signal.</summary>
public sealed class DrawingGametransitionController : Component
{
    public SceneObject? drawingIntroObj;
    public SceneObject? drawingCanvasObj;

    public void ToggleDrawingActivation()
    {
        // Swaps both or neither, so the intro stays when there is no canvas to replace it.
        if (drawingIntroObj is not null && drawingCanvasObj is not null)
            (drawingCanvasObj.Active, drawingIntroObj.Active) = (true, false);
    }

    protected override void OnStart()
    {
        // A manager's values overwrite any set before, even with null; without a manager those
        // stay.
        if (World.Find<DrawingGameManager>() is { } drawingGamectrl)
            (drawingIntroObj, drawingCanvasObj) = (drawingGamectrl.introAnimObject, drawingGamectrl.drawingGameObject);
    }
}
