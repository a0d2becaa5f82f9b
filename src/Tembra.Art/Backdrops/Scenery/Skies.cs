/*
 * Paints skies and the things in them, from the back layer forwards. The whole-sky methods fill
 * the stage and so have to come before other scenery; the day and night versions build on the same
 * base and add clouds, or glows and stars. Single objects open an At scope and are drawn round its
 * origin, so their point is a centre and not a foot. The rainbow, stars, clouds on the horizon and
 * beams use stage coordinates directly.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>The sky and what is in it.</summary>
public static class Skies
{
    public static void Sky(this Sketch s, params Ink[] inks)
    {
        // The last ink fills the stage first, so that below 480, where the fade ends, the same
        // colour carries on without a seam. At least one ink is required, since indexing an empty
        // array throws.
        s.Flat(Page, inks[^1]);
        s.Fade(Box(0, 0, 1280, 480), inks);
    }

    public static void DaySky(this Sketch s, bool clouds = true)
    {
        s.Sky(0x62C3FA, 0xA9E3FF, 0xE9FAFF);
        if (clouds)
            s.CloudBank(400, Ink.White.Alpha(0.55f));
    }

    public static void NightSky(this Sketch s, params Ink[] inks)
    {
        s.Sky(inks);
        s.Glow(420, 200, 420, Lilac.Alpha(0.22f));
        s.Glow(900, 300, 380, Mint.Alpha(0.13f));
        // The stars come after the glows so as not to be tinted by them, and stop at 470, just
        // above the usual horizon of 480.
        s.Stars(110, 470);
    }

    public static void Stars(this Sketch s, int count, float downTo)
    {
        // Radius grows with the square of size and opacity in step with it, so small stars are
        // also faint: size 1 gives 1.8 and 0.65, size 0.5 gives 0.45 and 0.325.
        foreach (var (x, y, size) in Scatter.Over(count, 0, 0, 1280, downTo))
            s.Flat(Disc(x, y, 1.8f * size * size), Linen.Alpha(0.65f * size));
    }

    /// <summary>Far clouds heaped along the horizon.</summary>
    public static void CloudBank(this Sketch s, float level, Ink ink)
    {
        // Box and discs are joined into one form and painted once; painted singly, a translucent
        // ink would darken wherever they overlap. The 17 discs, 80 apart, reach from 0 to 1280,
        // and the two sines vary height by 22 and radius from 36 to 68.
        var bank = Box(0, level, 1280, 120);
        for (var i = 0; i < 17; i++)
            bank += Disc(i * 80, level + 22 * MathF.Sin(i * 0.8f + 4), 52 + 16 * MathF.Sin(i * 2.3f));
        s.Flat(bank, ink);
    }

    public static void Sun(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Glow(0, 0, 170, Linen.Alpha(0.8f));
        s.Flat(Star(0, 0, 68, 12, 0.76f).Rounded(3), 0xFFEE9E);
        s.Fade(Disc(0, 0, 45), 0xFFE566, 0xFFC43D);
    }

    public static void Crescent(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Glow(0, 0, 150, Linen.Alpha(0.28f));
        // The disc cut away is shifted up and to the right, which leaves a sickle on the lower
        // left, about 36 at its thickest.
        s.Solid((Disc(0, 0, 50) - Disc(26, -16, 44)).Rounded(2), 0xFFF0B0, 5);
    }

    public static void Cloud(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        var cloud = Box(-100, -22, 200, 44, 22) + Puffs(-46, -20, 32, 4, -34, 44, 52, -14, 30);
        s.Flat(cloud, 0xE3F3FF);
        // The white copy is shifted up and left but kept within the cloud, so the pale blue shows
        // only as shade along the lower right.
        using (s.Within(cloud))
            s.Flat(cloud.Moved(-5, -10), Ink.White);
    }

    public static void Twinkle(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Glow(0, 0, 24, Linen.Alpha(0.4f));
        s.Flat(Curve("M0-14Q2-2 14 0Q2 2 0 14Q-2 2-14 0Q-2-2 0-14Z"), 0xFFF3B8);
    }

    public static void Rainbow(this Sketch s, float x, float y, float radius)
    {
        Ink[] bands = [Cherry, Tangerine, Lemon, Grass, Cobalt, Lilac];
        // The radius shrinks by 16, the width of a band, so the bands meet without overlapping.
        // The innermost is radius - 80, so radius must be more than 80. Whole circles are drawn,
        // and later scenery has to cover the lower part.
        for (var i = 0; i < bands.Length; i++)
            s.Edge(Disc(x, y, radius - 16 * i), bands[i].Light(0.5f).Alpha(0.75f), 16);
    }

    /// <summary>Shafts of light that slant down from the top of the stage.</summary>
    public static void Beams(this Sketch s, Ink ink)
    {
        // Each beam widens from width at the top to 20 + 2 * width at y = 580, so one of 70 ends
        // 160 wide while fading to nothing.
        foreach (var (x, width) in new[] { (300, 70), (450, 34), (610, 96), (820, 46) })
            s.Fade(Polygon(x, 0, x + width, 0, x + 110 + 2 * width, 580, x + 90, 580), ink, ink.Alpha(0));
    }

    public static void Earth(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        var globe = Disc(0, 0, 60);
        s.Glow(0, 0, 110, Water.Alpha(0.5f));
        s.Flat(globe, Cobalt);
        s.Flat(globe & Curve("M-60-34Q-20-60-6-34Q-22-22-14-6Q8 0 0 22Q-8 48-22 40Q-26 12-44 0Q-62-8-60-34Z"), Grass);
        s.Flat(globe & Curve("M22-50Q60-46 62-4Q54 26 40 22Q38-4 22-10Q10-28 22-50Z"), Grass);
        // What is left of the globe outside a copy shifted up and left is a thin shadow on its
        // lower right.
        s.Flat(globe - Disc(-12, -12, 60), Ink.Dusk.Alpha(0.22f));
    }

    public static void RingedPlanet(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size, -18);
        var ring = Oval(0, 0, 76, 17).Traced(9);
        s.Flat(ring, ink.Light(0.55f));
        s.Solid(Disc(0, 0, 42), ink);
        s.Flat(Disc(0, 0, 42) & Tube("M-44-20Q0-8 44-20", 8), ink.Light());
        // Repaints only the near half of the ring over the planet, so that it seems to pass behind
        // and in front. The colour must match the full ring drawn first, or the join would show.
        s.Flat(ring & Box(-90, 0, 180, 40), ink.Light(0.55f));
    }

    public static void Balloon(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        var bag = Curve("M0-50C56-50 56 8 13 40H-13C-56 8-56-50 0-50Z");
        s.Line("M-11 40L-8 56M11 40L8 56", Bark, 2);
        s.Solid(bag, Cherry);
        s.Flat(bag & (Oval(0, -4, 27, 50) - Oval(0, -4, 10, 50)), Linen);
        // Follows the ropes and covers their ends, which reach 2 into the basket.
        s.Solid(Box(-11, 54, 22, 16, 4), Timber);
    }

    public static void Gull(this Sketch s, float x, float y, float size = 1)
    {
        using var _ = s.At(x, y, size);
        s.Flat(Curve("M-28-4Q-12-18 0-2Q12-20 30-8Q12-10 0 6Q-12-8-28-4Z").Rounded(1), Ink.White);
    }
}
