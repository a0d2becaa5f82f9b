namespace Tembra.Playtesting.Players;

/// <summary>How all that the child plays with looked at one moment. Idle motions count by their names alone.</summary>
internal sealed class StageLook
{
    private readonly Dictionary<SceneObject, object> looks = [];

    /// <summary>What was moving then for once, as in a gesture, and so will soon look otherwise.</summary>
    private readonly List<SceneObject> busy = [];

    public StageLook()
    {
        if (World.FindByName("Play") is { } play)
            Add(play);
    }

    /// <summary>What looked otherwise then, and what has come or gone since.</summary>
    public IEnumerable<SceneObject> ChangesSince(StageLook then) =>
        looks.Keys.Union(then.looks.Keys).Where(thing => HasChanged(thing, then));

    /// <summary>What cannot be touched may go by itself, as a spark does.</summary>
    public bool HasChanged(SceneObject thing, StageLook since) =>
        !Equals(looks.GetValueOrDefault(thing), since.looks.GetValueOrDefault(thing))
        && (looks.ContainsKey(thing) || thing.Get<HitArea>() is not null)
        && !busy.Concat(since.busy).Any(thing.IsWithin);

    private void Add(SceneObject thing)
    {
        var motion = thing.Get<Animator>() is { CurrentState: { } state } animator
            ? animator.States.State(state)
            : null;
        if (motion is { End: not ClipEnd.Loop })
            busy.Add(thing);
        if (Sees(thing))
            looks[thing] = LookOf(thing, motion);
        foreach (var child in thing.Children.Where(child => child.Active))
            Add(child);
    }

    private static bool Sees(SceneObject thing) =>
        thing.Get<SpriteRenderer>() is not { } picture || (picture is { Enabled: true, Alpha: > 0 });

    private static object LookOf(SceneObject thing, AnimationClip? motion) =>
        (
            (Rounded(thing.LocalPosition), Rounded(thing.Scale), MathF.Round(thing.Rotation), Rounded(thing.Opacity)),
            (thing.IsInHand, motion, thing.Get<SortingGroup>()?.SortingLayer),
            thing.Get<SpriteRenderer>() is { } picture
                ? (picture.Sprite, Rounded(picture.Alpha), picture.SortingLayer)
                : default
        );

    private static Vector2 Rounded(Vector2 vector) => new(Rounded(vector.X), Rounded(vector.Y));

    private static float Rounded(float value) => MathF.Round(value, 2);
}
