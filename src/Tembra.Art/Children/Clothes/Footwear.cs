/*
 * Lists the shoes and draws each as a single right one standing near y 0. Most cuts start from the
 * Shoe outline or from Boot, which adds a shaft to it, and Soled paints the upper and its sole.
 * Pairs numbers the coloured series through InColors, and the rewards at the end of the list are
 * written out singly.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Children.Clothes.Dyes;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children.Clothes;

/// <summary>A pair of shoes. The one drawn points to the right.</summary>
public sealed record Footwear(int Index, string Name, Action<Sketch> Draw) : Garment(Index, Name)
{
    /// <summary>
    /// Indexes jump from 16 to 30, so a place in this list is not an index. Sneakers in red, blue
    /// and pink are 1 to 3; the other bright colours get 110 plus their place in Bright, so orange
    /// is 111.
    /// </summary>
    internal static readonly Footwear[] All =
    [
        .. Pairs(1, "sneakers", [Red, Blue, Pink], (s, ink) => Sneaker(s, Shoe, ink)),
        .. Pairs(4, "rain boots", [Yellow, Green], RainBoot),
        .. Pairs(6, "sandals", [Orange, Purple], Sandal),
        .. Pairs(8, "strap shoes", [Black, Red], StrapShoe),
        .. Pairs(10, "high-tops", [Teal, Black], (s, ink) => Sneaker(s, Boot(27), ink)),
        .. Pairs(12, "winter boots", [Brown, Purple], WinterBoot),
        new(14, "Bunny slippers", BunnySlipper) { IsReward = true },
        new(15, "Golden sneakers", s => Sneaker(s, Boot(27), 0xFFC531)) { IsReward = true },
        new(16, "Monster feet", MonsterFoot) { IsReward = true },
        new(30, "Moon boots", MoonBoot) { IsReward = true },
        new(31, "Flippers", Flipper) { IsReward = true },
    ];

    /// <summary>
    /// The underside is at y -2 and the toe reaches x 39; the details below are placed by these
    /// numbers.
    /// </summary>
    private static Form Shoe => Curve("M4-7Q3-20 9-20Q17-17 25-20C34-18 39-12 39-6Q39-2 34-2H8Q4-2 4-7Z");

    /// <summary>
    /// The shaft stops at y -4, inside the shoe, so that both join into one outline without a seam.
    /// </summary>
    private static Form Boot(float height) => Shoe + Box(4, -height, 24, height - 4, 3);

    private static IEnumerable<Footwear> Pairs(
        int firstIndex,
        string cut,
        (string, Ink)[] colors,
        Action<Sketch, Ink> draw
    ) => InColors(firstIndex, cut, colors, (index, name, ink) => new Footwear(index, name, s => draw(s, ink)));

    private static void Soled(Sketch s, Form upper, Ink ink, Ink sole)
    {
        s.Bold(upper, ink, 2);
        // The box runs from y -6.5 to 1.5 and far past the toe; the overlap with the upper leaves
        // just its lowest 4.5 as the sole.
        s.Flat(upper & Box(0, -6.5f, 60, 8), sole);
    }

    private static void Sneaker(Sketch s, Form upper, Ink ink)
    {
        Soled(s, upper, ink, Ink.White);
        // Cut to the upper, so the disc becomes a toe cap that keeps the shoe's outline, low or
        // high.
        s.Flat(upper & Disc(38, -5, 9), Ink.White);
        s.Line("M17-13L20-16M22-11L25-15", Ink.White, 2);
    }

    private static void RainBoot(Sketch s, Ink ink)
    {
        // A height of 33 still fits in the 40 that ChildPortrait shows above the ground.
        Soled(s, Boot(33), ink, ink.Dark(0.35f));
        s.Line("M10-26V-15", Ink.White.Alpha(0.7f), 3);
    }

    private static void Sandal(Sketch s, Ink ink)
    {
        // There is no upper, just a sole and straps, so the foot stays in view between them.
        s.Bold(Box(4, -5, 33, 3.5f, 2), Tan.Ink, 0);
        s.Line("M7-17H25M21-14L27-6M10-16V-6", ink, 5);
    }

    private static void StrapShoe(Sketch s, Ink ink)
    {
        // The sock goes first, so that the shoe hides its lower end.
        s.Bold(Box(7, -25, 18, 12, 2), White.Ink, 0);
        Soled(s, Shoe, ink, ink.Dark(0.4f));
        s.Flat(Oval(18, -14, 7, 3), Ink.White);
    }

    private static void WinterBoot(Sketch s, Ink ink)
    {
        Soled(s, Boot(26), ink, ink.Dark(0.45f));
        // The fur sits around y -27 to hide the shaft's straight top edge at -26.
        s.Bold(Puffs(7, -27, 5, 16, -27, 6, 25, -27, 5), 0xFFF4E3, 1);
    }

    private static void BunnySlipper(Sketch s)
    {
        // The ears are joined to the shoe before painting, so one contour runs round all of it.
        s.Bold(Shoe + Leaf(25, -15, 20, -10, 0.3f) + Leaf(31, -13, 20, 22, 0.3f), White.Ink, 2);
        s.Flat(Disc(38, -8, 2.6f) + Leaf(31, -17, 12, 24, 0.2f), Pink.Ink);
        s.Flat(Disc(30, -11, 1.8f), Ink.Dusk);
    }

    private static void MonsterFoot(Sketch s)
    {
        s.Bold(Boot(24), Green.Ink, 3);
        // Leaf angles run clockwise from straight up, so these claws point forward and down. The
        // front one ends near x 45, past the toe at 39.
        s.Flat(Leaf(35, -9, 11, 115, 0.5f) + Leaf(27, -8, 10, 130, 0.5f) + Leaf(19, -8, 9, 145, 0.5f), Ink.White);
    }

    private static void MoonBoot(Sketch s)
    {
        Soled(s, Boot(30), White.Ink, Orange.Ink);
        // The stripes run from x 6 to 26, inside the shaft's 4 to 28, so they need no clipping.
        s.Line("M6-23H26M6-16H26", Blue.Ink, 3);
    }

    private static void Flipper(Sketch s)
    {
        // The blade is joined to the shoe and carries the toe out to x 54.
        s.Bold(Shoe + Polygon(22, -19, 52, -16, 48, -10, 54, -3, 20, -3), Blue.Ink, 2);
        s.Line("M28-14L46-13M28-8L47-6", Blue.Ink.Light(0.5f), 2);
    }
}
