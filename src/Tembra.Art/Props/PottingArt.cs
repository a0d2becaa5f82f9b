/*
 * Makes words for the nature topic, and some loose sprites, from a few shared drawing routines.
 * Item joins a drawing to its English and Spanish names, and Square gives it the size that things
 * have. DrawPot and DrawPlant take the stage as arguments, so the empty and the filled pot, or the
 * sprout and the grown flower, come from the same shapes and stay alike when these change.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What seeds are planted in and come in, and the two flowers that grow from them.</summary>
public static class PottingArt
{
    private static readonly Ink Earth = 0x6B4226;

    public static readonly Thing Pot = Item("flowerpot", "la maceta", s => DrawPot(s, 0x9C4A26));

    public static readonly Thing Soil = Item(
        "some soil",
        "la tierra",
        s =>
        {
            s.Bold(Puffs(-26, 14, 26, 0, -6, 32, 28, 14, 25, 0, 20, 22), Earth, 6);
            s.Flat(Disc(-14, -6, 4) + Disc(16, 12, 4) + Disc(-28, 18, 3), Paints.Timber);
        }
    );

    public static readonly Thing Cosmos = Item("pink flower", "la flor rosa", s => DrawPlant(s, isCosmos: true, 30));

    public static readonly Thing Nasturtium = Item(
        "orange flower",
        "la flor anaranjada",
        s => DrawPlant(s, isCosmos: false, 30)
    );

    /// <summary>
    /// An expression-bodied property, so each read runs Square again, unlike the static fields,
    /// which are set once.
    /// </summary>
    public static Sprite FilledPot => Square("filled flowerpot", s => DrawPot(s, Earth, isHeaped: true));

    public static Sprite Sack =>
        Drawn.Sprite(
            "sack of soil",
            s =>
            {
                s.Shadow(0, 70, 80);
                // The soil comes first, so that the sack and its rolled edge hide the lower part
                // and only a heap shows on top.
                s.Bold(Puffs(-30, -50, 24, 0, -60, 28, 30, -50, 24), Earth, 4);
                s.Bold(Curve("M-56-40H56Q84 30 62 68H-62Q-84 30-56-40Z") + Box(-64, -52, 128, 22, 11), Paints.Sand, 8);
                s.Bold(Leaf(0, 44, 44, -35) + Leaf(0, 44, 44, 35), Paints.Leaves, 0);
            }
        );

    /// <summary>A gardener's rubber boots.</summary>
    public static readonly Thing Boots = Item(
        "some boots",
        "las botas",
        s =>
        {
            // The boots overlap between x -14 and 22. The second is drawn over the first and 10
            // lower, so it looks nearer.
            s.Put(Boot, -30, -4);
            s.Put(Boot, 12, 6);
        }
    );

    /// <summary>A young plant, whose bud already shows its colour.</summary>
    public static Sprite Sprout(Thing flower) =>
        Square($"sprout of the {flower}", s => DrawPlant(s, flower == Cosmos, 11));

    private static Thing Item(string english, string spanish, Action<Sketch> draw) =>
        new(Topic.Nature, english, spanish, Square(english, draw));

    private static Sprite Square(string name, Action<Sketch> draw) =>
        Composed.Drawn(name, Thing.Size, Thing.Size, draw);

    private static void DrawPot(Sketch s, Ink inside, bool isHeaped = false)
    {
        const int Clay = 0xE8814A;
        s.Bold(Polygon(-48, -24, 48, -24, 34, 57, -34, 57).Rounded(3), Clay, 7);
        s.Bold(Box(-58, -46, 116, 28, 8) + Oval(0, -44, 58, 12), Clay, 3);
        // The heap below starts at the middle of this oval and is 3 narrower on either side, so it
        // seems to rise from inside the rim. Its top is at y -62.
        s.Flat(Oval(0, -44, 49, 8), inside);
        if (isHeaped)
            s.Flat(Curve("M-46-44Q0-80 46-44Z"), inside);
    }

    private static void Boot(Sketch s)
    {
        s.Bold(Curve("M-22-52H16V6Q48 8 48 40V48H-22Z"), Paints.Grass, 5);
        s.Bold(Box(-26, 44, 78, 10, 5), Paints.Evergreen, 3);
        s.Bold(Box(-26, -58, 46, 14, 6), Paints.Lemon, 3);
    }

    /// <summary>
    /// Sprout passes false for whatever is not Cosmos, so other things grow as the orange flower.
    /// </summary>
    private static void DrawPlant(Sketch s, bool isCosmos, float bloom)
    {
        // A larger bloom also stands higher: 30 puts its centre at y -28, and 11 at -9. The stem,
        // the petals and the yellow eye follow from this.
        var top = 2 - bloom;
        s.Line($"M0 60V{(int)top}", Paints.Evergreen, 6);
        // Stalks for the two round leaves, which would otherwise float beside the stem. The leaves
        // of the cosmos start on the stem itself.
        if (!isCosmos)
            s.Line("M-22 32Q-18 50 0 56Q18 50 22 32", Paints.Evergreen, 4);
        s.Bold((isCosmos ? Leaf(0, 52, 40, 50, 0.2f) : Disc(23, 27, 14)).Paired, Paints.Leaves, 2);
        s.Bold(
            Star(0, top, bloom * 0.8f, isCosmos ? 8 : 5, 0.45f).Rounded(bloom * (isCosmos ? 0.15f : 0.3f)),
            isCosmos ? Paints.Rose : Paints.Tangerine,
            2
        );
        s.Flat(Disc(0, top, bloom * 0.3f), Paints.Lemon);
    }
}
