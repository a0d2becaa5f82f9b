namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>How the arrow keys carry an object: where it may go, and where they take it in this frame.</summary>
public sealed class KeyboardDrag
{
    // The camera's view, in units.
    public float minX;
    public float maxX;
    public float minY;
    public float maxY;

    // The margins kept between the object's position and the edges of the view.
    public float objectHalfWidth;
    public float objectHalfHeight;

    public static Vector2 Direction => new(Keyboard.Horizontal, Keyboard.Vertical);

    public static bool IsSteering => Direction != Vector2.Zero;

    public void FitToView() => ((minX, minY), (maxX, maxY)) = (Pair(Camera.Main.View.Min), Pair(Camera.Main.View.Max));

    public void TakeMarginsFrom(SceneObject? obj)
    {
        if (obj.IsAlive())
            (objectHalfWidth, objectHalfHeight) = Pair(obj.Scale);
    }

    /// <param name="speed">In units a second.</param>
    public Vector2 Step(Vector2 from, float speed)
    {
        var margin = new Vector2(objectHalfWidth, objectHalfHeight);
        var reached = Vector2.Min(from + Direction * speed * Clock.Delta, new Vector2(maxX, maxY) - margin);
        return Vector2.Max(reached, new Vector2(minX, minY) + margin);
    }

    private static (float, float) Pair(Vector2 point) => (point.X, point.Y);
}
