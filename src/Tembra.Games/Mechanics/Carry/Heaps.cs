namespace Tembra.Games.Mechanics;

public static class Heaps
{
    /// <summary>
    /// Fifteen things in a heap to take from: even once ten have been taken, there are as many left as there should be.
    /// </summary>
    /// <param name="foot">The middle of its lowest edge.</param>
    public static SceneObject[] HeapOfFifteen(
        this Stage stage,
        Thing thing,
        Vector2 foot,
        float size,
        SceneObject parent
    )
    {
        const int Rows = 5;
        var heap = new List<SceneObject>();
        for (var row = 0; row < Rows; row++)
        for (var place = 0; place < Rows - row; place++)
            heap.Add(
                stage.Prop(
                    thing,
                    foot + size * new Vector2(0.73f * (place - (Rows - 1 - row) / 2f), 0.46f + 0.67f * row),
                    size,
                    parent
                )
            );
        return [.. heap];
    }

    /// <summary>Makes an object the handle of a heap: a press on any thing in it takes one.</summary>
    public static void TouchesAllOf(this SceneObject handle, SceneObject[] heap)
    {
        var area = heap.Select(thing => thing.Picture().Bounds).Aggregate((one, other) => one.Union(other));
        handle.Add(new BoxCollider { Offset = handle.ToLocal(area.Center), Size = area.Size });
    }

    /// <summary>
    /// The heap grows smaller by what has been taken. Some always stays in its middle, to be asked for more.
    /// </summary>
    public static void LessensBy(this SceneObject[] heap, Func<int> taken)
    {
        var middle = heap.Average(thing => thing.Position.X);
        SceneObject[] inside =
        [
            .. heap.OrderBy(thing => thing.Position.Y).ThenBy(thing => Math.Abs(thing.Position.X - middle)),
        ];
        inside[0].Add(new Lessening { Heap = inside, Taken = taken });
    }

    private sealed class Lessening : Component
    {
        private const int Fewest = 2;

        /// <summary>What is taken last comes first.</summary>
        public required SceneObject[] Heap { get; init; }
        public required Func<int> Taken { get; init; }

        protected override void OnLateUpdate()
        {
            var left = Math.Max(Fewest, Heap.Length - Taken());
            for (var index = Fewest; index < Heap.Length; index++)
                Heap[index].Active = index < left;
        }
    }
}
