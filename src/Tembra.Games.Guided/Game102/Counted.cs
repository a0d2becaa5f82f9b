namespace Tembra.Games.Guided.Game102;

/// <summary>A present hops as the child points at it, so she sees which she has counted.</summary>
internal sealed class Counted : Component
{
    protected override void OnUpdate()
    {
        if (Pointer.WentDown && Pointer.Target is null && Owner.Picture().Bounds.Contains(Pointer.Position))
            Owner.Play(Motions.Hop);
    }
}
