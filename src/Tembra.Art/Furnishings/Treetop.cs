/*
 * Draws tree-house furniture by overriding the hooks of Furniture: planks, forked branches, a bark
 * tray and a board slung between two rails. The leg has two forms, chosen by its height. In the
 * other parts the order of painting matters most, because later pieces cover the ends and edges of
 * earlier ones.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Planks on forked branches, bark, and boards that hang on ropes.</summary>
internal sealed class Treetop(string name) : Furniture(name, Basketry.Wicker(0xE9B464))
{
    protected override Ink Trim => Bark;

    protected override float LegWidth => 92;

    protected override void DrawTop(Sketch s, float width, float height)
    {
        s.Slab(width, height, Timber.Dark(0.12f));
        s.Grain(Box(-width / 2, Craft.Lit(height) + 3, width, height - Craft.Lit(height) - 3), Timber.Dark(0.35f));
        s.Flat(Disc(width / 2 - 15, height * 0.74f, 3.2f).Paired, Bark.Dark(0.4f));
    }

    /// <summary>A fork, or a piece of the trunk where there is no room for one.</summary>
    protected override void DrawLeg(Sketch s, float width, float height)
    {
        const float LowestFork = 60;
        // A height of exactly 60 still gets the fork; anything lower gets a plain block, 55 wide
        // for a leg width of 92.
        if (height < LowestFork)
        {
            s.Bold(Box(-width * 0.3f, 0, width * 0.6f, height, 6), Bark, 5);
            return;
        }
        var (x, y) = ((int)(width * 0.42f), (int)height);
        // One stem rises to half the height and splits there into two arms that end at y 0, at x
        // and -x.
        s.Bold(
            Tube($"M0 {y - 8}Q-5 {y * 2 / 3} 0 {y / 2}Q{x / 3} {y / 3} {x} 0M0 {y / 2}Q{-x / 3} {y / 3} {-x} 0", 17),
            Bark,
            5
        );
        s.Bold(Leaf(2, height * 0.62f, 34, 68), Leaves, 4);
        s.Bold(Leaf(-3, height * 0.7f, 26, -62), Leaves.Light(0.12f), 3);
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        s.Dish(width, height, Bark, Timber.Light(0.66f), 28);
        // Taking the smaller outline from the larger leaves a ring 12 wide, so the grain stays off
        // the face of the tray.
        var rim = Craft.Centred(width, height, 28) - Craft.Centred(width - 24, height - 24, 20);
        s.Grain(rim, Bark.Dark(0.4f));
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        var face = Craft.Centred(width - 10, height - 14, 4);
        s.Bold(face, Craft.Face, 0);
        // Both ropes follow the side edges of the face. They stop 8 short of the board's top and
        // bottom, where the rails, 13 high and painted later, cover their ends.
        s.Rope(Polygon(5 - width / 2, 8 - height / 2, 5 - width / 2, height / 2 - 8), 7, 0xF3DDAE);
        s.Rope(Polygon(width / 2 - 5, 8 - height / 2, width / 2 - 5, height / 2 - 8), 7, 0xF3DDAE);
        // The second rail starts 13 above the lower edge, so both lie flush with the board.
        foreach (var top in new[] { -height / 2, height / 2 - 13 })
        {
            s.Bold(Box(-width / 2, top, width, 13, 5), Timber, 3);
            s.Flat((Box(width / 2 - 9, top + 1, 3, 11) + Box(width / 2 - 14, top + 1, 3, 11)).Paired, Linen);
        }
    }
}
