/*
 * Builds the flat and solid shapes as static Shape objects, each pairing its names with a delegate
 * that paints it in a given ink when Shape makes a picture. Flat shapes go through Plane, while
 * solids build up shaded parts with Facet, Curved and Cuboid. Coordinates centre on 0,0 with y
 * downwards, and must stay within the 140-pixel square that Shape allots. GlassParts repeats a
 * solid's geometry with its hidden faces, so both versions must be changed together.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Things;

/// <summary>The flat and solid shapes that children learn: <c>Shapes.Triangle.In(Hue.Red)</c>.</summary>
public static class Shapes
{
    private const float Contour = 4;

    /// <summary>How far the back of a box is moved up and to the right.</summary>
    private const float Depth = 29;

    public static readonly Shape Circle = Plane("circle", "el círculo", 0, () => Disc(0, 0, 62));
    /// <summary>
    /// Forms must be spelled out, as plain Oval means this field here.
    /// </summary>
    public static readonly Shape Oval = Plane("oval", "el óvalo", 0, () => Forms.Oval(0, 0, 66, 42));
    /// <summary>
    /// Nearly equilateral: the base is 130 long, the slanting sides √(65² + 112²), about 129.5.
    /// </summary>
    public static readonly Shape Triangle = Plane(
        "triangle",
        "el triángulo",
        3,
        () => Polygon(0, -56, 65, 56, -65, 56)
    );
    public static readonly Shape Square = Plane("square", "el cuadrado", 4, () => Box(-56, -56, 112, 112));
    public static readonly Shape Rectangle = Plane("rectangle", "el rectángulo", 4, () => Box(-66, -39, 132, 78));
    public static readonly Shape Rhombus = Plane("rhombus", "el rombo", 4, () => Polygon(0, -66, 44, 0, 0, 66, -44, 0));
    public static readonly Shape Trapezoid = Plane(
        "trapezoid",
        "el trapecio",
        4,
        () => Polygon(-34, -36, 34, -36, 66, 36, -66, 36)
    );
    /// <summary>
    /// The corners reach from -66 at the top to about 53 at the bottom, so moving by 6 centres the
    /// shape.
    /// </summary>
    public static readonly Shape Pentagon = Plane("pentagon", "el pentágono", 5, () => Regular(5).Moved(0, 6));
    public static readonly Shape Hexagon = Plane("hexagon", "el hexágono", 6, () => Regular(6).Turned(30));
    /// <summary>
    /// Half of the 45 degrees between corners, so that it rests on a side and not on a tip.
    /// </summary>
    public static readonly Shape Octagon = Plane("octagon", "el octágono", 8, () => Regular(8).Turned(22.5f));
    /// <summary>
    /// Inner corners count too: five points make ten sides.
    /// </summary>
    public static readonly Shape Star = Plane("star", "la estrella", 10, () => Forms.Star(0, 6, 68, waist: 0.44f));
    public static readonly Shape Heart = Plane(
        "heart",
        "el corazón",
        0,
        () => Curve("M0-32C14-72 66-62 64-18C62 14 26 38 0 60Z").Paired
    );

    /// <summary>
    /// Without GlassParts, OfGlass falls back to the ordinary picture and LitFaces stays empty.
    /// </summary>
    public static readonly Shape Sphere = new(
        "sphere",
        "la esfera",
        (s, ink) =>
        {
            Facet(s, Disc(0, 0, 62), ink.Dark(0.35f), ink);
            // The radius is 62 less half the contour's 4, which keeps the glows off the contour.
            using var _ = s.Within(Disc(0, 0, 60));
            s.Glow(-14, -16, 96, ink);
            s.Glow(-14, -16, 80, ink);
            s.Glow(-22, -26, 40, Ink.White.Alpha(0.9f));
        }
    );

    public static readonly Shape Cube = new("cube", "el cubo", (s, ink) => Cuboid(s, ink, 90, 90))
    {
        GlassParts = () => PanesOfCuboid(90, 90),
    };

    public static readonly Shape Prism = new(
        "rectangular prism",
        "el prisma rectangular",
        (s, ink) => Cuboid(s, ink, 104, 46)
    )
    {
        GlassParts = () => PanesOfCuboid(104, 46),
    };

    public static readonly Shape Cylinder = new(
        "cylinder",
        "el cilindro",
        (s, ink) =>
        {
            Curved(s, Curve("M-44-46V46A44 18 0 0 0 44 46V-46Z"), ink, "M-32-40V70H-16V-40Z", "M20-40V70H50V-40Z");
            // The lid comes last, to cover the straight upper edge of the body.
            Facet(s, Forms.Oval(0, -46, 44, 18), ink.Light(0.45f), ink);
        }
    )
    {
        GlassParts = () =>
            (
                Curve("M-44-46V46A44 18 0 0 0 44 46V-46A44 18 0 0 0-44-46Z"),
                [Forms.Oval(0, -46, 44, 18), Forms.Oval(0, 46, 44, 18)]
            ),
    };

    public static readonly Shape Cone = new(
        "cone",
        "el cono",
        (s, ink) => Curved(s, Curve("M0-64L-50 42A51 20 0 1 0 50 42Z"), ink, "M0-64L-42 70H-20Z", "M0-64L24 70H70Z")
    )
    {
        // The outline's arc follows this same oval. Its ends at y 42 lie above the centre at 46,
        // hence the large arc.
        GlassParts = () => (Curve("M0-64L-50 42A51 20 0 1 0 50 42Z"), [Forms.Oval(0, 46, 51, 20)]),
    };

    public static readonly Shape Pyramid = new(
        "pyramid",
        "la pirámide",
        (s, ink) =>
        {
            Facet(s, Polygon(0, -62, -64, 36, 10, 62), ink.Light(0.15f), ink);
            Facet(s, Polygon(0, -62, 10, 62, 64, 36), ink.Dark(0.25f), ink);
        }
    )
    {
        // Faces run from the base and the back to the front, since later ones are painted over
        // earlier ones. The hidden corner -10,10 completes the base as a parallelogram: -64 + 64 -
        // 10 and 36 + 36 - 62.
        GlassParts = () =>
            (
                Polygon(0, -62, -64, 36, 10, 62, 64, 36),
                [
                    Polygon(-64, 36, 10, 62, 64, 36, -10, 10),
                    Polygon(0, -62, -10, 10, 64, 36),
                    Polygon(0, -62, -10, 10, -64, 36),
                    Polygon(0, -62, -64, 36, 10, 62),
                    Polygon(0, -62, 10, 62, 64, 36),
                ]
            ),
    };

    /// <summary>
    /// Static fields are set in textual order, so this list and Solid must stay below the shapes,
    /// or they would hold nulls.
    /// </summary>
    public static readonly IReadOnlyList<Shape> Flat =
    [
        Circle,
        Square,
        Triangle,
        Rectangle,
        Oval,
        Rhombus,
        Hexagon,
        Pentagon,
        Trapezoid,
        Octagon,
        Star,
        Heart,
    ];

    public static readonly IReadOnlyList<Shape> Solid = [Sphere, Cube, Cylinder, Cone, Pyramid, Prism];

    /// <summary>Flat shapes get no shading, so that none is taken for a solid.</summary>
    private static Shape Plane(string english, string spanish, int sides, Func<Form> outline) =>
        new(english, spanish, (s, ink) => Facet(s, outline(), ink, ink)) { Sides = sides };

    /// <summary>
    /// Corners lie on a circle of radius 66, clockwise from the top: corner 0 is at 0,-66.
    /// </summary>
    private static Form Regular(int sides) =>
        Polygon([
            .. Enumerable
                .Range(0, sides)
                .Select(corner => MathF.SinCos(corner * MathF.Tau / sides))
                .SelectMany(turn => new[] { 66 * turn.Sin, -66 * turn.Cos }),
        ]);

    /// <summary>
    /// The contour derives from the hue, not the fill, so that light and dark facets of one solid
    /// share the same outline colour.
    /// </summary>
    private static void Facet(Sketch s, Form form, Ink fill, Ink hue)
    {
        s.Flat(form, fill);
        s.Edge(form, hue.Dark(0.55f), Contour);
    }

    /// <summary>
    /// The light and shade strips may overshoot, as only their overlap with the side is painted.
    /// The edge goes last, over their ends.
    /// </summary>
    private static void Curved(Sketch s, Form side, Ink ink, string light, string shade)
    {
        s.Flat(side, ink);
        s.Flat(side & Curve(light), ink.Light(0.35f));
        s.Flat(side & Curve(shade), ink.Dark(0.22f));
        s.Edge(side, ink.Dark(0.55f), Contour);
    }

    /// <summary>
    /// A cuboid has nothing round, so its front face stands in as Round. It must remain last in the
    /// array, which also runs from back to front for painting.
    /// </summary>
    private static (Form Round, Form[] Faces) PanesOfCuboid(float width, float height)
    {
        // Centres front and shifted back together: for 90 by 90, x runs from 0 to 119 and y from
        // -29 to 90, so the offsets are -59.5 and -30.5.
        var (left, top) = (-(width + Depth) / 2, (Depth - height) / 2);
        Form[] faces =
        [
            Box(Depth, -Depth, width, height),
            Polygon(0, height, Depth, height - Depth, width + Depth, height - Depth, width, height),
            Polygon(0, 0, Depth, -Depth, Depth, height - Depth, 0, height),
            Polygon(0, 0, Depth, -Depth, width + Depth, -Depth, width, 0),
            Polygon(width, 0, width + Depth, -Depth, width + Depth, height - Depth, width, height),
            Box(0, 0, width, height),
        ];
        return (faces[^1].Moved(left, top), Array.ConvertAll(faces, face => face.Moved(left, top)));
    }

    private static void Cuboid(Sketch s, Ink ink, float width, float height)
    {
        // The same offset as in PanesOfCuboid, so that lit faces match the solid.
        using var _ = s.At(-(width + Depth) / 2, (Depth - height) / 2);
        Facet(s, Polygon(0, 0, Depth, -Depth, width + Depth, -Depth, width, 0), ink.Light(0.45f), ink);
        Facet(
            s,
            Polygon(width, 0, width + Depth, -Depth, width + Depth, height - Depth, width, height),
            ink.Dark(0.25f),
            ink
        );
        Facet(s, Box(0, 0, width, height), ink, ink);
    }
}
