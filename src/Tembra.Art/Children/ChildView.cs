namespace Tembra.Art.Children;

public enum ChildView
{
    /// <summary>Looking out at the player.</summary>
    Front,

    /// <summary>Turned to the right, towards the play.</summary>
    Side,
}
