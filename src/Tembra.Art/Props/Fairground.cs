/*
 * Holds the drawings for fairs and parties: hat, tent, wheels, piñata, rocket and the face of a
 * wheel of fortune. Round things repeat one part drawn at the top or bottom, turning the sketch
 * about the origin by an equal share of 360 degrees each time. Wheels and their stands are
 * separate sprites that share the hub as origin, so a wheel can be laid over its stand. Stripes
 * are drawn too large and cut to shape by Within or an intersection.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What belongs to fairs and parties.</summary>
public static class Fairground
{
    /// <summary>A plain cone, with nothing round on it, so that it can stand for that shape.</summary>
    public static readonly Sprite PartyHat = Drawn.Sprite(
        "party hat",
        s =>
        {
            var cone = (Polygon(0, -104, 62, 44, -62, 44) + Oval(0, 44, 62, 17)).Rounded(3);
            s.Bold(cone, Rose, 6);
            // The bands run from -70 to 70, wider than the cone's 62 on each side, so the clip
            // gives them clean ends on the slanted edge.
            using (s.Within(cone))
                foreach (var level in (int[])[-74, -24, 26])
                    s.Flat(Tube($"M-70 {level - 14}Q0 {level + 22} 70 {level - 14}", 15), Lemon);
        }
    );

    /// <summary>For a picture of a party that lies across both pages of a book.</summary>
    public static readonly Sprite PartySheet = Composed.Drawn(
        "party sheet",
        624,
        268,
        s =>
        {
            var sheet = Box(-306, -128, 612, 256, 8);
            s.Bold(sheet, 0xE2F5FF, 2);
            using (s.Within(sheet))
                s.Flat(Oval(-170, 190, 330, 170) + Oval(200, 200, 340, 170), Grass.Light(0.55f));
            s.Flat(Box(-14, -128, 28, 256), Ink.Dusk.Alpha(0.06f));
            s.Line("M-290-114H290", Bark, 3);
            // Flag 5 hangs in the middle and the others 52 apart, from -260 to 260. A flag is 36
            // wide, which leaves gaps of 16.
            for (var flag = 0; flag < 11; flag++)
                s.Flat(Polygon(-18, 0, 18, 0, 0, 27).Moved(52 * (flag - 5), -113), new Ink(Hue.At(flag).Color));
        }
    );

    public static readonly Sprite Tent = Drawn.Sprite(
        "striped tent",
        s =>
        {
            var (roof, walls) = (Curve("M-128-126Q-40-160 0-226Q40-160 128-126Z"), Box(-108, -126, 216, 126));
            s.Shadow(0, 0, 150);
            s.Line("M0-220V-262", Bark, 5);
            s.Flat(Polygon(2, -262, 42, -250, 2, -238), Lemon);
            s.Bold(walls + roof, Linen, 5);
            // The outer stripes are centred on -96 and 96, so with a width of 24 they end exactly
            // at the walls' edges, 108 from the middle.
            using (s.Within(walls))
                for (var stripe = -2; stripe <= 2; stripe++)
                    s.Flat(Box(stripe * 48 - 12, -126, 24, 126), Cherry);
            // The stripes meet at -240, above the roof's peak at -226, so they still have some
            // width where the roof cuts them off.
            using (s.Within(roof))
                for (var stripe = -2; stripe <= 2; stripe++)
                    s.Flat(Polygon(0, -240, stripe * 52 - 13, -124, stripe * 52 + 13, -124), Cherry);
            s.Flat(Curve("M-34 0V-60Q0-104 34-60V0Z"), Cherry.Dark(0.5f));
            // Discs of radius 14 stand 28 apart and just touch, and the box keeps their lower
            // halves. The test against 0 also holds for negative flaps, where an odd remainder is
            // -1.
            for (var flap = -4; flap <= 4; flap++)
                s.Solid(Disc(flap * 28, -124, 14) & Box(-130, -124, 260, 20), flap % 2 == 0 ? Lemon : Cobalt, 2);
        }
    );

    public static readonly Sprite BigWheelStand = Drawn.Sprite(
        "big wheel's stand",
        s =>
        {
            s.Shadow(0, 356, 200);
            // The legs start at the hub and go down 340, which leaves room below the wheel, whose
            // lamps reach 254.
            s.Bold(Tube("M0 0L120 340", 22).Paired, Cobalt, 4);
            s.Bold(Box(-170, 332, 340, 24, 10), Steel, 4);
        }
    );

    public static readonly Sprite BigWheel = Drawn.Sprite(
        "big wheel",
        s =>
        {
            s.Edge(Disc(0, 0, 243), Cherry, 14);
            s.Edge(Disc(0, 0, 170), Ink.White, 6);
            for (var spoke = 0; spoke < 16; spoke++)
                using (s.At(0, 0, degrees: 22.5f * spoke))
                {
                    s.Line("M0 0V-243", Ink.White, 5);
                    s.Bold(Disc(0, -243, 11), Bright(spoke), 0);
                }
        }
    );

    public static readonly Sprite StandingBigWheel = Composed.Painted(
        "big wheel on its stand",
        520,
        640,
        canvas =>
        {
            // The stand goes first, behind the wheel. Each part's centre is worked out from its
            // pivot, with Y counted upwards, so that both hubs land on (0, -56). From there the
            // wheel reaches up to about -310 and the stand down to 300, inside the half height of
            // 320.
            foreach (var part in (Sprite[])[BigWheelStand, BigWheel])
                part.Draw(
                    canvas,
                    Composed.Around(
                        part.PixelSize.X * (0.5f - part.Pivot.X),
                        part.PixelSize.Y * (part.Pivot.Y - 0.5f) - 56,
                        part.PixelSize.X,
                        part.PixelSize.Y
                    )
                );
        }
    );

    public static readonly Sprite ShapeWheelStand = Drawn.Sprite(
        "stand of the shape wheel",
        s =>
        {
            s.Shadow(0, 262, 130);
            s.Bold(Tube("M0 0L84 258", 22).Paired, Bark, 5);
        }
    );

    public static readonly Sprite ShapeWheel = Drawn.Sprite(
        "shape wheel",
        s =>
        {
            s.Bold(Disc(0, 0, 184), Cherry, 8);
            for (var peg = 0; peg < 12; peg++)
                using (s.At(0, 0, degrees: 30 * peg))
                    s.Solid(Disc(0, 158, 13), peg % 2 == 0 ? Lemon : Ink.White);
            s.Flat(Disc(0, 0, 132), Linen);
        }
    );

    /// <summary>A star of paper, on a short string.</summary>
    public static Sprite Pinata =>
        Drawn.Sprite(
            "piñata",
            s =>
            {
                const int Points = 7;
                s.Line("M0-150V-212", Bark, 5);
                // The points' lower corners lie about 60 from the centre, so the disc of radius 74
                // must follow to hide them. The float 360f keeps the seven turns even, at about
                // 51.4 degrees.
                for (var point = 0; point < Points; point++)
                    using (s.At(0, 0, degrees: 360f * point / Points))
                    {
                        var paint = Bright(point);
                        s.Line("M0-146L-12-178M0-146V-182M0-146L12-178", paint.Light(0.3f), 5);
                        s.Bold(Polygon(-34, -50, 0, -152, 34, -50).Rounded(3), paint, 5);
                        s.Flat(Polygon(-23, -83, -17, -101, 17, -101, 23, -83), Linen);
                    }
                s.Bold(Disc(0, 0, 74), Lemon, 8);
                s.Edge(Disc(0, 0, 52), Cherry, 13);
                s.Edge(Disc(0, 0, 29), Cobalt, 13);
                s.Flat(Disc(0, 0, 12), Mint);
            }
        );

    public static Sprite Firework =>
        Drawn.Sprite(
            "firework rocket",
            s =>
            {
                s.Bold(Box(-4, 20, 8, 70, 3), Timber, 2);
                s.Bold(Box(-26, -50, 52, 86, 8), Linen, 5);
                s.Flat(
                    Polygon(-26, -22, 26, -40, 26, -22, -26, -4) + Polygon(-26, 14, 26, -4, 26, 14, -26, 32),
                    Cherry
                );
                s.Bold(Polygon(-38, -48, 0, -96, 38, -48).Rounded(3), Cobalt, 5);
            }
        );

    public static Holder Cabin(Hue hue) =>
        new(
            $"{hue} wheel cabin",
            190,
            210,
            Composed.Around(0, 16, 126, 126),
            s =>
            {
                var paint = new Ink(hue.Color);
                s.Bold(Box(-84, -62, 168, 162, 34), paint, 6);
                // Its centre is (0, 16), like that of the Holder's area of 126 by 126, which fits
                // inside it.
                s.Flat(Box(-70, -52, 140, 136, 24), new Ink(Palette.Paper));
                s.Bold(Curve("M-92-56Q-70-100 0-100T92-56Z"), paint.Dark(0.1f), 5);
            }
        );

    /// <summary>The bright face of a wheel of fortune, about the origin.</summary>
    public static void Spinner(this Sketch s, float radius, int slices)
    {
        s.Bold(Disc(0, 0, radius), Linen, 4);
        // Half the width of a slice at the full radius, so that neighbours meet without a gap:
        // with 8 slices and a radius of 100 it is about 41.4. This needs at least 3 slices, as the
        // tangent has no finite value at 2. The intersection then rounds the slices off at 0.9 of
        // the radius and leaves a pale rim.
        var reach = radius * MathF.Tan(MathF.PI / slices);
        for (var slice = 0; slice < slices; slice++)
            using (s.At(0, 0, degrees: 360f * slice / slices))
                s.Flat(Polygon(0, 0, -reach, -radius, reach, -radius) & Disc(0, 0, radius * 0.9f), Bright(slice));
    }
}
