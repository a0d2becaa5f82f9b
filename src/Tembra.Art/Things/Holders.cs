/*
 * Makes the holders, each a drawing together with the rectangle in it that is kept for an answer.
 * Sizes and coordinates are in pixels from the middle of the drawing, with y down, and a later
 * shape covers an earlier one, so the order of calls in a drawing matters. Holders of one look are
 * static fields, while those that come in colours are methods that make a new holder from a Hue at
 * each call. When artwork moves, its face rectangle has to be moved by hand, since nothing ties
 * the two together. All is put together anew whenever it is read.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Composed;

namespace Tembra.Art.Things;

/// <summary>
/// What answers sit on, so that a game on a pond looks unlike a game in a kitchen. See also <see cref="Cards"/>.
/// </summary>
public static class Holders
{
    /// <summary>
    /// Shirts and Pegs share this size, so the pegs keep their place when the one picture is laid
    /// over the other at the same scale.
    /// </summary>
    private const int ShirtWidth = 210;
    private const int ShirtHeight = 190;

    /// <summary>
    /// These inks stay above the holders because static fields are set in the order of the text; a
    /// drawing that ran during that setup would otherwise find them unset.
    /// </summary>
    private static readonly Ink Wood = new(Palette.Wood);
    private static readonly Ink Paper = new(Palette.Paper);
    private static readonly Ink Shine = Ink.White.Alpha(0.65f);

    public static readonly Holder Bubble = new(
        "bubble",
        180,
        180,
        Around(0, 0, 126, 126),
        s =>
        {
            // The cast is needed because Alpha is called on the colour itself, and a bare number
            // is turned into an Ink only where an Ink is expected. Both ends of the fade are
            // slightly see-through, so the background shows in the bubble.
            s.Fade(Disc(0, 0, 86), Ink.White.Alpha(0.92f), ((Ink)0xC4ECFF).Alpha(0.92f));
            s.Edge(Disc(0, 0, 86), 0x6CC4F0, 5);
            s.Line("M-68-26Q-60-52-38-64", Ink.White, 8);
            s.Line("M70 24Q62 50 40 63", 0xF0C4F5, 5);
        },
        Posture.Floats
    );

    /// <summary>
    /// The puffs are read in threes, as x, y and radius: six form a ring, and the seventh, 50 wide
    /// about the middle, fills the hole between them.
    /// </summary>
    public static readonly Holder Cloud = new(
        "cloud",
        250,
        170,
        Around(0, -3, 160, 122),
        s =>
            s.Bold(
                Puffs(-78, 22, 43, -42, -26, 46, 26, -28, 53, 80, 20, 41, 34, 40, 41, -28, 40, 41, 0, 0, 50),
                0xFAFDFF,
                8
            ),
        Posture.Floats
    );

    public static readonly Holder LilyPad = new(
        "lily pad",
        220,
        160,
        Around(-6, -2, 124, 100),
        s =>
        {
            s.Flat(Oval(0, 20, 109, 58), Ink.White.Alpha(0.3f));
            // The wedge has its tip at (62, 18) inside the pad and its other two corners outside,
            // so the cut opens through the rim.
            var pad = Oval(0, 4, 100, 66) - Polygon(62, 18, 120, 12, 100, 56);
            s.Bold(pad, 0x7FD65A, 8);
            s.Flat(Oval(-5, 1, 78, 55), 0xF4FFE4);
            // The petals go from the outermost pair inwards, so the upright one, which has a paler
            // pink, ends up in front.
            foreach (var lean in new[] { -64, 64, -32, 32, 0 })
                s.Bold(Leaf(74, -26, 32, lean), lean == 0 ? 0xFFD3E6 : 0xFF9CC8, 2);
        },
        Posture.Floats
    );

    public static readonly Holder Crate = new(
        "crate",
        180,
        170,
        Around(0, 0, 118, 108),
        s =>
        {
            // The panel drawn next lies 20 inside this box on every side, which leaves the wooden
            // border, and the face lies 7 inside the panel.
            s.Bold(Box(-86, -81, 172, 162, 10), Wood.Dark(0.1f), 6);
            s.Flat(Box(-66, -61, 132, 122, 4), Wood.Light(0.55f));
            s.Line("M-64-20H64M-64 20H64", Wood.Light(0.3f), 2.5f);
            s.Line("M-84-61H84M-84 61H84", Wood.Dark(0.4f), 3);
            // Paired adds the mirror image across the vertical middle, so two nails at x 75 become
            // four.
            s.Flat((Disc(75, -71, 3.5f) + Disc(75, 71, 3.5f)).Paired, Wood.Dark(0.6f));
        }
    );

    public static readonly Holder Plate = new(
        "plate",
        210,
        176,
        Around(0, -2, 140, 122),
        s =>
        {
            s.Bold(Oval(0, 0, 101, 84), Ink.White, 6);
            s.Edge(Oval(0, -2, 90, 73), 0x6CB8F0, 5);
            s.Flat(Oval(0, -2, 76, 61), 0xE3EBF5);
            // Set 1 right and 3 down from the grey oval and a little smaller, it leaves 6 of grey
            // at the top and none at the bottom, which makes the plate look hollow.
            s.Flat(Oval(1, 1, 74, 58), 0xFAFCFF);
        },
        Posture.Lies
    );

    public static readonly Holder Stone = new(
        "stone",
        200,
        160,
        Around(-2, 0, 122, 108),
        s =>
        {
            s.Bold(
                Curve("M-94 30C-98-30-56-76 0-75C60-78 98-26 95 32C94 68 60 75 0 75C-60 75-92 68-94 30Z"),
                0xCBD2DC,
                13
            );
            s.Line("M-72-16Q-62-46-36-58", Shine, 6);
            // The specks lie outside the face, which runs from x -63 to 59, so they do not get
            // under an answer.
            s.Flat(Disc(72, 16, 4) + Disc(64, 34, 6) + Disc(-70, 40, 4), 0xA9B2C0);
        }
    );

    public static readonly Holder Shell = new(
        "shell",
        200,
        180,
        Around(0, -10, 112, 104),
        s =>
        {
            Ink pearl = 0xFFD9CF;
            s.Bold(Box(-36, 54, 72, 31, 12), pearl.Dark(0.08f), 4);
            var fan = Puffs(-66, 2, 30, -56, -36, 30, -22, -55, 30, 22, -55, 30, 56, -36, 30, 66, 2, 30);
            // Six puffs make the scalloped rim and the polygon fills the body below them. Joined
            // first, they get one outline, and they cover the top of the hinge drawn before.
            s.Bold(fan + Polygon(0, 80, -86, 24, -50, -50, 50, -50, 86, 24), pearl, 7);
            s.Line("M0 70V-70M-4 70L-42-58M4 70L42-58M-8 68L-76-18M8 68L76-18", 0xF9C0B4, 3);
        }
    );

    /// <summary>
    /// Within this class the bare name Star also belongs to this holder, so the shape is called
    /// through Forms. With a waist of 0.6 its inner corners stay about 55 from the centre (0.6 *
    /// 92), which leaves a broad body for the answer.
    /// </summary>
    public static readonly Holder Star = new(
        "star",
        210,
        200,
        Around(0, 10, 96, 92),
        s => s.Bold(Forms.Star(0, 8, 92, waist: 0.6f).Rounded(12), 0xFFE25E, 8),
        Posture.Floats
    );

    public static readonly Holder Leaf = new(
        "leaf",
        230,
        160,
        Around(2, 0, 116, 100),
        s =>
        {
            // The stalk comes before the blade, which then covers its lower end.
            s.Bold(Tube("M-60-74Q-66-58-80-44", 9), 0x5DB043, 2);
            s.Bold(Curve("M-92-44C-30-92 104-80 108 44C20 100-104 66-92-44Z"), 0xA8E06E, 9);
            s.Line("M-86-38Q0-14 96 36M-40-20L-16-50M18 2L40-34M-40-20L-46 26M18 2L10 50", 0x8ECD58, 3.5f);
        },
        Posture.Lies
    );

    public static readonly Holder Egg = new(
        "egg",
        156,
        196,
        Around(0, 16, 100, 104),
        s =>
        {
            s.Bold(
                Curve("M0-94C42-94 74-20 74 24C74 68 42 94 0 94C-42 94-74 68-74 24C-74-20-42-94 0-94Z"),
                0xFFF3DC,
                10
            );
            // The speckles stop at y -36 at the lowest (-40 plus a radius of 4), just where the
            // face begins (16 - 52).
            s.Flat(Disc(-14, -66, 7) + Disc(14, -56, 5) + Disc(-36, -40, 4), 0xF0D3A4);
        }
    );

    public static readonly Holder Apple = new(
        "apple",
        180,
        196,
        Around(0, 20, 96, 96),
        s =>
        {
            s.Bold(Tube("M0-50Q-2-76-12-88", 10), 0x8D5A3B, 2);
            s.Bold(Forms.Leaf(2, -66, 54, 66), 0x6CC644, 4);
            // Only the right half is written out. It starts and ends at x 0, so the mirrored half
            // joins it without a gap; the flesh below is made the same way.
            s.Bold(Curve("M0-52C40-76 88-52 86 8C84 64 44 102 0 88Z").Paired, 0xF24B48, 9);
            s.Flat(Curve("M0-36C30-52 68-36 67 10C66 54 34 82 0 72Z").Paired, 0xFFF4D6);
        }
    );

    public static readonly Holder Cookie = new(
        "cookie",
        176,
        176,
        Around(0, 0, 100, 100),
        s =>
        {
            s.Bold(Disc(0, 0, 84), 0xE8B269, 7);
            s.Flat(Forms.Star(0, -1, 58, 12, 0.9f).Rounded(7), 0xFFF4E3);
            // Chips stand 40 degrees apart, with 9 more for the odd ones, so the gaps alternate
            // between 49 and 31 (0, 49, 80, 129) and look scattered. At 74 from the middle they
            // lie between the icing and the rim.
            for (var chip = 0; chip < 9; chip++)
                s.Put(crumb => crumb.Flat(Oval(0, -74, 6, 4), 0x6B3F26), 0, 0, degrees: chip * 40 + chip % 2 * 9);
        }
    );

    public static readonly Holder IceBlock = new(
        "ice block",
        184,
        170,
        Around(-6, 10, 116, 108),
        s =>
        {
            s.Bold(Polygon(-80, -48, -58, -74, 80, -74, 80, 48, 60, 74, -80, 74).Rounded(8), 0xA9E0F7, 3);
            // The front of the block, set to the lower left of the body, so that the body shows as
            // a top and a right side. The face is placed on this front and not on the middle of
            // the picture.
            s.Fade(Box(-84, -54, 150, 132, 10), 0xF2FBFF, 0xCBEEFC);
            s.Line("M-72-18V-42H-50M-46-67H30", Ink.White, 6);
        }
    );

    public static readonly Holder Frame = new(
        "frame",
        200,
        180,
        Around(0, 0, 136, 116),
        s =>
        {
            s.Bold(Box(-96, -86, 192, 172, 8), new Ink(Palette.Gold), 6);
            s.Bold(Box(-75, -65, 150, 130, 3), Paper, 0);
            s.Flat((Disc(85, -75, 5) + Disc(85, 75, 5)).Paired, 0xFFF0B8);
        }
    )
    {
        // The constructor does not take this, so it is set here; the other holders in this class
        // leave it false.
        IsFlat = true,
    };

    /// <summary>What the host says, or anyone else to the lower left.</summary>
    public static readonly Holder SpeechBubble = SpeechBubbleOf(-1);

    /// <summary>One of each kind.</summary>
    public static IEnumerable<Holder> All =>
        [
            .. new[] { Bubble, Cloud, LilyPad, Crate, Plate, Stone, Shell, Star, Leaf, Egg, Apple, Cookie },
            .. new[] { IceBlock, Frame, SpeechBubble, Sign() },
            .. new[] { Balloon, Flower, Block, Flag, Fish, TrainCar, Planet, Gem, Shirt }.Select(
                (make, index) => make(Hue.At(index))
            ),
        ];

    /// <param name="speaker">
    /// Where its tail points: -1 far to the lower left, 0 straight down, 1 far to the lower right.
    /// </param>
    public static Holder SpeechBubbleOf(float speaker) =>
        new(
            $"speech bubble {speaker}",
            240,
            190,
            Around(0, -18, 186, 116),
            s =>
            {
                // The further the tail leans, the less deep it reaches: at 0 the tip is (0, 92),
                // at -1 it is (-114, 86). Beyond 1 either way it soon leaves the canvas, whose
                // half width is 120.
                var (root, tip, lowest) = (70 * speaker, 114 * speaker, 92 - 6 * Math.Abs(speaker));
                // The invariant culture keeps the decimal point in every locale; a decimal comma
                // would split a number in the path. For -1 this gives "M-91 48Q-96 74 -114 86Q-70
                // 84 -49 48Z".
                var tail = FormattableString.Invariant(
                    $"M{root - 21} 48Q{root - 18 + 8 * speaker} 74 {tip} {lowest}Q{root + 14 + 14 * speaker} 84 {root + 21} 48Z"
                );
                // The tail starts at y 48 and the box ends at 55, so the two overlap and merge
                // into one shape.
                s.Bold(Box(-116, -91, 232, 146, 44) + Curve(tail), Ink.White, 0);
            },
            Posture.Floats
        );

    /// <summary>A board on a post, to stand on the ground.</summary>
    public static Holder Sign(float width = 200) =>
        new(
            $"sign {width}",
            width,
            220,
            Around(0, -34, width - 48, 94),
            s =>
            {
                s.Bold(Box(-11, -106, 22, 212, 6), Wood.Dark(0.25f), 4);
                // Board, panel and face all follow from the width: at 200 the board is 192 wide
                // and the face 152. The width must be more than 48, or no room is left for an
                // answer.
                s.Bold(Box(4 - width / 2, -98, width - 8, 130, 14), Wood, 5);
                s.Flat(Box(16 - width / 2, -88, width - 34, 108, 8), Wood.Light(0.68f));
                s.Bold(Box(-26, 94, 52, 13, 5), Wood.Dark(0.35f), 3);
            }
        );

    public static Holder Balloon(Hue hue) =>
        new(
            $"{hue} balloon",
            164,
            260,
            Around(0, -42, 100, 104),
            s =>
            {
                s.Line("M0 60Q-14 80 0 96T-2 126", Ink.Dusk.Light(0.35f), 3);
                // The knot reaches up to y 46, under the balloon that ends at 52, and hides the
                // start of the string.
                s.Bold(Polygon(0, 46, 10, 64, -10, 64).Rounded(2), hue.Ink, 2);
                s.Bold(Curve("M0-126C52-126 78-88 78-48C78 2 36 52 0 52Z").Paired, Pastel(hue), 10);
                s.Line("M-58-66Q-52-96-28-108", Shine, 8);
            },
            Posture.Floats
        );

    public static Holder Flower(Hue hue) =>
        new(
            $"{hue} flower",
            190,
            260,
            Around(0, -36, 88, 88),
            s =>
            {
                s.Bold(
                    Tube("M0 30Q-6 80 0 122", 11) + Forms.Leaf(-2, 112, 62, 58) + Forms.Leaf(-2, 104, 54, -62),
                    0x5DBB46,
                    3
                );
                // Each petal is drawn 62 above the flower's centre and then turned about it; eight
                // steps of 45 degrees close the ring. The disc drawn afterwards covers the petals'
                // inner ends.
                for (var petal = 0; petal < 8; petal++)
                    s.Put(one => one.Bold(Oval(0, -62, 27, 28), hue.Ink, 4), 0, -36, degrees: petal * 45);
                s.Bold(Disc(0, -36, 58), 0xFFF3B8, 4);
            }
        );

    public static Holder Block(Hue hue) =>
        new(
            $"{hue} block",
            170,
            170,
            Around(-10, 10, 100, 100),
            s =>
            {
                // This dark outline is left showing only as the right side. The lighter top and
                // the plain front go over it, and the front is centred on (-10, 10), just like the
                // face.
                s.Bold(Polygon(-76, -56, -54, -76, 76, -76, 76, 54, 56, 76, -76, 76).Rounded(5), hue.Ink.Dark(0.2f), 0);
                s.Flat(Polygon(-76, -58, -54, -79, 78, -79, 58, -58), hue.Ink.Light(0.4f));
                s.Flat(Box(-81, -61, 142, 142, 6), hue.Ink);
                s.Flat(Box(-68, -48, 116, 116, 8), Paper);
            }
        );

    public static Holder Flag(Hue hue) =>
        new(
            $"{hue} flag",
            190,
            230,
            Around(8, -34, 112, 96),
            s =>
            {
                s.Bold(Curve("M-74-92Q-34-108 8-94T90-96V20Q50 36 8 22T-74 24Z"), Pastel(hue), 6);
                // The pole comes after the cloth so that it covers the cloth's straight edge at x
                // -74.
                s.Bold(Tube("M-78-96V106", 10) + Disc(-78, -101, 10), Wood, 3);
            }
        );

    public static Holder Fish(Hue hue) =>
        new(
            $"{hue} fish",
            250,
            170,
            Around(-2, 2, 96, 96),
            s =>
            {
                // Tail and fin go first, and the body overlaps them: the tail starts at x 60,
                // while the body reaches 84.
                s.Bold(Curve("M60 0Q90-52 120-50Q104 0 120 50Q90 52 60 0Z") + Forms.Leaf(-30, -46, 70, 74), hue.Ink, 5);
                s.Bold(Curve("M-120 6C-92-88 46-88 84 2C46 92-92 92-120 6Z"), Pastel(hue), 9);
                s.Flat(Disc(-76, -14, 13), Ink.White);
                // The small disc cut out of the pupil lets the white of the eye through as a
                // glint.
                s.Flat(Disc(-78, -13, 7.5f) - Disc(-81, -16, 2.5f), Ink.Dusk);
                s.Line("M-108 18Q-96 28-82 20", hue.Ink.Dark(0.6f), 4);
            },
            Posture.Floats
        );

    public static Holder TrainCar(Hue hue) =>
        new(
            $"{hue} train car",
            220,
            190,
            Around(0, -16, 140, 100),
            s =>
            {
                // The bar reaches x 109 on both sides, past the body that ends at 90, and so shows
                // as a coupling.
                s.Flat(Tube("M-104 48H104", 10), 0x4A4660);
                s.Bold(Box(-90, -82, 180, 140, 12), hue.Ink, 6);
                s.Bold(Box(-98, -91, 196, 17, 8), hue.Ink.Dark(0.25f), 2);
                s.Flat(Box(-77, -67, 154, 104, 10), Paper);
                s.Bold(Disc(52, 67, 24).Paired, 0x56526E, 3);
                s.Flat(Disc(52, 67, 10).Paired, new Ink(Palette.Gold));
            }
        );

    public static Holder Planet(Hue hue) =>
        new(
            $"{hue} planet",
            240,
            170,
            Around(0, -8, 100, 96),
            s =>
            {
                var ring = (Oval(0, 22, 116, 36) - Oval(0, 18, 96, 26)).Turned(-10);
                s.Bold(ring, 0xFFE08A, 2);
                s.Bold(Disc(0, 0, 80), Pastel(hue), 10);
                // The ring is drawn whole, then covered by the globe, then drawn again only below
                // a slanted line, so it passes behind and in front. That line rises 42 over 240,
                // about 10 degrees, to match the ring's tilt; change both together.
                using (s.Within(Polygon(-120, 46, 120, 4, 120, 85, -120, 85)))
                    s.Bold(ring, 0xFFE08A, 2);
            },
            Posture.Floats
        );

    public static Holder Gem(Hue hue) =>
        new(
            $"{hue} gem",
            190,
            176,
            Around(0, 0, 98, 98),
            s =>
            {
                s.Bold(
                    Polygon(-42, -79, 42, -79, 86, -34, 86, 34, 42, 79, -42, 79, -86, 34, -86, -34).Rounded(4),
                    hue.Ink,
                    8
                );
                // Eight facet edges, each from a corner of the outer shape to the matching corner
                // of the inner one drawn next, so the three lists of points must change together.
                s.Line(
                    "M-42-79L-30-58M42-79L30-58M86-34L63-25M86 34L63 25M42 79L30 58M-42 79L-30 58M-86 34L-63 25M-86-34L-63-25",
                    Shine,
                    3
                );
                s.Flat(
                    Polygon(-30, -58, 30, -58, 63, -25, 63, 25, 30, 58, -30, 58, -63, 25, -63, -25),
                    hue.Ink.Light(0.72f)
                );
            }
        );

    /// <summary>What holds a shirt on a washing line, laid over a <see cref="LooseShirt"/>.</summary>
    public static readonly Sprite Pegs = Composed.Drawn("pegs", ShirtWidth, ShirtHeight, DrawPegs, Posture.Floats);

    /// <summary>A shirt on its pegs, for a washing line.</summary>
    public static Holder Shirt(Hue hue) => ShirtOf($"{hue} shirt", hue, DrawPegs);

    /// <summary>
    /// The empty action leaves the pegs out, so that Pegs can be shown as a picture of its own.
    /// </summary>
    public static Holder LooseShirt(Hue hue) => ShirtOf($"{hue} loose shirt", hue, _ => { });

    private static Holder ShirtOf(string name, Hue hue, Action<Sketch> pegs) =>
        new(
            name,
            ShirtWidth,
            ShirtHeight,
            Around(0, 16, 100, 104),
            s =>
            {
                // Rounded comes after Paired, so it works on the whole shirt and not on a half
                // whose corners lie on the middle line.
                s.Bold(Curve("M0-56Q22-56 28-74L62-70L98-28L74-6L58-22V86H0Z").Paired.Rounded(3), Pastel(hue), 7);
                s.Line("M-28-72Q-22-52 0-52T28-72", hue.Ink, 7);
                // Pegs go last because they must lie over the shoulders, which they straddle from
                // y -91 to -57.
                pegs(s);
            },
            Posture.Floats
        );

    private static void DrawPegs(Sketch s) => s.Bold(Box(44, -91, 10, 34, 4).Paired, Wood, 2);

    /// <summary>Light enough for dark text, whatever the hue.</summary>
    private static Ink Pastel(Hue hue) => hue.Ink.Light(hue == Hue.Black ? 0.62f : 0.42f);
}
