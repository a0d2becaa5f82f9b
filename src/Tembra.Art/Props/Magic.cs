using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What magicians work with. Each piece stands on its (x, y).</summary>
public static class Magic
{
    /// <summary>A cauldron 250 wide at full size, whose brew is 184 above the ground.</summary>
    public static void Cauldron(this Sketch s, float x, float y, float size, Ink brew)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(0, 0, 120);
        s.Bold(Tube("M66-34L82-6", 22).Paired, Steel.Dark(0.3f), 2);
        s.Bold(Oval(0, -106, 124, 92), Steel, 14);
        s.Bold(Oval(0, -184, 116, 30), Steel.Light(0.2f), 4);
        s.Flat(Oval(0, -185, 98, 19), brew);
        s.Flat(Disc(-50, -192, 11) + Disc(20, -196, 15) + Disc(58, -188, 8), brew.Light(0.5f));
        s.Flat(Star(0, -92, 34), Lemon);
    }

    /// <summary>A crystal ball about its (x, y), on a golden foot.</summary>
    public static void CrystalBall(this Sketch s, float x, float y, float radius)
    {
        using var _ = s.At(x, y, radius / 100);
        s.Shadow(0, 142, 74);
        s.Glow(0, 0, 136, Ink.White.Alpha(0.7f));
        s.Bold(Polygon(-48, 82, 48, 82, 68, 140, -68, 140).Rounded(5), Lemon.Dark(0.12f), 6);
        s.Fade(Disc(0, 0, 100), Ink.White, 0xE3E4FF);
        s.Edge(Disc(0, 0, 100), Lilac, 5);
        s.Line("M-76-34Q-64-66-32-78", Ink.White, 9);
    }
}
