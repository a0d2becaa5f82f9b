using SkiaSharp;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game420;

/// <summary>What the two hosts' book about ducks is made of, and how its pieces look.</summary>
internal static class DuckBook
{
    /// <summary>Around the spot that a line points to, wide enough to leave the duck's eye in sight.</summary>
    private const float Ring = 13;

    /// <summary>The last page is about something else.</summary>
    public static readonly (Thing Picture, Line Heading, Line Text)[] Pages =
    [
        (Pictures.Pond, new("Home", "Hogar"), new("Ducks swim on ponds.", "Los patos nadan en los estanques.")),
        (
            Pictures.Nest,
            new("Nests", "Nidos"),
            new("Ducks lay eggs in nests.", "La mamá pata pone sus huevos en un nido.")
        ),
        (Pictures.Worm, new("Food", "Comida"), new("Ducks eat worms.", "Los patos comen gusanos.")),
        (Pictures.Car, new("Cars", "Carros"), new("Cars drive on roads.", "Los carros van por la calle.")),
    ];

    /// <summary>
    /// Each with the place of its label and the spot that the label points to, from the duck's middle.
    /// </summary>
    public static readonly (Thing Part, Line Use, Vector2 Label, Vector2 Spot)[] Parts =
    [
        (
            Pictures.Wing.With(BrownWing),
            new("A duck flies with its wings.", "El pato vuela con las alas."),
            new(3, 1),
            new(0.3f, -0.2f)
        ),
        (
            Pictures.Eye.With(DucksEye),
            new("A duck sees with its eyes.", "El pato ve con los ojos."),
            new(-3, 0.2f),
            new(-0.46f, 1.09f)
        ),
        (
            Pictures.Feather,
            new("Feathers keep a duck dry.", "Las plumas mantienen seco al pato."),
            new(3, -0.9f),
            new(1.2f, -0.2f)
        ),
    ];

    /// <summary>The book once it is made, standing upright.</summary>
    public static readonly Sprite Cover = Composed.Drawn(
        "cover of the duck book",
        300,
        380,
        s =>
        {
            s.Bold(Box(-128, -176, 272, 362, 10), Ink.White, 4);
            s.Line("M136-160V176", Ink.Dusk.Alpha(0.25f), 3);
            s.Bold(Box(-142, -184, 272, 366, 14), new Ink(Palette.Green), 8);
            s.Flat(Box(-142, -184, 30, 366, 8), new Ink(Palette.Green).Dark(0.2f));
            s.Flat(Box(-96, -158, 206, 314, 12), Paints.Linen);
        }
    );

    /// <summary>One wide page of it, with room for three pictures.</summary>
    public static readonly Sprite Page = Composed.Drawn(
        "page of the duck book",
        640,
        272,
        s =>
        {
            s.Bold(Box(-312, -128, 624, 256, 14), new Ink(Palette.Green), 8);
            s.Flat(Box(-264, -108, 558, 216, 8), Paints.Linen);
            s.Flat(Box(-312, -128, 32, 256, 8), new Ink(Palette.Green).Dark(0.2f));
        }
    );

    public static readonly Sprite Lines = Drawn.Sprite(
        "lines from the labels",
        s =>
        {
            foreach (var (_, _, label, spot) in Parts)
            {
                var from = label * Screen.PixelsPerUnit - 84 * Math.Sign(label.X) * Vector2.UnitX;
                var to = spot * Screen.PixelsPerUnit;
                var end = to + Ring * Vector2.Normalize(from - to);
                s.Edge(Polygon(from.X, -from.Y, end.X, -end.Y), Paints.Cherry, 4);
                s.Edge(Disc(to.X, -to.Y, Ring), Paints.Cherry, 4);
            }
        }
    );

    /// <summary>A screen on a stand, with a call button under it.</summary>
    public static readonly Sprite Tablet = Drawn.Sprite(
        "calling tablet",
        s =>
        {
            s.Shadow(0, 196, 100);
            s.Line("M-30 130L-70 194M30 130L70 194", Paints.Timber.Dark(0.2f), 12);
            s.Bold(Box(-170, -140, 340, 280, 26), Ink.Dusk.Light(0.15f), 5);
            s.Fade(Box(-152, -122, 304, 212, 12), 0xD6F3FF, 0xA9DFFF);
            s.Bold(Disc(0, 114, 16), Paints.Mint, 2);
        }
    );

    /// <summary>The duck's face from close by.</summary>
    private static Sprite DucksEye =>
        Composed.Painted(
            "duck's eye",
            Thing.Size,
            Thing.Size,
            canvas =>
            {
                var s = new Sketch(canvas);
                var lens = Disc(0, 0, 61);
                s.Flat(lens, 0xD6F3FF);
                using (s.Within(lens))
                    canvas.DrawFitted(Pictures.Duck, Composed.Around(53, 86, 2.2f * Thing.Size, 2.2f * Thing.Size));
                s.Edge(Disc(15, -11, 10.5f), Ink.White, 5);
                s.Edge(lens, Ink.Dusk.Light(0.15f), 4);
            }
        );

    /// <summary>In the colour that it has on the duck.</summary>
    private static Sprite BrownWing =>
        Composed.Painted(
            "brown wing",
            Thing.Size,
            Thing.Size,
            canvas =>
            {
                using var filter = SKColorFilter.CreateBlendMode(new SKColor(0xFFD9A680), SKBlendMode.Modulate);
                using var paint = new SKPaint { ColorFilter = filter };
                canvas.SaveLayer(paint);
                canvas.DrawFitted(Pictures.Wing, Composed.Around(0, 0, Thing.Size, Thing.Size));
                canvas.Restore();
            }
        );

    /// <summary>A sentence in small print, on two lines.</summary>
    public static Sprite Print(string sentence) =>
        Composed.Painted(
            $"print '{sentence}'",
            160,
            64,
            canvas =>
            {
                var words = sentence.Split(' ');
                foreach (var (row, line) in words.Chunk((words.Length + 1) / 2).Index())
                    canvas.DrawFitted(Lettering.Of(string.Join(' ', line)), Composed.Around(0, 30 * row - 15, 158, 30));
            }
        );
}
