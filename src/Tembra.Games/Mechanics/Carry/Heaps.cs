namespace Tembra.Games.Mechanics.Carry;

public static class Heaps
{
    /// <summary>Ten things in a heap to take from, so that a child who is asked for up to ten sees enough of them.</summary>
    /// <param name="foot">The middle of its lowest edge.</param>
    public static void HeapOfTen(this Stage stage, Thing thing, Vector2 foot, float size, SceneObject parent)
    {
        const int Rows = 4;
        for (var row = 0; row < Rows; row++)
        for (var place = 0; place < Rows - row; place++)
            stage.Prop(
                thing,
                foot + size * new Vector2(0.73f * (place - (Rows - 1 - row) / 2f), 0.46f + 0.67f * row),
                size,
                parent
            );
    }
}
