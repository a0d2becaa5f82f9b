/*
 * Draws frames for options as everyday objects: a body in the given hue round a light area that
 * takes the content. The public methods pass a size, the rectangle of that area, a drawing routine
 * and a posture to Make, which wraps them in a Holder. The origin is the middle of the picture and
 * y grows downwards, so that a height of 290 reaches from -145 to 145. Later shapes cover earlier
 * ones, so the order of calls in a routine decides what is in front.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Kit.Options;

/// <summary>Everyday things with a large light face, to serve as frames that change colour.</summary>
public static class FrameProps
{
    private static readonly Ink Paper = new(Palette.Paper);

    public static Holder Easel(Hue hue) =>
        Make(
            hue,
            "easel",
            230,
            290,
            0,
            -40,
            168,
            146,
            (s, ink) =>
            {
                // The legs come first, so that the board hides their upper parts. The tray comes
                // last: it starts at 52 and covers the board's lower edge at 55.
                s.Bold(Tube("M14-134L84 136", 14).Paired, Paints.Timber, 3);
                Board(s, ink, -40, 214, 190, corner: 8);
                s.Bold(Box(-110, 52, 220, 16, 6), Paints.Timber, 4);
            }
        );

    public static Holder Billboard(Hue hue) =>
        Make(
            hue,
            "billboard",
            240,
            240,
            0,
            -30,
            180,
            124,
            (s, ink) =>
            {
                // The post starts at 0, far behind the board, whose lower edge is at -30 + 85 =
                // 55, so no gap shows between them.
                s.Bold(Box(-11, 0, 22, 116, 6), Paints.Bark, 4);
                Board(s, ink, -30, 228, 170, corner: 26);
            }
        );

    public static Holder Monitor(Hue hue) =>
        Make(
            hue,
            "monitor",
            230,
            236,
            0,
            -22,
            160,
            132,
            (s, ink) =>
            {
                // The neck runs from 60 to 104. Its top goes behind the screen, which ends at 69,
                // and its lower end overlaps the foot, which begins at 96.
                s.Bold(Box(-16, 60, 32, 44) + Box(-60, 96, 120, 18, 9), Paints.Steel, 3);
                Board(s, ink, -22, 218, 182, corner: 34);
            }
        );

    public static Holder Photo(Hue hue) =>
        Make(
            hue,
            "photo",
            220,
            250,
            0,
            8,
            156,
            156,
            (s, ink) =>
            {
                s.Bold(Box(-104, -98, 208, 218, 6), ink, 5);
                // The middle of this paper is at -80 + 88 = 8, the y given for the face. Its 176
                // against the face's 156 leaves a margin of 10 all round, so both must be moved
                // together.
                s.Flat(Box(-88, -80, 176, 176, 3), Paper);
                s.Bold(Box(-8, -122, 16, 40, 5), Paints.Timber, 2);
            },
            Posture.Lies
        );

    /// <summary>Of seeds, and pegged on a line.</summary>
    public static Holder Packet(Hue hue) => Packet(hue, isPegged: true);

    /// <summary>Of seeds, and standing by itself.</summary>
    public static Holder LoosePacket(Hue hue) => Packet(hue, isPegged: false);

    /// <summary>
    /// The flag changes name, peg and posture together, since a packet without its peg has to stand
    /// by itself.
    /// </summary>
    private static Holder Packet(Hue hue, bool isPegged) =>
        Make(
            hue,
            isPegged ? "packet" : "loose packet",
            190,
            250,
            0,
            4,
            126,
            126,
            (s, ink) =>
            {
                s.Bold(Box(-88, -108, 176, 228, 10), ink, 6);
                s.Flat(Box(-72, -68, 144, 144, 22), Paper);
                s.Line("M-86-86H86", ink.Dark(0.3f), 3);
                // Three seeds: the oval at 24 gets a mirror image at -24, while the one at 0 falls
                // upon its own.
                s.Flat((Oval(24, 98, 6, 10) + Oval(0, 98, 6, 10)).Paired, Paper);
                if (isPegged)
                    s.Bold(Box(-7, -122, 14, 34, 5), Paints.Timber, 2);
            },
            isPegged ? Posture.Lies : Posture.Stands
        );

    public static Holder Banner(Hue hue) =>
        Make(
            hue,
            "banner",
            240,
            250,
            0,
            -20,
            180,
            150,
            (s, ink) =>
            {
                s.Bold(Polygon(-112, -118, 112, -118, 112, 84, 0, 118, -112, 84).Rounded(3), ink, 6);
                s.Flat(Box(-98, -103, 196, 168, 8), Paper);
                // Sits in the pointed tip, from 75 to 105, clear of the paper, which ends at -103
                // + 168 = 65.
                s.Flat(Forms.Star(0, 90, 15), Paper);
            },
            Posture.Lies
        );

    public static Holder Porthole(Hue hue) =>
        Make(
            hue,
            "porthole",
            210,
            210,
            0,
            0,
            112,
            112,
            (s, ink) =>
            {
                s.Bold(Disc(0, 0, 101), ink, 6);
                // The square face of 112 just fits this round pane: half its diagonal is 56 ×
                // 1.414, about 79, against a radius of 80.
                s.Fade(Disc(0, 0, 80), Ink.White, 0xD6F3FF);
                // Each bolt is drawn at the top and turned about the middle; eight steps of 45
                // degrees close the circle. At 90 from the middle they lie on the ring between the
                // pane's 80 and the rim's 101.
                for (var bolt = 0; bolt < 8; bolt++)
                    s.Put(one => one.Flat(Disc(0, -90, 4.5f), ink.Light(0.7f)), 0, 0, degrees: bolt * 45);
            },
            Posture.Lies
        );

    public static Holder Globe(Hue hue) =>
        Make(
            hue,
            "snow globe",
            200,
            232,
            0,
            -18,
            124,
            124,
            (s, ink) =>
            {
                s.Fade(Disc(0, -18, 93), Ink.White, 0xD6F3FF);
                s.Edge(Disc(0, -18, 93), ink, 8);
                s.Line("M-74-44Q-66-74-40-88", Ink.White, 8);
                // Drawn after the glass, whose lowest point is -18 + 93 = 75, so that the base,
                // from 66 on, hides it and the globe seems to sit in it.
                s.Bold(Polygon(-58, 66, 58, 66, 76, 108, -76, 108).Rounded(4), ink, 6);
            }
        );

    public static Holder Kite(Hue hue) =>
        Make(
            hue,
            "kite",
            240,
            310,
            0,
            -34,
            112,
            112,
            (s, ink) =>
            {
                // The tail starts at 90, just inside the lower tip at 92, and is drawn before the
                // kite, which covers the join.
                s.Line("M0 90Q-26 112 0 126T-6 152", Ink.Dusk.Light(0.35f), 3);
                // The corners are given crosswise, so that the outline crosses itself at (-11,
                // 118) and makes the two wings of a bow. The tail passes through about that point.
                s.Bold(Polygon(-28, 108, 6, 128, 6, 108, -28, 128), ink, 1);
                s.Bold(Polygon(0, -148, 113, -40, 0, 92, -113, -40).Rounded(3), ink, 7);
                // At -34 the disc's middle is about 82 from the upper and the lower edges alike,
                // so a radius of 74 leaves an even border of colour.
                s.Flat(Disc(0, -34, 74), Paper);
            },
            Posture.Floats
        );

    public static Holder Crate(Hue hue) =>
        Make(
            hue,
            "painted crate",
            210,
            196,
            0,
            0,
            138,
            126,
            (s, ink) =>
            {
                s.Bold(Box(-101, -94, 202, 188, 10), ink, 6);
                s.Flat(Box(-80, -72, 160, 144, 4), Paints.Linen);
                // The lines run along the panel's upper and lower edges, at -72 and 72, and go on
                // across the frame like joints between boards.
                s.Line("M-99-72H99M-99 72H99", ink.Dark(0.4f), 3);
                s.Flat((Disc(89, -83, 4) + Disc(89, 83, 4)).Paired, ink.Dark(0.6f));
            }
        );

    public static Holder Present(Hue hue) =>
        Make(
            hue,
            "present",
            210,
            236,
            0,
            36,
            136,
            116,
            (s, ink) =>
            {
                s.Bold(Oval(34, -92, 34, 19).Turned(-24).Paired, Paints.Lemon, 4);
                Board(s, ink, 34, 186, 160, corner: 8);
                // The lid ends at -40 and so covers the top of the box, which begins at 34 - 80 =
                // -46, as well as the lower parts of the bow drawn before.
                s.Bold(Box(-101, -76, 202, 36, 7), ink, 5);
                s.Flat(Box(-13, -82, 26, 42, 4), Paints.Lemon);
            }
        );

    public static Holder Pail(Hue hue) =>
        Make(
            hue,
            "pail",
            200,
            230,
            0,
            36,
            100,
            108,
            (s, ink) =>
            {
                // The control points at -130 lie outside the picture, which ends at -115, but the
                // curve itself rises only to a quarter of -44 plus three quarters of -130, about
                // -108. Its ends are hidden by the rim drawn later.
                s.Line("M-82-44C-82-130 82-130 82-44", Paints.Steel, 7);
                s.Bold(Polygon(-86, -40, 86, -40, 68, 108, -68, 108).Rounded(3), ink, 8);
                s.Bold(Box(-96, -54, 192, 22, 10), ink.Light(0.2f), 3);
                s.Flat(Box(-56, -22, 112, 116, 22), Paper);
            }
        );

    public static Holder MagicHat(Hue hue) =>
        Make(
            hue,
            "magic hat",
            220,
            310,
            0,
            -56,
            124,
            124,
            (s, ink) =>
            {
                s.Fade(Disc(0, -56, 92), Ink.White, 0xF1E3FF);
                s.Edge(Disc(0, -56, 92), ink, 8);
                s.Bold(Polygon(-58, 50, 58, 50, 66, 148, -66, 148).Rounded(3), ink, 8);
                s.Flat(Box(-61, 66, 122, 18), ink.Light(0.6f));
                // The hat stands upside down, so its brim is on top. It comes last to cover the
                // body's upper edge at 50, and begins at 36, just where the ball ends (-56 + 92).
                s.Bold(Box(-104, 36, 208, 24, 12), ink, 4);
            }
        );

    public static Holder Dish(Hue hue) =>
        Make(
            hue,
            "dish",
            210,
            210,
            0,
            0,
            116,
            116,
            (s, ink) =>
            {
                // Rounding softens the star's points into a wavy rim, and the paper disc hides all
                // but that rim.
                s.Bold(Forms.Star(0, 0, 94, 16, 0.93f).Rounded(7), ink, 5);
                s.Flat(Disc(0, 0, 80), Paper);
            },
            Posture.Lies
        );

    /// <summary>
    /// The face is taken as given and not measured from the drawing, so whoever moves the light
    /// area in a routine must change x, y and the face's size too. The ink is made from the hue
    /// whenever the routine runs.
    /// </summary>
    private static Holder Make(
        Hue hue,
        string name,
        float width,
        float height,
        float x,
        float y,
        float faceWidth,
        float faceHeight,
        Action<Sketch, Ink> draw,
        Posture posture = Posture.Stands
    ) =>
        new(
            $"{hue} framed {name}",
            width,
            height,
            Composed.Around(x, y, faceWidth, faceHeight),
            s => draw(s, new Ink(hue.Color)),
            posture
        );

    /// <summary>
    /// Draws a coloured panel with its middle at x = 0 and the given y, and paper inset by the rim
    /// on all sides. For the easel, 214 by 190 at -40 leaves paper of 184 by 160, from -120 to 40,
    /// round a face of 168 by 146. Both sides must exceed 30, or no paper is left.
    /// </summary>
    private static void Board(Sketch s, Ink ink, float y, float width, float height, float corner)
    {
        const float Rim = 15;
        s.Bold(Box(-width / 2, y - height / 2, width, height, corner), ink, 5);
        s.Flat(Box(Rim - width / 2, y + Rim - height / 2, width - 2 * Rim, height - 2 * Rim, corner * 0.6f), Paper);
    }
}
