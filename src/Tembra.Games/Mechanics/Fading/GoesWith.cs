namespace Tembra.Games.Mechanics;

/// <summary>
/// Shows an object only while another is there, which need not be its parent, and as faded as that one.
/// </summary>
internal sealed class GoesWith : Component
{
    public required SceneObject Leader { get; init; }

    protected override void OnLateUpdate() => Owner.Opacity = Leader.IsActive ? Leader.Opacity : 0;
}
