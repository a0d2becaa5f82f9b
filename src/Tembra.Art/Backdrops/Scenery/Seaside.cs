/*
 * Draws seaside objects by layering shapes on a Sketch inside an At scope that carries place, size
 * and sometimes a turn. An outline is often kept in a variable and cut with larger shapes, so that
 * stripes and patches end exactly at its edge. The lifebuoy and the bubble are centred on their
 * point, while the others rise from it.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>What is found by the sea. Each piece stands on its (x, y).</summary>
public static class Seaside
{
    public static void Lighthouse(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        var tower = Polygon(-46, 0, -28, -200, 28, -200, 46, 0);
        s.Solid(tower, Ink.White, 14);
        // The boxes are wider than the tower and are cut by it, so the bands narrow with the
        // walls.
        s.Solid(tower & (Box(-50, -84, 100, 40) + Box(-50, -164, 100, 40)), Cherry, 5);
        s.Glow(0, -222, 80, Lemon.Alpha(0.7f));
        s.Flat(Box(-21, -240, 42, 40), 0xFFEE9E);
        s.Line("M-21-240V-204M0-240V-204M21-240V-204", Steel, 3);
        s.Flat(Box(-38, -208, 76, 11, 5), Steel);
        s.Solid(Polygon(-30, -240, 0, -268, 30, -240).Rounded(3), Cherry);
        s.Flat(Arch(0, 0, 24, 36), Steel);
    }

    public static void Sailboat(this Sketch s, float x, float y, float size, Ink hull)
    {
        using var _ = s.At(x, y, size);
        s.Line("M0-20V-134", Bark, 4);
        s.Solid(Curve("M6-128Q56-84 58-32H6Z"), Ink.White, 5);
        s.Solid(Curve("M-6-112Q-22-66-50-32H-6Z"), Lemon, 4);
        s.Solid(Curve("M-62-24H66Q56 2 36 2H-38Q-56 0-62-24Z"), hull);
        // Comes last so that the strip of wash covers the lowest part of the hull, which reaches y
        // = 2.
        s.Flat(Box(-60, 0, 124, 5, 2), Ink.White.Alpha(0.7f));
    }

    public static void Parasol(this Sketch s, float x, float y, float size, Ink ink)
    {
        // Drawn before the tilted scope opens, so that the shadow stays level. It must therefore
        // apply size itself: at size 2 it lies 28 to the left with a reach of 180.
        s.Shadow(x - 14 * size, y, 90 * size);
        using var _ = s.At(x, y, size, -9);
        s.Line("M0 0V-214", Linen.Dark(0.15f), 7);
        var shade = Curve(
            "M-112-140C-104-226 104-226 112-140Q90-154 67-138Q45-154 22-138Q0-154-22-138Q-45-154-67-138Q-90-154-112-140Z"
        );
        s.Solid(shade, ink);
        // The ovals are widest at 67 and 22, where the scallops of the hem meet, so the white
        // stripes run into those points.
        s.Flat(shade & (Oval(0, -134, 67, 72) - Oval(0, -134, 22, 72)), Ink.White);
    }

    public static void Sandcastle(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        var tower = Curve("M-19 0L-16-56H-20V-72H-11V-64H-5V-72H5V-64H11V-72H20V-56H16L19 0Z");
        Ink wet = 0xF5C26E;
        s.Shadow(4, 0, 76);
        s.Line("M0-96V-128", Bark, 3);
        s.Flat(Polygon(1, -128, 26, -120, 1, -112), Cherry);
        // The same outline at 1.4 makes the keep about 101 high, which hides the foot of the
        // flagpole at -96.
        s.Put(keep => keep.Solid(tower, wet.Light(0.12f), 4), 0, 0, 1.4f);
        s.Solid(tower.Moved(42, 0).Paired, wet, 4);
        s.Flat(Arch(0, 0, 20, 30) + Arch(0, -54, 9, 14), wet.Dark(0.35f));
    }

    public static void Lifebuoy(this Sketch s, float x, float y, float size = 1)
    {
        // The turn of 45 degrees sets the upright cross of bands below on the diagonal.
        using var _ = s.At(x, y, size, 45);
        var ring = Disc(0, 0, 36) - Disc(0, 0, 18);
        s.Solid(ring, Ink.White, 3);
        s.Flat(ring & (Box(-10, -40, 20, 80) + Box(-40, -10, 80, 20)), Cherry);
    }

    public static void Bubble(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Flat(Disc(0, 0, 12), Ink.White.Alpha(0.18f));
        s.Edge(Disc(0, 0, 12), Ink.White.Alpha(0.6f), 2);
        s.Flat(Disc(-4, -4, 3), Ink.White.Alpha(0.8f));
    }

    /// <summary>A mooring rope, neatly coiled on the quay.</summary>
    public static void RopeCoil(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        Ink rope = 0xE0B070;
        s.Shadow(4, 0, 62);
        // Runs from the bottom turn to the top one, each 12 higher and a little narrower, so every
        // turn overlaps the one beneath.
        foreach (var (level, reach) in new[] { (-8, 54), (-20, 50), (-32, 45) })
            s.Solid(Oval(0, level, reach, 17), rope, 6);
        s.Solid(Oval(0, -34, 26, 8), rope.Dark(0.45f), 3);
    }
}
