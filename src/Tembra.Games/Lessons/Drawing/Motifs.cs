/*
 * Holds the drawings as data: a name and a spoken fact in both languages, an SVG path, and
 * sometimes a picture of the real thing. A motif's path becomes a Figure, which samples it into
 * strokes and paints it as a finished picture or a dotted guide. Path coordinates lie in a box of
 * 100 by 100 with y down, and the order of the M commands sets the numbers on the guide's green
 * spots. The named motifs must stay above the lists that reuse them, because static fields are
 * initialized from top to bottom and a list placed earlier would hold nulls.
 */
namespace Tembra.Games.Lessons.Drawing;

/// <summary>Something with a name that a child can draw in a few lines.</summary>
/// <param name="Name">With its article: "a sun".</param>
/// <param name="Fact">Said when it has been drawn, or of a form before that.</param>
/// <param name="Model">The real thing, where there is one to look at.</param>
public sealed record Motif(Line Name, string Path, Line Fact, Thing? Model = null)
{
    /// <summary>
    /// Built anew on each read, yet two reads are equal, since records compare by value. The
    /// English name serves in both languages and becomes part of the sprites' names, so motifs need
    /// distinct ones.
    /// </summary>
    public Figure Figure => new(Name.English, Path);
}

/// <summary>The shapes, lines and pictures that the lessons ask for, each list from easy to hard.</summary>
public static class Motifs
{
    /// <summary>
    /// The disc is two half circles because SVG drops an arc that ends where it starts. The four
    /// rays follow clockwise from the top, each drawn outwards from 11 units off the disc.
    /// </summary>
    public static readonly Motif Sun = new(
        new("the sun", "el sol"),
        "M50 27A23 23 0 0 0 50 73A23 23 0 0 0 50 27M50 16V2M84 50H98M50 84V98M16 50H2",
        new("The sun keeps us warm.", "El sol nos da calor."),
        Pictures.Sun
    );

    /// <summary>
    /// The string starts at the knot, (50, 64), where the outline also starts, so Figure.Guide
    /// moves its spot along the string. With a side of 340, a spot must be more than 34 * 100 / 340
    /// = 10 units from the others.
    /// </summary>
    public static readonly Motif Balloon = new(
        new("a balloon", "un globo"),
        "M50 64C10 50 22 3 50 3C78 3 90 50 50 64M50 64C40 76 60 84 50 98",
        new("A balloon is full of air.", "Un globo está lleno de aire."),
        Pictures.Balloon
    );

    /// <summary>
    /// One unbroken line, which the final H22 closes along the flat base. Control points such as x
    /// = -4 lie outside the box, but the curve itself stays inside.
    /// </summary>
    public static readonly Motif Cloud = new(
        new("a cloud", "una nube"),
        "M22 72C-4 72-2 42 22 44C20 18 56 12 62 36C74 26 88 34 84 48C104 50 102 72 82 72H22",
        new("Rain falls from the clouds.", "La lluvia cae de las nubes."),
        Pictures.Cloud
    );

    /// <summary>
    /// The spine shares its start with the outline and runs on into the tail as one line; the
    /// crossbar then joins the two side corners.
    /// </summary>
    public static readonly Motif Kite = new(
        new("a kite", "un papalote"),
        "M50 2L22 28L50 70L78 28L50 2M50 2V70C36 80 64 88 50 99M22 28H78",
        new("The wind lifts a kite.", "El viento levanta el papalote."),
        Pictures.Kite
    );

    /// <summary>
    /// The head spans y 6 to 40 and the body 40 to 96, so they touch at (50, 40). Resizing either
    /// means moving the other, and the arms, which start on the body's edge.
    /// </summary>
    public static readonly Motif Snowman = new(
        new("a snowman", "un muñeco de nieve"),
        "M50 6A17 17 0 0 0 50 40A17 17 0 0 0 50 6M50 40A28 28 0 0 0 50 96A28 28 0 0 0 50 40M24 58L4 44M76 58L96 44",
        new("A snowman is made of big snowballs.", "El muñeco se hace con grandes bolas de nieve."),
        Pictures.Snowman
    );

    /// <summary>
    /// Body and tail are one line that crosses itself at (75, 50). The eye is 1 unit long rather
    /// than a bare point, so that Figure.Strokes has a length to divide: 1 / 4 rounds up to one
    /// step, giving two points.
    /// </summary>
    public static readonly Motif Fish = new(
        new("a fish", "un pez"),
        "M3 50C25 12 60 20 75 50L97 28V72L75 50C60 80 25 88 3 50M24 44V45",
        new("A fish swims with its tail.", "El pez nada con la cola."),
        Pictures.Fish
    );

