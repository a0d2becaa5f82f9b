namespace Tembra.Games.Sets.Holes;

/// <summary>The picture of a copy, which reports a tap on it.</summary>
public class PlacedCopy : Component
{
    public Action<SceneObject>? Tapped { get; set; }

    protected SceneObject Copy => Owner.Parent!;

    protected override void OnTap() => Tapped?.Invoke(Copy);
}
