namespace Tembra.Games.Guided.Game117;

/// <summary>A shell on the sand, or a place on a towel that shows one. Either can be carried to a towel.</summary>
public sealed class GP_Game_117_DragDrop : LoosePiece
{
    public const string LeftTowel = "Left Towel";
    public const string RightTowel = "Right Towel";

    public required GP_Game_117_OverrideController ManagerInstance;

    /// <summary>The towel on which it takes the first places; on the other one it takes the last.</summary>
    public TOWEL towel;
    public TYPE type;

    public enum TOWEL
    {
        LEFT,
        RIGHT,
    }

    public enum TYPE
    {
        Object_A,
        Object_B,
    }

    public override bool CanBeDragged => ManagerInstance.canDrag;
    private bool isInLeftTowel => IsOver(LeftTowel);
    private bool isInRightTowel => IsOver(RightTowel);

    /// <summary>Makes this place show a shell.</summary>
    public void Take(GP_Game_117_DragDrop shell)
    {
        (towel, type) = (shell.towel, shell.type);
        (Picture.Sprite, Picture.Color, Owner.Active) = (shell.Picture.Sprite, Color.White, true);
    }

    protected override bool Deliver() =>
        isInLeftTowel
            ? ManagerInstance.DropInLeftTowel(this)
            : isInRightTowel && ManagerInstance.DropInRightTowel(this);
}
