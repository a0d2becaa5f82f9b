/*
 * Defines the layers of a burger, each with its name in two languages and a picture drawn from
 * code. The layers go through Layer, which gives them one canvas size, so that they line up when
 * stacked on their middles. Static fields are set from top to bottom, so All must stay below the
 * ingredients it lists, or it would hold nulls. A new ingredient needs its own field and a place
 * in All.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>One layer of a burger. Its picture is seen from the side, with its pivot in the middle.</summary>
/// <param name="The">Its name with the article.</param>
public sealed record Ingredient(Line The, Sprite Picture)
{
    /// <summary>
    /// Both halves of the bun share this colour, so they match.
    /// </summary>
    private static readonly Ink Crust = 0xF0A545;

    /// <summary>
    /// This is a bare picture, not an Ingredient: it has no name to be spoken and is not in All.
    /// </summary>
    public static readonly Sprite Base = Layer(
        "bottom of the bun",
        s =>
        {
            // The sides are straight from -14 to -4 and only then curve in to the flat bottom at
            // 20. The pale strip below covers just that straight part.
            var half = Curve("M-85-14H85V-4Q85 20 54 20H-54Q-85 20-85-4Z");
            s.Bold(half, Crust, 5);
            using (s.Within(half))
                s.Flat(Box(-85, -14, 170, 10), 0xFFEBC4);
        }
    );

    public static readonly Ingredient Meat = new(
        new("the meat", "la carne"),
        Layer(
            "patty",
            s =>
            {
                // The corner radius of 17 is half the height, which makes the ends fully round.
                s.Bold(Box(-86, -17, 172, 34, 17), 0x7A4526, 5);
                s.Line("M-50-8L-58 6M-14-8L-22 6M22-8L14 6M58-8L50 6", 0x4E2A16, 5);
            }
        )
    );

    public static readonly Ingredient Cheese = new(
        new("the cheese", "el queso"),
        Layer(
            "slice of cheese",
            s =>
            {
                // A flat strip with one corner of the slice hanging from its middle, down to 28.
                // It reaches below the other layers' outlines, so it can overlap what lies under
                // it.
                s.Bold(Polygon(-86, -14, 86, -14, 86, 0, 52, 2, 0, 28, -52, 2, -86, 0).Rounded(2), Paints.Lemon, 3);
                s.Flat(Disc(-2, 6, 7) + Disc(-40, -5, 5) + Disc(44, -6, 4), Paints.Lemon.Dark(0.25f));
            }
        )
    );

    public static readonly Ingredient Lettuce = new(
        new("the lettuce", "la lechuga"),
        Layer(
            "leaf of lettuce",
            s =>
                s.Bold(
                    Box(-86, -15, 172, 18, 9)
                        + Puffs(-72, 2, 18, -44, 7, 18, -15, 2, 18, 15, 7, 18, 44, 2, 18, 72, 6, 18),
                    Paints.Grass,
                    4
                )
        )
    );

    public static readonly Ingredient Tomato = new(
        new("the tomato", "el tomate"),
        Layer(
            "slice of tomato",
            s =>
            {
                s.Bold(Oval(0, 0, 84, 22), Paints.Cherry, 4);
                s.Flat(Oval(36, -2, 24, 9).Paired, Paints.Cherry.Light(0.4f));
                s.Flat((Oval(28, -2, 4, 2) + Oval(44, -2, 4, 2)).Paired, Paints.Lemon);
            }
        )
    );

    public static readonly Ingredient Onion = new(
        new("the onion", "la cebolla"),
        Layer(
            "rings of onion",
            s =>
            {
                // The middle ring comes last so that it lies over both outer ones. Each reaches 33
                // to either side, so the right one starts at 20 and the middle one ends at 33, an
                // overlap of 13.
                foreach (var x in (int[])[-53, 53, 0])
                {
                    // The hole is cut out of the shape, not painted on, so what lies behind shows
                    // through it.
                    var ring = Oval(x, 0, 33, 19) - Oval(x, -1, 18, 8);
                    s.Bold(ring, 0xFBF4FF, 2);
                    s.Edge(ring, Paints.Lilac, 3);
                }
            }
        )
    );

    public static readonly Ingredient Egg = new(
        new("the egg", "el huevo"),
        Layer(
            "fried egg",
            s =>
            {
                // Two ovals joined into one shape make the uneven white, without an edge between
                // them. The yolk must follow, or the white would cover it.
                s.Bold(Oval(0, 2, 84, 18) + Oval(-36, 12, 30, 14), Paints.Linen, 3);
                s.Bold(Oval(8, 0, 28, 16), Paints.Tangerine, 3);
            }
        )
    );

    public static readonly Ingredient Bun = new(
        new("the bun", "el pan"),
        Layer(
            "top of the bun",
            s =>
            {
                // The control points at -58 pull the curve up only three quarters of the way from
                // 14, so the top is at -40 and stays inside the canvas, which ends at -48.
                s.Bold(Curve("M-86 14C-86-58 86-58 86 14Z").Rounded(2), Crust, 7);
                s.Flat((Oval(20, -22, 6, 3) + Oval(50, -8, 6, 3)).Paired + Oval(0, -6, 6, 3), Paints.Linen);
            }
        )
    );

    /// <summary>In the order of their trays.</summary>
    public static readonly Ingredient[] All = [Tomato, Meat, Lettuce, Egg, Onion, Cheese, Bun];

    /// <summary>
    /// All the drawings keep within 86 pixels of the middle, apart from their edges, and the canvas
    /// allows 95. A wider layer needs more room here.
    /// </summary>
    private static Sprite Layer(string name, Action<Sketch> draw) => Composed.Drawn(name, 190, 96, draw);
}
