/*
 * Describes the five things that can be built on the moon, one for each challenge, as a drawn body
 * and the coloured shapes that complete it. All makes the records, with Part for most of the
 * shapes and the private sketch methods for most of the bodies. Sketches and parts share one
 * layout: 80 sketch units make one unit of a part's position, and y runs down in a sketch but up
 * in a part. Whoever moves a shape must move the strokes that meet it too.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Shapes;

namespace Tembra.Games.Challenge.Game064;

/// <summary>
/// Something that is built on the moon: a body, and the shapes that finish it, in the order of building.
/// </summary>
/// <param name="Leaves">How far it goes once it is finished.</param>
internal sealed record MoonCraft(Line Name, Sprite Body, Vector2 Leaves, AudioClip Sound, params RocketPart[] Parts)
{
    private const float Side = 1.5f;

    /// <summary>What shows on it once it is finished, in its body's place.</summary>
    public Sprite? Face { get; private init; }

    /// <summary>
    /// True for the rocket alone, which leaves by (0, 10). The buggy and the robot leave sideways
    /// with a Y of 0, and the house and the saucer stay where they are.
    /// </summary>
    public bool Flies => Leaves.Y > 0;

    /// <summary>By challenge. Each body's pivot lies 3.5 units above the ground.</summary>
    public static MoonCraft[] All =>
        [
            new(
                new("a moon buggy", "un carro lunar"),
                Drawn.Sprite("moon buggy", Buggy),
                new(11, 0),
                Sounds.Engine,
                Part(Circle, Hue.Purple, 1.25f, -2.8f),
                Part(Square, Hue.Blue, 0.9f, -0.75f)
            ),
            new(
                new("a moon house", "una casa lunar"),
                Drawn.Sprite("moon house", House),
                Vector2.Zero,
                Sounds.Bell,
                Part(Square, Hue.Orange, -0.8f, -2.75f),
                Part(Circle, Hue.Blue, 0.95f, -2),
                Part(Triangle, Hue.Red, 0, 0.15f)
            ),
            new(
                new("a robot", "un robot"),
                Drawn.Sprite("headless robot", Robot),
                new(11, 0),
                Sounds.Robot,
                Part(Heart, Hue.Pink, 0, -1.35f),
                Part(Square, Hue.Green, 0, 0.7f),
                Part(Shapes.Star, Hue.Yellow, 2.2f, 0.5f)
            )
            {
                Face = Drawn.Sprite("robot face", RobotFace),
            },
            new(
                new("a rocket", "un cohete"),
                ShapePictures.Rocket(0),
                new(0, 10),
                Sounds.Rocket,
                [.. ShapePictures.Parts]
            ),
            new(
                new("a flying saucer", "un platillo volador"),
                Drawn.Sprite("saucer on legs", Saucer),
                Vector2.Zero,
                Sounds.Magic,
                Part(Shapes.Star, Hue.Yellow, 0, 1.5f),
                Part(Circle, Hue.Green, 0, -0.55f)
            ),
        ];

    /// <summary>
    /// x and y count from the body's pivot, 3.5 above the ground: a wheel at -2.8 has its centre
    /// 0.7 up, about half its side.
    /// </summary>
    private static RocketPart Part(Shape shape, Hue hue, float x, float y) =>
        new(Line.Empty, shape, hue, new(x, y), Side);

    private static void Buggy(Sketch s)
    {
        s.Line("M-120 110V20", Paints.Steel, 8);
        s.Bold(Disc(-120, 14, 14), Paints.Cherry, 3);
        s.Bold(Box(-176, 108, 352, 96, 26), Paints.Tangerine, 8);
        // Only the left wheel is drawn. The purple circle at (1.25, -2.8) falls on sketch point
        // (100, 224), the mirror of this one.
        s.Bold(Disc(-100, 224, 54), Paints.Lilac, 6);
    }

    private static void House(Sketch s)
    {
        s.Bold(Arch(0, 280, 340, 250), 0xF4F6FF, 12);
        s.Bold(Box(-184, 274, 368, 16, 6), Paints.Steel, 3);
    }

    private static void Robot(Sketch s)
    {
        // Limbs and neck come first, so that the torso, drawn last, covers the ends that start
        // inside it.
        s.Bold(
            Tube("M-80 70Q-150 80-150 150M80 70Q170 70 176 0", 22)
                + Box(22, 180, 36, 90).Paired
                + Box(-20, -10, 40, 50),
            Paints.Steel,
            4
        );
        s.Bold(Box(12, 254, 74, 28, 12).Paired, Paints.Cobalt, 4);
        s.Bold(Box(-92, 24, 184, 168, 22), 0xF4F6FF, 10);
    }

    private static void RobotFace(Sketch s)
    {
        // The green square that serves as the head covers sketch y from -116 to 4, and the eyes
        // and mouth have to stay inside it.
        s.Bold(Disc(26, -82, 15).Paired, Ink.White, 4);
        s.Flat(Disc(26, -82, 7).Paired, Ink.Dusk);
        s.Line("M-26-48Q0-28 26-48", Ink.Dusk, 7);
    }

    private static void Saucer(Sketch s)
    {
        // The post's top at -90 reaches into the yellow star, whose centre lies at -120.
        s.Bold(Tube("M90 170L130 272", 14).Paired + Box(-6, -90, 12, 70), Paints.Steel, 3);
        s.Flat(Arch(0, 130, 220, 170), Paints.Water.Light(0.6f));
        s.Saucer(0, 152, 400, 220, 192, Paints.Lilac);
    }
}
