namespace Tembra.Games.Sets.AdditionBoxes;

/// <summary>
/// The number that lies in one box of a sum. It can be carried to the other, and goes in a poof beside them.
/// </summary>
public sealed class NumberBox : LoosePiece
{
    public const int Empty = -1;

    /// <summary>The box itself, on which numbers are dropped.</summary>
    public required SceneObject dashedBoxObj;

    /// <summary>Covers the dashed box while it is filled.</summary>
    public required SceneObject whiteObj;

    /// <summary>The index of the option whose number lies here.</summary>
    public int previousNo = Empty;

    public bool IsFilled => previousNo != Empty;

    public override bool CanBeDragged => IsFilled && StaticGameValues.CanClickGameOptions;

    public void Fill(int option, Sprite number)
    {
        (previousNo, Picture.Sprite, Picture.Alpha) = (option, number, 1);
        (Owner.Position, Owner.Active, whiteObj.Active) = (dashedBoxObj.Position, true, true);
    }

    public void Clear() => (previousNo, IsInHand, Owner.Active, whiteObj.Active) = (Empty, false, false, false);

    /// <summary>Empties the box at once, while its number flies back to the option that it came from.</summary>
    public void ReturnTo(SceneObject option, Action arrived)
    {
        (previousNo, whiteObj.Active) = (Empty, false);
        TransformAnimation.Fly(
            Owner,
            option.Position,
            withScaling: false,
            _ =>
            {
                Clear();
                arrived();
            }
        );
    }

    protected override bool Deliver() => !World.Find<AdditionBoxesController>()!.Move(this);
}
