namespace Tembra.Engine.Scenes;

/// <summary>
/// What a press changes on the stage, so that a touch that was none leaves no trace. What the game has changed since
/// then stays as the game wants it.
/// </summary>
internal sealed class StageMemory
{
    /// <summary>All that a press may change, and that can be given back.</summary>
    private readonly Trait[] traits =
    [
        new Trait<SceneObject, bool>(thing => thing.Active, (thing, was) => thing.Active = was),
        new Trait<SceneObject, Vector2>(thing => thing.LocalPosition, (thing, was) => thing.LocalPosition = was),
        new Trait<SceneObject, Vector2>(thing => thing.Scale, (thing, was) => thing.Scale = was),
        new Trait<SceneObject, float>(thing => thing.Rotation, (thing, was) => thing.Rotation = was),
        new Trait<SceneObject, float>(thing => thing.Opacity, (thing, was) => thing.Opacity = was),
        new Trait<Component, bool>(part => part.Enabled, (part, was) => part.Enabled = was),
        new Trait<Animator, AnimationClip?>(part => part.Loop, (part, was) => part.Loop = was),
        new Trait<HitArea, bool>(area => area.TakesPointer, (area, was) => area.TakesPointer = was),
        new Trait<Sorted, SortingLayer>(part => part.SortingLayer, (part, was) => part.SortingLayer = was),
        new Trait<Sorted, int>(part => part.Order, (part, was) => part.Order = was),
        new Trait<Renderer, Color>(picture => picture.Color, (picture, was) => picture.Color = was),
        new Trait<SpriteRenderer, Sprite?>(picture => picture.Sprite, (picture, was) => picture.Sprite = was),
    ];

    private readonly SceneObject pressed;
    private readonly Vector2 place;
    private readonly Vector2 size;
    private readonly float turn;
    private bool isPickedUp;

    public StageMemory(SceneObject pressed, Action press)
    {
        (this.pressed, place, size, turn) = (pressed, pressed.LocalPosition, pressed.Scale, pressed.Rotation);
        foreach (var scene in GameLoop.Current.Graph.Scenes)
            scene.RootList.ForEach(Note);
        press();
        isPickedUp = pressed.IsInHand;
        foreach (var trait in traits)
            trait.KeepChanges(IsUndone);
    }

    /// <summary>
    /// Forgets what the game has changed since, and all if it has taken out of the hand what was picked up.
    /// </summary>
    public void ForgetOutdated()
    {
        var isTaken = isPickedUp && !pressed.IsInHand;
        isPickedUp &= !isTaken;
        foreach (var trait in traits)
            trait.ForgetOutdated(isTaken);
    }

    public void PutBack()
    {
        // Wherever the hand has carried it.
        if (isPickedUp)
            (pressed.LocalPosition, pressed.Scale, pressed.Rotation) = (place, size, turn);
        foreach (var trait in traits)
            trait.PutBack();
    }

    private void Note(SceneObject thing)
    {
        foreach (var trait in traits)
        {
            trait.Note(thing);
            foreach (var part in thing.Components)
                trait.Note(part);
        }
        foreach (var child in thing.Children)
            Note(child);
    }

    /// <summary>A button looks as if it were let go, but what it has done as it was pressed stays done.</summary>
    private bool IsUndone(object changed) =>
        isPickedUp
        || (
            pressed.IsActive
            && changed switch
            {
                SceneObject thing => thing.IsWithin(pressed),
                Renderer picture => picture.Owner.IsWithin(pressed),
                _ => false,
            }
        );

    private abstract class Trait
    {
        public abstract void Note(object bearer);

        /// <summary>Looks again, and forgets what is still the same or need not be undone.</summary>
        public abstract void KeepChanges(Predicate<object> isUndone);

        public abstract void ForgetOutdated(bool all);
        public abstract void PutBack();
    }

    private sealed class Trait<TBearer, T>(Func<TBearer, T> get, Action<TBearer, T> set) : Trait
        where TBearer : class
    {
        private List<(TBearer Bearer, T Was, T Made)> changes = [];

        public override void Note(object bearer)
        {
            if (bearer is TBearer known)
                changes.Add((known, get(known), default!));
        }

        public override void KeepChanges(Predicate<object> isUndone) =>
            changes = [
                .. from change in changes
                let made = get(change.Bearer)
                where !Same(made, change.Was) && isUndone(change.Bearer)
                select change with
                {
                    Made = made,
                },
            ];

        public override void ForgetOutdated(bool all) =>
            changes.RemoveAll(change => all || !Same(get(change.Bearer), change.Made));

        public override void PutBack()
        {
            foreach (var (bearer, was, _) in changes)
                if (!Same(get(bearer), was))
                    set(bearer, was);
        }

        private static bool Same(T one, T other) => EqualityComparer<T>.Default.Equals(one, other);
    }
}
