/*
 * Draws furniture as a closed block that stands on the ground. Furniture calls the overrides with
 * the size left inside its margin; DrawTable takes the place of the base's legs with a body, the
 * pattern of DrawFront and the worktop over both. Whether awning is null decides the look
 * throughout: doors with knobs and a chequered board, or upright seams under striped flaps and a
 * timber board. DrawLeg is thus reached only by shelves that stand.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>A closed counter with a worktop: cupboards in a kitchen, or a stall's boards under its awning.</summary>
internal sealed class Cupboards(string name, Ink front, Ink top, Ink tray, Basketry basketry, Ink? awning = null)
    : Furniture(name, basketry)
{
    private const float LowestDoor = 44;

    protected override Ink Trim => front.Dark(0.1f);

    protected override void DrawTable(Sketch s, float width, float height)
    {
        // Below 50 the worktop takes the whole height and no front is drawn. Otherwise it is at
        // least 20 thick, which DrawValance relies on; a height of 144 gives 40.3, held to 28.
        var thickness = height < 50 ? height : Math.Clamp(height * 0.28f, 20, 28);
        if (thickness < height)
        {
            s.Flat(Oval(0, height - 5, width / 2, 5), Ink.Dusk.Alpha(0.2f));
            var body = Box(8 - width / 2, 0, width - 16, height - 5, 5);
            s.Bold(body, front, 6);
            using (s.Within(body))
                DrawFront(s, width - 16, thickness, height - 12);
        }
        // Comes last, because it must cover the upper end of the body and of the flaps, which
        // start 20 above its lower edge.
        DrawTop(s, width, thickness);
    }

    protected override void DrawTop(Sketch s, float width, float height) =>
        s.Slab(width, height, top, top.Light(0.55f));

    protected override void DrawLeg(Sketch s, float width, float height) =>
        s.Bold(Box(-11, 0, 22, height, 4), front.Dark(0.1f), 4);

    protected override void DrawTray(Sketch s, float width, float height)
    {
        s.Dish(width, height, tray, Craft.Face.Mix(tray, 0.06f), awning is null ? 24 : 5);
        s.Corners(width, height, 9, nail => nail.Flat(Disc(0, 0, 2.8f), tray.Dark(0.5f)));
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        var edge = Craft.Centred(width, height, 10);
        s.Bold(edge, awning is null ? front : Timber.Dark(0.2f), 4);
        if (awning is null)
            using (s.Within(edge))
                s.Flat(Craft.Checks(width, height, 10), Linen);
        s.Edge(Craft.Centred(width - 20, height - 20, 4), front.Dark(0.4f), 3);
        s.Recess(Craft.Centred(width - 20, height - 20, 4), Craft.Face);
        if (awning is null)
            return;
        s.Fine(Box(-34, height / 2 - 9, 24, 6, 3), Ink.White);
        s.Fine(Box(-2, height / 2 - 9, 18, 6, 3), Rose.Light(0.3f));
    }

    private void DrawFront(Sketch s, float width, float top, float bottom)
    {
        s.Flat(Box(-width / 2, top, width, 7), Ink.Dusk.Alpha(0.16f));
        // Doors need room: a height of 70 leaves 58 - 20 = 38 below the worktop, so that front
        // stays plain.
        if (awning is null && bottom - top < LowestDoor)
            return;
        var panels = Math.Max(2, MathF.Round(width / 130));
        var step = width / panels;
        for (var panel = 0; panel < panels; panel++)
        {
            var left = panel * step - width / 2;
            if (awning is not null)
            {
                s.Flat(Box(left - 1.5f, top, 3, bottom), front.Dark(0.3f));
                continue;
            }
            s.Flat(Box(left + 9, top + 9, step - 18, bottom - top - 12, 7), front.Dark(0.2f));
            s.Flat(Box(left + 9, top + 9, step - 20, bottom - top - 15, 7), front.Light(0.22f));
            // Knobs sit 24 from the right on even doors and 24 from the left on odd ones, so
            // neighbours open as a pair; with three doors the last has no partner.
            s.Flat(Disc(left + (panel % 2 == 0 ? step - 24 : 24), top + (bottom - top) * 0.4f, 4.5f), Linen);
        }
        if (awning is { } stripe)
            DrawValance(s, width, top, Math.Min(34, (bottom - top) * 0.6f), stripe);
    }

    private static void DrawValance(Sketch s, float width, float top, float depth, Ink stripe)
    {
        // Rounding makes whole flaps fill the width: 578 gives 14 of about 41.3 each.
        var count = MathF.Round(width / 42);
        var step = width / count;
        for (var flap = 0; flap < count; flap++)
            s.Bold(
                Box(flap * step - width / 2, top - 20, step, depth + 20, step * 0.42f),
                flap % 2 == 0 ? stripe : Ink.White,
                3
            );
    }
}
