namespace Tembra.Games.Challenge.Game093;

/// <summary>
/// An animal that may also go to the real land or water around the pictures of them. One of the land is where its feet are.
/// </summary>
public sealed class Game_093_InteractionManager : InteractionManager
{
    /// <summary>As far above the deck, it has been put back there.</summary>
    private const float Hop = 0.5f;

    /// <summary>The shore rises on both sides.</summary>
    private static readonly Bounds[] Land =
    [
        new(new(-8, -5), new(8, -1.1f)),
        new(new(-8, -1.1f), new(-5.4f, -0.4f)),
        new(new(5.5f, -1.1f), new(8, -0.2f)),
    ];

    private static readonly Bounds Sea = new(new(-5.4f, -0.9f), new(5.5f, 0.6f));

    /// <summary>From its middle; null for one that swims.</summary>
    public required Vector2? Feet { get; init; }

    public required SceneObject Wagon { get; init; }

    /// <summary>Its wagon stands still.</summary>
    protected override bool IsDraggable => base.IsDraggable && Wagon.Get<TransformAnimation>() is null;

    /// <summary>It may stand on the grass right behind the wagon.</summary>
    protected override bool LiesAnywhere => Feet is not null;

    private bool IsAtHomeOutdoors =>
        Feet is { } feet ? IsOnGrass(Owner.Position + feet) : Sea.Contains(Pointer.Position);

    protected override SceneObject? FindDropZone()
    {
        var zone = base.FindDropZone();
        var isOnPicture = Option!.IndexOfTarget(zone) >= 0 && zone!.Get<HitArea>()!.Contains(Pointer.Position);
        return !Pointer.IsTap && IsAtHomeOutdoors && !isOnPicture ? Option.targetObjData[0].targetObject : zone;
    }

    private bool IsOnGrass(Vector2 feet)
    {
        var wagon = Wagon.Picture().Bounds;
        wagon = wagon with { Max = new(wagon.Max.X, Wagon.Position.Y + Hop) };
        return !wagon.Contains(feet) && Array.Exists(Land, area => area.Contains(feet));
    }
}
