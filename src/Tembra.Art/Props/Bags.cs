/*
 * Paints containers from back to front, so that their openings show. BeachBag and BeachBagFront
 * work as a pair: the first goes behind the contents and the second over them, at the same place
 * and size, and both use Cloth, BagMouth and DrawCloth so that they line up. The fields build
 * their sprite once, while the properties and MysteryBag ask for one on each use.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What things are carried in.</summary>
public static class Bags
{
    /// <summary>Lay <see cref="BeachBagFront"/> over what is put into it.</summary>
    public static readonly Sprite BeachBag = Drawn.Sprite(
        "beach bag",
        s =>
        {
            s.Shadow(0, 94, 110);
            s.Bold(Tube("M-56-70C-56-160 56-160 56-70", 12), new Ink(Palette.Wood), 2);
            DrawCloth(s, Cloth);
            s.Bold(BagMouth, new Ink(Palette.Teal).Dark(0.5f), 0);
        }
    );

    /// <summary>
    /// Taking the mouth away lets the contents show above its lower edge. The mouth reaches 112 to
    /// each side and the cloth 104, so the cut removes the whole top edge of the cloth.
    /// </summary>
    public static readonly Sprite BeachBagFront = Drawn.Sprite(
        "front of the beach bag",
        s => DrawCloth(s, Cloth - BagMouth),
        Posture.Floats
    );

    public static readonly Holder OpenCrate = new(
        "open crate",
        204,
        204,
        Composed.Around(0, 0, 170, 170),
        s =>
        {
            // The room of 170 by 170 declared above reaches 85 each way and stays on the linen,
            // which spans -88 to 88 across and -88 to 86 down.
            s.Bold(Box(-100, -100, 200, 200, 12), Timber, 5);
            s.Flat(Box(-88, -88, 176, 174, 6), Linen);
        }
    );

    /// <summary>What one carries on one's back, open at the top.</summary>
    public static readonly Sprite OpenSack = Drawn.Sprite(
        "open sack",
        s =>
        {
            s.Bold(Tube("M104-186C176-176 184-50 126-14", 20).Paired, Bark, 4);
            s.Bold(Box(112, -96, 44, 84, 16).Paired, Cobalt.Dark(0.2f), 5);
            s.Bold(Curve("M0-200H112C122-150 134-110 134-54Q134 0 80 0H0Z").Paired, Cobalt, 14);
            s.Bold(Box(-124, -222, 248, 40, 18), Cobalt.Light(0.3f), 5);
            s.Bold(Box(62, -186, 18, 78, 4).Paired, Bark, 3);
            s.Bold(Box(-88, -104, 176, 88, 18), Tangerine, 6);
            s.Bold(Box(-96, -118, 192, 48, 18), Tangerine.Light(0.25f), 4);
            s.Bold(Box(57, -84, 28, 24, 6).Paired, Lemon, 3);
        }
    );

    public static Sprite Suitcase =>
        Drawn.Sprite(
            "open suitcase",
            s =>
            {
                s.Shadow(0, 170, 205);
                // The lid goes first: it reaches down to y -62, and the case, painted from -122,
                // hides its lowest 60.
                s.Bold(Box(-208, -222, 416, 160, 30), Tangerine.Dark(0.12f), 8);
                s.Flat(Box(-188, -202, 376, 120, 16), Linen.Dark(0.1f));
                s.Bold(Box(-216, -122, 432, 292, 30), Tangerine, 8);
                s.Flat(Box(-196, -102, 392, 204, 18), Linen);
                s.Bold(Tube("M-46 126V150H46V126", 13), Bark, 3);
                s.Bold(Box(110, 108, 34, 34, 6).Paired, Lemon, 3);
            }
        );

    public static Sprite MysteryBag(Hue hue) =>
        Drawn.Sprite(
            $"{hue} mystery bag",
            s =>
            {
                var cloth = new Ink(hue.Color);
                s.Bold(Curve("M0-170H-26L-56-222Q-24-206 0-224Q24-206 56-222L26-170Z"), cloth.Light(0.2f), 4);
                s.Bold(Curve("M0-176H28C90-140 112-70 100-26Q92 0 60 0H0Z").Paired, cloth, 12);
                s.Bold(Box(-38, -182, 76, 18, 9), Lemon, 3);
                // The last stroke is 1 long and 15 wide: that is the dot of the question mark.
                s.Line("M-24-104C-24-138 26-138 26-104C26-84 0-86 0-62M0-34V-33", Ink.White, 15);
            }
        );

    /// <summary>With its pivot on the ground.</summary>
    public static Sprite ShoppingBag =>
        Drawn.Sprite(
            "shopping bag",
            s =>
            {
                s.Shadow(0, 0, 90);
                s.Bold(Tube("M-32-80Q-32-112 0-112T32-80", 9), Mint.Dark(0.25f), 3);
                s.Bold(Polygon(-88, -84, 88, -84, 74, -2, -74, -2).Rounded(3), Mint, 6);
            }
        );

    private static Form Cloth => Polygon(-104, -70, 104, -70, 86, 84, -86, 84).Rounded(10);

    private static Form BagMouth => Oval(0, -76, 112, 18);

    private static void DrawCloth(Sketch s, Form cloth)
    {
        s.Bold(cloth, new Ink(Palette.Teal), 9);
        // The stripes run to 120 on each side, past the cloth, and the clip cuts them to whichever
        // form was passed in, whole or without the mouth.
        using (s.Within(cloth))
            s.Line("M-120-16H120M-120 36H120", Ink.White, 18);
    }
}
