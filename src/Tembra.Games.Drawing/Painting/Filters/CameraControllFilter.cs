/*
 * Drags and zooms the camera by comparing the fingers with a stored starting layout, not with the
 * pass before. FilterBody stores a fresh layout whenever the set of fingers changes; while the set
 * stays the same it zooms by the change in spread and then shifts the camera. The layout and the
 * camera size taken with it are kept between passes, until the end of a line empties the layout.
 */
namespace Tembra.Games.Drawing.Painting.Filters;

/// <summary>A brush that paints nothing: the fingers drag the page about, and two of them zoom it.</summary>
public sealed class CameraControllFilter : FilterWithNextNode
{
    private Dictionary<int, Finger> startPositions = [];
    private Vector2 startCamSize;

    protected override bool FilterBody(BrushContext context)
    {
        if (!context.IsFinalAcrossAllTouches || context.SourceInputHandler is not ScreenCameraController screen)
            return false;

        var (camera, size) = (screen.Camera, screen.CameraSize);
        var fingers = screen.ContextByLineId.ToDictionary(
            line => line.Key,
            line => new Finger(line.Value.previouPointPosition, screen.StagePositionOf(line.Key))
        );
        // The mean of the fingers jumps when one joins or leaves, so the measuring starts over
        // instead of throwing the page aside.
        if (!fingers.Keys.ToHashSet().SetEquals(startPositions.Keys))
        {
            (startPositions, startCamSize) = (fingers, camera.HalfSize);
            size.ForceDisableMove();
        }
        else
        {
            if (fingers.ContainsKey(0) && fingers.ContainsKey(1))
                Zoom(screen, Spread(fingers) - Spread(startPositions));
            // Moves the page spot that was first held back under the middle of the fingers.
            camera.Position +=
                Mean(startPositions, finger => finger.OnPage)
                - screen.GetWorldPosition(Mean(fingers, finger => finger.OnStage));
        }

        if (context.IsLastPointInLine)
        {
            startPositions = [];
            size.CheckBounds();
        }
        return true;
    }

    protected override void FilterFinalizer(BrushContext context) => context.RemoveAllBasePointsExceptLast(1);

    private static Vector2 Spread(Dictionary<int, Finger> fingers) =>
        Vector2.Abs(fingers[1].OnStage - fingers[0].OnStage);

    private static Vector2 Mean(Dictionary<int, Finger> fingers, Func<Finger, Vector2> place) =>
        fingers.Values.Select(place).Aggregate(Vector2.Add) / fingers.Count;

    private void Zoom(ScreenCameraController screen, Vector2 spread)
    {
        // The axis that changed more decides, and a tie goes to the width. From a half size of 8
        // by 6, a spread of (2, 1) gives (8 - 2) / (4 / 3) = 4.5 as the new half height.
        if (spread != Vector2.Zero)
            screen.CameraSize.SetCameraNewOrthoSize(
                Math.Abs(spread.Y) > Math.Abs(spread.X)
                    ? startCamSize.Y - spread.Y
                    : (startCamSize.X - spread.X) / screen.Camera.Aspect
            );
    }

    private readonly record struct Finger(Vector2 OnPage, Vector2 OnStage);
}
