namespace Tembra.Engine.Scenes;

/// <summary>
/// What a press changes on the stage, so that this can be undone. What has changed since for another reason stays.
/// </summary>
internal sealed class StageMemory
{
    private readonly SceneObject pressed;
    private readonly Vector2 place;
    private readonly Vector2 size;
    private readonly float turn;
    private readonly List<(SceneObject Thing, Placing Was, Placing Then)> things = [];
    private readonly List<(Component Part, Look Was, Look Then)> parts = [];
    private readonly List<(Component Part, Routine[] Were)> underWay;
    private bool isCarried;

    public StageMemory(SceneObject pressed)
    {
        (this.pressed, place, size, turn) = (pressed, pressed.LocalPosition, pressed.Scale, pressed.Rotation);
        underWay = [.. pressed.Components.Select(part => (part, part.Routines))];
        foreach (var scene in GameLoop.Current.Graph.Scenes)
            scene.RootList.ForEach(Note);
    }

    public void KeepChanges()
    {
        isCarried = pressed.IsInHand;
        var all = things.ConvertAll(e => (e.Thing, e.Was, Placing.Of(e.Thing)));
        things.Clear();
        things.AddRange(
            all.Where(e => e.Was != e.Item3 && (isCarried || (pressed.IsActive && e.Thing.IsWithin(pressed))))
        );
        var looks = parts.ConvertAll(e => (e.Part, e.Was, Look.Of(e.Part)));
        parts.Clear();
        parts.AddRange(
            looks.Where(e =>
                e.Was != e.Item3
                && (isCarried || (pressed.IsActive && e.Part is Renderer && e.Part.Owner.IsWithin(pressed)))
            )
        );
    }

    public void PutBack()
    {
        foreach (var (part, were) in underWay)
            part.StopRoutinesExcept(were);
        if (isCarried)
            (pressed.LocalPosition, pressed.Scale, pressed.Rotation) = (place, size, turn);
        foreach (var (thing, was, then) in things)
            was.GiveTo(thing, then);
        foreach (var (part, was, then) in parts)
            was.GiveTo(part, then);
    }

    private void Note(SceneObject thing)
    {
        things.Add((thing, Placing.Of(thing), default));
        foreach (var part in thing.Components)
            parts.Add((part, Look.Of(part), default));
        foreach (var child in thing.Children)
            Note(child);
    }

    private readonly record struct Placing(bool Active, Vector2 Position, Vector2 Scale, float Rotation, float Opacity)
    {
        public static Placing Of(SceneObject thing) =>
            new(thing.Active, thing.LocalPosition, thing.Scale, thing.Rotation, thing.Opacity);

        public void GiveTo(SceneObject thing, Placing then)
        {
            if (Active != then.Active)
                thing.Active = Active;
            if (Position != then.Position)
                thing.LocalPosition = Position;
            if (Scale != then.Scale)
                thing.Scale = Scale;
            if (Rotation != then.Rotation)
                thing.Rotation = Rotation;
            if (Opacity != then.Opacity)
                thing.Opacity = Opacity;
        }
    }

    private readonly record struct Look(
        bool Enabled,
        bool TakesPointer,
        SortingLayer Layer,
        int Order,
        Color Color,
        Sprite? Sprite
    )
    {
        public static Look Of(Component part) =>
            new(
                part.Enabled,
                part is HitArea { TakesPointer: true },
                (part as Sorted)?.SortingLayer ?? default,
                (part as Sorted)?.Order ?? 0,
                (part as Renderer)?.Color ?? default,
                (part as SpriteRenderer)?.Sprite
            );

        public void GiveTo(Component part, Look then)
        {
            if (Enabled != then.Enabled)
                part.Enabled = Enabled;
            if (part is HitArea area && TakesPointer != then.TakesPointer)
                area.TakesPointer = TakesPointer;
            if (part is Sorted sorted && (Layer, Order) != (then.Layer, then.Order))
                (sorted.SortingLayer, sorted.Order) = (Layer, Order);
            if (part is Renderer renderer && Color != then.Color)
                renderer.Color = Color;
            if (part is SpriteRenderer picture && Sprite != then.Sprite)
                picture.Sprite = Sprite;
        }
    }
}
