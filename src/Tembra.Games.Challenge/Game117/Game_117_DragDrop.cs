namespace Tembra.Games.Challenge.Game117;

/// <summary>A shell on the sand, or a slot on a towel that shows one. Either can be carried to a towel.</summary>
public sealed class Game_117_DragDrop : LoosePiece
{
    /// <summary>By <see cref="TOWEL"/>.</summary>
    public static readonly IReadOnlyList<string> TowelNames = ["Left Towel", "Right Towel", "Middle Towel"];

    /// <summary>The towel on which it takes the first slots; on the others it takes the last.</summary>
    public TOWEL towel;

    public TYPE type;

    private Game_117_OverrideController ManagerInstance = null!;

    public enum TOWEL
    {
        LEFT,
        RIGHT,
        MIDDLE,
    }

    public enum TYPE
    {
        Object_A,
        Object_B,
        Object_C,
    }

    public override bool CanBeDragged => ManagerInstance.canDrag;

    private Sprite? objectSprite => Picture.Sprite;

    private bool isInLeftTowel => IsOver(TowelNames[(int)TOWEL.LEFT]);

    private bool isInRightTowel => IsOver(TowelNames[(int)TOWEL.RIGHT]);

    private bool isInMiddleTowel => IsOver(TowelNames[(int)TOWEL.MIDDLE]);

    /// <summary>Makes this slot show a shell.</summary>
    public void Take(Game_117_DragDrop shell)
    {
        (towel, type) = (shell.towel, shell.type);
        (Picture.Sprite, Picture.Color, Owner.Active) = (shell.objectSprite, Color.White, true);
    }

    protected override void OnCreate() => ManagerInstance = World.Find<Game_117_OverrideController>()!;

    /// <summary>A prompt that is cut short never reaches the signal that would restart the idle clock.</summary>
    protected override void OnPickUp()
    {
        if (ManagerInstance.CheckBoardRevealed)
            return;
        ManagerInstance.timeLineControllerInstance.Pause();
        ManagerInstance.canStartWaitForAnswer = true;
    }

    protected override bool Deliver() =>
        isInLeftTowel ? ManagerInstance.DropInLeftTowel(this)
        : isInRightTowel ? ManagerInstance.DropInRightTowel(this)
        : isInMiddleTowel && ManagerInstance.DropInMiddleTowel(this);
}
