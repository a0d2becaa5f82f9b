/*
 * Draws plank tables whose legs are piles of bales or crates, with trays and painted boards to
 * match. Furniture calls DrawLeg once for each support, and DrawLeg divides the height among equal
 * pieces and hands each to DrawBale or DrawCrate. The onCrates flag decides which of them it is,
 * and one colour of the baskets as well.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Planks on hay bales or fruit crates, and signs of barn wood.</summary>
internal sealed class Farmyard(string name, Ink boards, bool onCrates = false)
    : Furniture(name, Basketry.Bushel(0xE7B873, onCrates ? 0x7FB24D : 0xC9503F))
{
    private static readonly Ink Hay = 0xFFD562;

    protected override Ink Trim => boards;

    protected override float LegWidth => 168;

    protected override void DrawTop(Sketch s, float width, float height)
    {
        s.Slab(width, height, Timber.Dark(0.14f));
        // Starts 3 below the lit strip to keep clear of the 2.5 pixel line that Slab draws there.
        s.Grain(Box(-width / 2, Craft.Lit(height) + 3, width, height - Craft.Lit(height) - 3), Timber.Dark(0.4f));
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        const float Highest = 100;
        // Rounding up keeps each piece at 100 or less: a leg of 109 becomes two of 54.5. Every
        // second one is shifted by 5, and the shift ends with its turn of the loop, so shifts
        // don't add up.
        var stacked = MathF.Ceiling(height / Highest);
        for (var bale = 0; bale < stacked; bale++)
        {
            using var _ = s.At(bale % 2 * 5, bale * height / stacked);
            if (onCrates)
                DrawCrate(s, width, height / stacked);
            else
                DrawBale(s, width, height / stacked);
        }
    }

    private static void DrawBale(Sketch s, float width, float height)
    {
        // A low one is also short, so that it looks like a small bale and not like a squashed one.
        var half = Math.Min(width * 0.46f, height * 1.3f);
        // With a width of 168 and a height of 54.5 the height decides: 70.9 to each side instead
        // of 77.3.
        var bale = Box(-half, 0, 2 * half, height, 11);
        s.Bold(bale, Hay, 8);
        s.Grain(bale, Hay.Dark(0.3f));
        using var _ = s.Within(bale);
        s.Flat(Box(half * 0.48f, 0, 6, height).Paired, Cherry);
    }

    private static void DrawCrate(Sketch s, float width, float height)
    {
        var crate = Box(-width * 0.46f, 0, width * 0.92f, height, 4);
        s.Bold(crate, Timber, 8);
        using var _ = s.Within(crate);
        // Gaps are counted from the bottom, so the lowest slat is 19 high whatever the height. At
        // 54.5 they lie at 30.5 and 5.5; the one at -19.5 falls outside the crate and is cut off.
        for (var y = height - 24; y > -20; y -= 25)
            s.Flat(Box(-width / 2, y, width, 5), Bark.Dark(0.3f));
        s.Flat(Box(width * 0.46f - 15, 0, 15, height).Paired, Timber.Dark(0.2f));
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        s.Dish(width, height, Timber, Timber.Light(0.8f), 5);
        s.Corners(width, height, 9, nail => nail.Flat(Disc(0, 0, 3), Bark.Dark(0.3f)));
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Bold(Craft.Centred(width, height, 7), boards, 4);
        s.Edge(Craft.Centred(width - 9, height - 9, 4), Ink.White, 2.5f);
        s.Recess(Craft.Centred(width - 20, height - 20, 3), Craft.Face);
    }
}
