using Tembra.Art.Sketching;

namespace Tembra.Art.Props;

/// <summary>A large clock with an empty display, into which the child writes three digits.</summary>
public static class DigitalClock
{
    /// <summary>Where the digits go, in units from its middle.</summary>
    public static readonly float[] BoxOffsets = [-1.85f, 0.25f, 1.85f];

    public static readonly Sprite Casing = Drawn.Sprite(
        "large digital clock",
        s =>
        {
            s.Bold(Forms.Box(-238, -92, 476, 184, 30), new Ink(Palette.Teal), 8);
            s.Flat(Forms.Box(-222, -76, 444, 148, 18), 0xEFFFF6);
            s.Flat(Forms.Disc(-64, -22, 9) + Forms.Disc(-64, 22, 9), Ink.Dusk);
        }
    );
}