    /// <summary>
    /// The crown is left open between x 42 and 58, where the trunk fits. The trunk starts at y 60,
    /// 4 units above the crown's ends, so that no gap shows.
    /// </summary>
    public static readonly Motif Tree = new(
        new("a tree", "un árbol"),
        "M42 64C5 72 2 30 28 28C28-4 72-4 72 28C98 30 95 72 58 64M42 60V97H58V60",
        new("A tree has a trunk and leaves.", "El árbol tiene tronco y hojas."),
        Pictures.Tree
    );

    /// <summary>
    /// The second line climbs the mast from the deck, then goes round the sail and back to the mast
    /// at y 58, above the hull.
    /// </summary>
    public static readonly Motif Boat = new(
        new("a boat", "un barquito"),
        "M8 70H92L76 94H24L8 70M48 70V4L84 58H48",
        new("The wind pushes the sail.", "El viento empuja la vela."),
        Pictures.Boat
    );

    /// <summary>
    /// The walls are open at the top and closed by the roof's base at y 44. The door starts and
    /// ends on the floor line, y 95.
    /// </summary>
    public static readonly Motif House = new(
        new("a house", "una casa"),
        "M18 44V95H82V44M6 44L50 5L94 44H6M40 95V66H60V95",
        new("A house has a roof and a door.", "La casa tiene techo y puerta."),
        Pictures.House
    );

    /// <summary>
    /// The right side mirrors the left about x = 50, so a left x of 8 is 92 on the right. Change
    /// both together, or the spoken fact stops being true.
    /// </summary>
    public static readonly Motif Butterfly = new(
        new("a butterfly", "una mariposa"),
        "M50 26C42 26 43 88 50 88C57 88 58 26 50 26"
            + "M45 46C22-6-12 18 8 44Q16 56 45 56C4 54 8 112 45 72M55 46C78-6 112 18 92 44Q84 56 55 56C96 54 92 112 55 72"
            + "M49 26Q47 12 39 8M51 26Q53 12 61 8"
            + "M22 25A8 8 0 0 0 22 41A8 8 0 0 0 22 25M78 25A8 8 0 0 0 78 41A8 8 0 0 0 78 25",
        new("A butterfly's two sides look the same.", "Los dos lados de la mariposa son iguales."),
        Pictures.Butterfly
    );

    /// <summary>
    /// Both arcs bulge left, which makes the crescent. The first needs the large-arc flag to go the
    /// long way round; the inner radius of 38 must stay above half the distance between the tips,
    /// about 36.
    /// </summary>
    public static readonly Motif Moon = new(
        new("the moon", "la luna"),
        "M62 6A45 45 0 1 0 90 72A38 38 0 0 1 62 6",
        new("The moon shines at night.", "La luna brilla de noche."),
        Pictures.Moon
    );

    /// <summary>
    /// The stem starts and ends on the cap's lower edge, y 54, so the two move together.
    /// </summary>
    public static readonly Motif Mushroom = new(
        new("a mushroom", "un hongo"),
        "M4 54C8-10 92-10 96 54H4M38 54L33 95H67L62 54",
        new("A mushroom has a cap and a stem.", "El hongo tiene sombrero y tallo."),
        Pictures.Mushroom
    );

    /// <summary>
    /// In the jellyfish's tentacles, T mirrors the previous control point, so each bends one way
    /// and then the other.
    /// </summary>
    public static readonly IReadOnlyList<Motif> Seaside =
    [
        new(
            new("a wave", "una ola"),
            "M2 86C26 86 26 16 62 16C80 16 88 30 86 42C66 28 52 86 98 86",
            new("The wind makes waves.", "El viento forma las olas."),
            Pictures.Wave
        ),
        Fish,
        new(
            new("a jellyfish", "una medusa"),
            "M12 46C12-8 88-8 88 46H12M30 46Q20 60 30 72T30 97M50 46Q40 60 50 72T50 97M70 46Q60 60 70 72T70 97",
            new("A jellyfish has no bones.", "La medusa no tiene huesos."),
            Pictures.Jellyfish
        ),
        Boat,
        new(
            new("a starfish", "una estrella de mar"),
            "M50 4L37 36L3 39L29 61L21 95L50 77L79 95L71 61L97 39L63 36L50 4",
            new("This starfish has five arms.", "Esta estrella de mar tiene cinco brazos."),
            Pictures.Starfish
        ),
    ];

