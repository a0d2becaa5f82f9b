namespace Tembra.Games.Kit.Showing;

/// <summary>How the pictures that a question is about are shown.</summary>
public sealed record SubjectStyle
{
    public Bounds Area { get; init; } = Floor.Upper;

    /// <summary>What each picture is set on. Without one it gets a light board of its own shape.</summary>
    public Holder? On { get; init; }

    /// <summary>Shows the pictures straight on the scenery.</summary>
    public bool IsBare { get; init; }

    /// <summary>
    /// Draws what a picture is set on with the renderer of its parent, for a controller that fades the two apart.
    /// </summary>
    public bool HolderApart { get; init; }

    /// <summary>A board under them that carries them all, so that only its own posts reach the ground.</summary>
    public SceneObject? Beam { get; init; }

    /// <summary>Pegs them to a line along the top of the area, so that no posts cross what moves below.</summary>
    public bool OnLine { get; init; }

    public AnimationClip? Motion { get; init; }

    /// <summary>What sways hangs from something already.</summary>
    internal bool NeedsHolding => !IsBare && !OnLine && Motion != Motions.Sway && On is null or { IsFlat: true };

    internal bool StandsOnGround => IsBare && Area.Center.Y < Floor.Lower.Max.Y;

    internal Sprite PictureOf(Mounted look) => HolderApart ? look.Bare : look.Whole;
}
