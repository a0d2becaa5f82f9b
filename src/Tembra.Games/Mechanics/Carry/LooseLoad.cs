namespace Tembra.Games.Mechanics;

/// <summary>An option that can be let go anywhere on what takes it, and has its own place there.</summary>
public sealed class LooseLoad : InteractionManager
{
    /// <summary>It has a collider of its own.</summary>
    public required SceneObject Carrier { get; init; }

    public required SceneObject Place { get; init; }

    /// <summary>Its edge may reach the carrier from where it lay.</summary>
    protected override SceneObject? FindDropZone() =>
        Carrier.Require<HitArea>().Contains(Owner.Position) ? Place : base.FindDropZone();
}
