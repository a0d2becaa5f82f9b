/*
 * Draws picnic furniture by overriding the hooks of Furniture: tops and legs get a solid shape
 * first and wood grain over it. The tray is the involved part, since its checked cloth is built
 * from two sets of half-transparent stripes, clipped to the cloth and then covered in the middle
 * by the face. The board is left wholly to a frame of rods.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Half a log on stumps, a picnic cloth, and sticks tied into a frame.</summary>
internal sealed class Logs(string name, Ink bark, Ink cloth, Ink grass, Basketry basketry) : Furniture(name, basketry)
{
    /// <summary>The width of a stripe of the cloth.</summary>
    private const float Check = 14;

    protected override Ink Trim => bark.Light(0.25f);

    protected override float LegWidth => 76;

    protected override void DrawTop(Sketch s, float width, float height)
    {
        var log = Box(-width / 2, 0, width, height, height * 0.46f);
        s.Bold(log, bark, height * 0.16f);
        s.Grain(log, bark.Dark(0.35f));
        // Inset by 5 at both ends, with a corner radius of half its own height, which makes the
        // ends of the cut fully round.
        var cut = Box(5 - width / 2, 1, width - 10, Craft.Lit(height), Craft.Lit(height) / 2);
        s.Flat(cut, Timber.Light(0.45f));
        s.Grain(cut, Timber.Light(0.12f));
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        var stump = Polygon(-width * 0.4f, 0, width * 0.4f, 0, width * 0.47f, height, -width * 0.47f, height)
            .Rounded(2);
        s.Bold(stump, bark.Dark(0.1f), 6);
        s.Grain(stump, bark.Dark(0.42f), upright: true);
        s.Tuft(-width * 0.4f, height + 3, 0.8f, grass);
        s.Tuft(width * 0.44f, height + 3, 0.65f, grass);
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        var edge = Craft.Centred(width, height, 12);
        s.Bold(edge, cloth.Light(0.75f), 0);
        // The stripes run the full width and height, so without this clip they would stick out
        // past the round corners. It ends before the face is painted.
        using (s.Within(edge))
        {
            // Stripes start in the middle and go outwards every 28, mirrored to the other side: a
            // width of 100 gives 0 and 28 and stops at 56. Rows are painted separately from
            // columns, so the colour deepens where they cross.
            for (var x = 0f; x < width / 2; x += 2 * Check)
                s.Flat(Box(x - Check / 2, -height / 2, Check, height).Paired, cloth.Alpha(0.5f));
            for (var y = 0f; y < height / 2; y += 2 * Check)
                s.Flat(
                    Box(-width / 2, y - Check / 2, width, Check) + Box(-width / 2, -y - Check / 2, width, Check),
                    cloth.Alpha(0.5f)
                );
        }
        // Larger than the face by 2 on each side, which leaves a thin dark line around it.
        s.Flat(Craft.Centred(width - 28, height - 28, 8), cloth.Dark(0.1f));
        s.Flat(Craft.Centred(width - 32, height - 32, 6), Craft.Face);
    }

    protected override void DrawBoard(Sketch s, float width, float height) =>
        s.Rods(width, height, bark.Light(0.15f), 0xF6E3BC);
}
