namespace Tembra.Games.Sets.ShellSorting;

/// <summary>A shell on the sand, or a place on a towel that shows one. Either can be carried to a towel.</summary>
public abstract class TowelShell : LoosePiece
{
    public const string LeftTowel = "Left Towel";
    public const string RightTowel = "Right Towel";

    /// <summary>By <see cref="TOWEL"/>.</summary>
    public static readonly string[] TowelNames = [LeftTowel, RightTowel, "Middle Towel"];

    /// <summary>The towel on which it takes the first places; on the others it takes the last.</summary>
    public TOWEL towel;
    public TYPE type;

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

    protected TowelController ManagerInstance => field ??= World.Find<TowelController>()!;

    /// <summary>Makes this place show a shell.</summary>
    public void Take(TowelShell shell)
    {
        (towel, type) = (shell.towel, shell.type);
        (Picture.Sprite, Picture.Color, Owner.Active) = (shell.Picture.Sprite, Color.White, true);
    }

    /// <summary>Between two towels, it belongs to the nearer one.</summary>
    protected override bool Deliver() =>
        TowelNames
            .Where(IsOver)
            .MinBy(name => Vector2.DistanceSquared(World.FindByName(name)!.Position, Owner.Position))
            is { } nearest
        && ManagerInstance.DropOn((TOWEL)Array.IndexOf(TowelNames, nearest), this);
}
