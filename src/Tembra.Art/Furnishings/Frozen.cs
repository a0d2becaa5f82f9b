/*
 * Draws furniture of ice blocks, with snow along the upper edge of tops and boards and at the feet
 * of the legs. Furniture calls the overrides for each piece. Where snow hangs down, the same Cover
 * is painted twice, first darker and 2 lower, which leaves a thin shade under each lobe; both must
 * have the same size to match.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Blocks of ice under a cover of snow.</summary>
internal sealed class Frozen(string name) : Furniture(name, Basketry.Ice())
{
    private static readonly Ink Ice = 0x9FDCF5;

    protected override Ink Trim => 0x5BB4E0;

    protected override float LegWidth => 118;

    protected override void DrawTop(Sketch s, float width, float height)
    {
        var slab = Box(-width / 2, 0, width, height, 7);
        s.Bold(slab, Ice, 4);
        using var _ = s.Within(slab);
        s.Flat(Box(-width / 2, 0, width, Craft.Lit(height)), Ink.White);
        // The longest lobe takes 0.8 of the height, so ice still shows below it: at 27 the shade
        // ends at 23.6 at the latest.
        s.Flat(Craft.Cover(width, height * 0.8f).Moved(0, 2), Ice.Dark(0.12f));
        s.Flat(Craft.Cover(width, height * 0.8f), Ink.White);
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        var block = Box(-width * 0.42f, 0, width * 0.84f, height, 7);
        s.Bold(block, Ice.Light(0.2f), 8);
        using (s.Within(block))
        {
            s.Flat(
                Polygon(-width * 0.3f, height, -width * 0.05f, 0, width * 0.12f, 0, -width * 0.13f, height),
                Ink.White.Alpha(0.5f)
            );
            s.Flat(
                Polygon(width * 0.02f, height, width * 0.27f, 0, width * 0.32f, 0, width * 0.07f, height),
                Ink.White.Alpha(0.5f)
            );
        }
        // Lies outside the block's clip so that it can spread past its sides. DrawLegs puts the
        // foot 5 above the ground, and the cut at 3 below the foot keeps the puffs from sinking
        // under it.
        s.Flat(
            Puffs(-width * 0.4f, height, 7, -width * 0.28f, height + 1, 9, width * 0.38f, height, 9)
                & Box(-width, 0, 2 * width, height + 3),
            Ink.White
        );
    }

    protected override void DrawTray(Sketch s, float width, float height) => s.Dish(width, height, Ice, 0xF4FBFF, 18);

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        var edge = Craft.Centred(width, height, 14);
        s.Bold(edge, Ice, 4);
        s.Recess(Craft.Centred(width - 20, height - 20, 6), 0xFAFDFF);
        using var _ = s.Within(edge);
        // Painted after the face, whose edge is 10 down, so lobes of up to 15 may hang over it by
        // 5.
        var snow = Craft.Cover(width, 15).Moved(0, -height / 2);
        s.Flat(snow.Moved(0, 2), Ice.Dark(0.12f));
        s.Flat(snow, Ink.White);
    }
}
