namespace Tembra.Games.Challenge.Game434;

/// <summary>What the child has chosen for her own plate. She may touch it, or carry it off.</summary>
public sealed class ChosenFood : PlacedThing
{
    public required Action<SceneObject> Touched { get; init; }

    protected override void OnTap() => Touched(Owner);
}
