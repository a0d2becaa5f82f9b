namespace Tembra.Games.Challenge.Game612;

/// <summary>
/// Fruits also go to the basket if a child touches them and then the basket, or the other way round. Who brings the basket to a
/// fruit has touched both.
/// </summary>
internal sealed class TouchedFruits(Game_612_ChallangeController game) : Component
{
    /// <summary>In units. What moves further has not just touched something.</summary>
    private const float Still = 0.2f;

    /// <summary>What has not been paired yet: the basket, or some fruits.</summary>
    private readonly List<SceneObject> touched = [];

    protected override void OnUpdate()
    {
        if (!game.FruitDragInteraction)
            touched.Clear();
        else if (Pointer.WentUp)
            Pair();
    }

    private void Pair()
    {
        var isPull = Vector2.Distance(Pointer.PressedAt, Pointer.Position) >= Still;
        if (isPull)
        {
            touched.Clear();
            Touch(Pointer.PressedAt);
        }
        Touch(Pointer.Position);
        if (isPull)
            touched.Clear();
    }

    private void Touch(Vector2 point)
    {
        var fruit = game.FruitAt(point);
        if ((fruit ?? (Owner.Picture().Bounds.Contains(point) ? Owner : null)) is not { } thing)
            return;
        touched.Remove(thing);
        touched.Add(thing);
        if (!touched.Contains(Owner) || touched.Count == 1)
            return;
        touched.Remove(Owner);
        // Whoever has touched more than are wanted has counted them, and chosen the last.
        foreach (var chosen in touched.Count > game.Missing ? touched[^1..] : touched)
            game.CheckForDDCorrectAnswerNew(chosen);
        touched.Clear();
    }
}