    /// <summary>A plant's life, from its seed to its fruit.</summary>
    public static readonly IReadOnlyList<Motif> Garden =
    [
        new(
            new("a seed", "una semilla"),
            "M50 18C14 52 28 86 50 86C72 86 86 52 50 18",
            new("A plant begins as a seed.", "La planta nace de una semilla."),
            Pictures.Seed
        ),
        new(
            new("a sprout", "una plantita"),
            "M50 96V52M50 52C22 56 10 40 10 22C34 20 50 30 50 52M50 52C78 56 90 40 90 22C66 20 50 30 50 52",
            new("A sprout grows out of the seed.", "De la semilla sale una plantita."),
            Pictures.Sprout
        ),
        new(
            new("a leaf", "una hoja"),
            "M88 8C30 6 10 40 24 76C62 90 92 66 88 8M66 32L8 94",
            new("Leaves catch the sunlight.", "Las hojas reciben la luz del sol."),
            Pictures.Leaf
        ),
        new(
            new("a flower", "una flor"),
            "M26 6C18 66 82 66 74 6L62 22L50 4L38 22L26 6M50 51V98M50 86Q56 66 76 64",
            new("Bees visit the flowers.", "Las abejas visitan las flores."),
            Pictures.Tulip
        ),
        new(
            new("an apple", "una manzana"),
            "M50 30C0 6 2 104 50 92C98 104 100 6 50 30M50 30Q50 12 62 4",
            new("An apple is a fruit.", "La manzana es una fruta."),
            Pictures.Apple
        ),
    ];

    /// <summary>
    /// Order matters to a caller that uses Dealer.Rising: with five motifs and five rounds, the
    /// first round aims between -0.5 and 0.5, so at Fish, and the last between 3.5 and 4.5, so
    /// around House.
    /// </summary>
    public static readonly IReadOnlyList<Motif> Everyday = [Fish, Snowman, Tree, Boat, House];

    /// <summary>
    /// Difficulty is not the number of lines: Balloon, with two, comes before Moon, with one.
    /// </summary>
    public static readonly IReadOnlyList<Motif> Sky = [Balloon, Moon, Cloud, Sun, Kite];

    /// <summary>
    /// These have no Model, so code that shows the real thing must allow for null. Each outline is
    /// one line that starts at the top and runs down the left side first.
    /// </summary>
    public static readonly IReadOnlyList<Motif> Shapes =
    [
        new(
            new("a circle", "un círculo"),
            "M50 6A44 44 0 0 0 50 94A44 44 0 0 0 50 6",
            new("A circle is round.", "El círculo es redondo.")
        ),
        new(
            new("a square", "un cuadrado"),
            "M10 10V90H90V10H10",
            new("A square has four equal sides.", "El cuadrado tiene cuatro lados iguales.")
        ),
        new(
            new("a triangle", "un triángulo"),
            "M50 8L5 90H95L50 8",
            new("A triangle has three sides.", "El triángulo tiene tres lados.")
        ),
        new(
            new("a rectangle", "un rectángulo"),
            "M2 24V76H98V24H2",
            new("A rectangle has four corners.", "El rectángulo tiene cuatro esquinas.")
        ),
        new(
            new("an oval", "un óvalo"),
            "M50 20A48 30 0 0 0 50 80A48 30 0 0 0 50 20",
            new("An oval is like a stretched circle.", "El óvalo es como un círculo estirado.")
        ),
    ];

    /// <summary>
    /// Each is a single stroke, also without a Model. The curve's control point is above the box at
    /// y -20, but its peak is only at 76 / 4 - 20 / 2 + 76 / 4 = 28. The spiral's half circles grow
    /// by 9 in radius, which keeps its turns 18 apart.
    /// </summary>
    public static readonly IReadOnlyList<Motif> Lines =
    [
        new(
            new("a straight line", "una línea recta"),
            "M2 50H98",
            new("A straight line does not bend.", "Una línea recta no se dobla.")
        ),
        new(new("a curve", "una curva"), "M4 76Q50-20 96 76", new("A curve bends.", "Una curva se dobla.")),
        new(
            new("a zigzag", "un zigzag"),
            "M2 76L21 24L40 76L60 24L79 76L98 24",
            new("A zigzag has sharp corners.", "El zigzag tiene picos.")
        ),
        new(
            new("a wavy line", "una línea ondulada"),
            "M2 50Q14 10 26 50T50 50T74 50T98 50",
            new("A wavy line goes up and down.", "La línea ondulada sube y baja.")
        ),
        new(
            new("a spiral", "una espiral"),
            "M50 50A8 8 0 0 1 66 50A17 17 0 0 1 32 50A26 26 0 0 1 84 50A35 35 0 0 1 14 50A40 42 0 0 1 60 8",
            new("A spiral goes round and round.", "La espiral da vueltas y vueltas.")
        ),
    ];
}
