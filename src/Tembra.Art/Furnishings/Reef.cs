/*
 * Draws sea-bed furniture by overriding the hooks of Furniture: a speckled ledge, a branching
 * coral leg, a tray rimmed with shells and a board set with pearls. Shells and pearls are spaced
 * by walking along a rounded outline with Craft.Along, so they follow whatever size is asked for.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Ledges of sandstone on coral, shells and pearls.</summary>
internal sealed class Reef(string name) : Furniture(name, Basketry.Net(0x2E8FA8, 0xFFE3C4))
{
    private static readonly Ink Ledge = 0xF0C9A0;

    protected override Ink Trim => 0xFF9F93;

    protected override float LegWidth => 110;

    protected override void DrawTop(Sketch s, float width, float height)
    {
        s.Slab(width, height, Ledge, corner: 12);
        // Longer ledges get more specks, one for each full 50 of width on top of two: a width of
        // 240 gives 6.
        foreach (
            var (x, y, size) in Scatter.Over(
                2 + (int)(width / 50),
                14 - width / 2,
                height * 0.62f,
                width / 2 - 14,
                height - 5
            )
        )
            s.Flat(Oval(x, y, 5 * size, 3 * size), Ledge.Dark(0.3f));
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        // The path needs whole numbers. Its fractions multiply before they divide, which loses
        // less to rounding: a y of 95 gives 66 for seven tenths.
        var y = (int)height;
        s.Bold(
            Tube($"M-4 {y - 8}V0M-4 {y * 7 / 10}Q-34 {y * 6 / 10}-34 4M-4 {y / 2}Q30 {y / 2} 30 4", 17),
            Rose.Mix(Tangerine, 0.3f),
            5
        );
        s.Bold(Puffs(-22, height - 6, 9, 16, height - 7, 11, 32, height - 4, 7), Lilac, 3);
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        Ink shell = 0xFFC6BC;
        var edge = Craft.Centred(width - 22, height - 22, 18);
        // All the outlines go down before any fill, so no outline cuts across a neighbouring
        // shell. Both loops need the same edge and spacing, or fills and outlines drift apart.
        foreach (var (x, y, _) in Craft.Along(edge, 21))
            s.Edge(Disc(x, y, 11), shell.Dark(0.55f), 5);
        foreach (var (x, y, _) in Craft.Along(edge, 21))
        {
            s.Flat(Disc(x, y, 11), shell.Dark(0.12f));
            s.Flat(Disc(x - 1, y - 2, 9), shell);
        }
        // Painted last to hide the inner part of the shells, as its edge lies 3 inside their
        // centres.
        s.Recess(Craft.Centred(width - 28, height - 28, 14), 0xFFF6EF);
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Bold(Craft.Centred(width, height, 16), 0x5FB8CF, 4);
        s.Recess(Craft.Centred(width - 20, height - 20, 8), 0xFBFDFC);
        // The frame is 10 wide and this line runs 5 in from its edge, which centres the pearls on
        // it.
        foreach (var (x, y, _) in Craft.Along(Craft.Centred(width - 10, height - 10, 12), 26))
        {
            s.Flat(Disc(x, y, 4.8f), 0x2F7C93);
            s.Flat(Disc(x, y, 3.8f), 0xFFF4EA);
        }
    }
}
