namespace Tembra.Games.Challenge.Game263;

/// <summary>A block that nobody asks for, though it has a gap of its own, in which it stays.</summary>
public sealed class OtherBlock : LoosePiece
{
    public required SceneObject Gap { get; init; }

    public override bool CanBeDragged => StaticGameValues.CanClickGameOptions && Owner.Position != Gap.Position;

    protected override bool Deliver()
    {
        if (Owner.Touches(Gap))
            originalPosition = Gap.Position;
        return false;
    }
}
