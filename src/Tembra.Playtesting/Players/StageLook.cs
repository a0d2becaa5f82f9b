namespace Tembra.Playtesting.Players;

/// <summary>How all that the child plays with looked at one moment, apart from its idle motions.</summary>
internal sealed class StageLook
{
    private readonly Dictionary<SceneObject, object> looks = (
        World.FindByName("Play")?.Tree(includeInactive: false) ?? []
    ).ToDictionary(thing => thing, LookOf);

    /// <summary>What looked otherwise then, and what has come or gone since.</summary>
    public IEnumerable<SceneObject> ChangesSince(StageLook then) =>
        looks
            .Keys.Union(then.looks.Keys)
            .Where(thing => !Equals(looks.GetValueOrDefault(thing), then.looks.GetValueOrDefault(thing)));

    private static object LookOf(SceneObject thing) =>
        (
            (Rounded(thing.LocalPosition), Rounded(thing.Scale), MathF.Round(thing.Rotation), Rounded(thing.Opacity)),
            thing.IsInHand,
            thing.Get<Animator>()?.CurrentState,
            thing.Get<SortingGroup>()?.SortingLayer,
            thing.Get<SpriteRenderer>() is { } picture
                ? (picture.Enabled, picture.Sprite, Rounded(picture.Alpha), picture.SortingLayer)
                : default
        );

    private static Vector2 Rounded(Vector2 vector) => new(Rounded(vector.X), Rounded(vector.Y));

    private static float Rounded(float value) => MathF.Round(value, 2);
}
