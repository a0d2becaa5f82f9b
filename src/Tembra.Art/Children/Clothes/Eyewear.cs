/*
 * Lists the glasses and draws them over both eyes. Frames makes the coloured series through
 * InColors, and Pair turns one right-hand lens into a bridged pair by mirroring it. The mask and
 * the goggles are single pieces and draw themselves without Pair.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Children.Clothes.Dyes;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children.Clothes;

/// <summary>A pair of glasses, measured from the middle of the head.</summary>
public sealed record Eyewear(int Index, string Name, Action<Sketch> Draw) : Garment(Index, Name)
{
    /// <summary>
    /// Lenses built from X and Y follow the eyes. Those written as paths with plain numbers, such
    /// as the cat-eye ones, do not, and have to be redrawn if the eyes move.
    /// </summary>
    private const float X = ChildBody.EyeOffset;
    private const float Y = ChildBody.EyeLevel;

    private static readonly Ink Clear = Ink.White.Alpha(0.14f);

    /// <summary>
    /// Index 0 draws nothing, so wearing no glasses is a choice like the others. The six-sided lens
    /// is a star of three points whose waist is as wide as its tips, which gives six equal corners.
    /// </summary>
    internal static readonly Eyewear[] All =
    [
        new(0, "No glasses", _ => { }),
        .. Frames(1, "round glasses", [Red, Black], () => Disc(X, Y, 18)),
        .. Frames(3, "square glasses", [Blue, Green], () => Box(X - 18, Y - 16, 37, 32, 7)),
        .. Frames(5, "oval glasses", [Purple, Orange], () => Oval(X + 1, Y, 20, 16)),
        .. Frames(7, "cat-eye glasses", [Pink, Teal], () => Curve("M5 2Q10-12 46-12Q46 24 23 24Q5 24 5 2Z")),
        .. Frames(9, "six-sided glasses", [Yellow, Brown], () => Star(X, Y, 19.5f, 3, 1).Turned(30)),
        .. Frames(11, "half-moon glasses", [Denim, Red], () => Curve("M5-8H43C45 32 3 32 5-8Z")),
        new(13, "Star glasses", s => Pair(s, Star(X + 2, Y + 1, 25, waist: 0.66f), Yellow.Ink, Yellow.Ink.Alpha(0.2f)))
        {
            IsReward = true,
        },
        new(
            14,
            "Heart glasses",
            s =>
                Pair(
                    s,
                    Curve("M0-11C6-24 24-18 21-2C19 9 8 16 0 21Z").Paired.Moved(X + 1, Y),
                    Red.Ink,
                    Pink.Ink.Alpha(0.3f)
                )
        )
        {
            IsReward = true,
        },
        new(15, "Sunglasses", s => Pair(s, Curve("M4-8H44C46 31 4 31 4-8Z"), Orange.Ink, Ink.Dusk.Alpha(0.88f)))
        {
            IsReward = true,
        },
        new(16, "Hero mask", Mask) { IsReward = true },
        new(17, "Diving goggles", Goggles) { IsReward = true },
    ];

    /// <summary>
    /// The lens is a function, so its form is built when the glasses are drawn and not when the
    /// list is made.
    /// </summary>
    private static IEnumerable<Eyewear> Frames(int firstIndex, string cut, (string, Ink)[] colors, Func<Form> lens) =>
        InColors(
            firstIndex,
            cut,
            colors,
            (index, name, ink) => new Eyewear(index, name, s => Pair(s, lens(), ink, Clear))
        );

    private static void Pair(Sketch s, Form lens, Ink frame, Ink glass)
    {
        const string bridge = "M-5 3Q0-1 5 3";
        // Drawn before the lenses, so that the frames cover its ends.
        s.Line(bridge, frame.Dark(0.25f), 4);
        foreach (var side in new[] { -1, 1 })
        {
            // A scale of -1 mirrors the lens to the left eye; the scope ends with each turn of the
            // loop, so the sides don't add up.
            using var _ = s.At(0, 0, side);
            s.Flat(lens, glass);
            // The darker edge is 5.2 wide and the coloured one over it 3.4, which leaves a dark
            // rim of 0.9 on either side.
            s.Edge(lens, frame.Dark(0.45f), 5.2f);
            s.Edge(lens, frame, 3.4f);
        }
    }

    /// <summary>
    /// Both eye holes are cut from the finished mask, so the face shows through them.
    /// </summary>
    private static void Mask(Sketch s) =>
        s.Bold(Curve("M0-7Q24-18 54-10Q52 28 24 26Q8 24 0 15Z").Paired - Oval(X, Y, 15, 15).Paired, Blue.Ink, 2);

    private static void Goggles(Sketch s)
    {
        // One pane spans both eyes. The oval reaches up to y 16 and the pane down to 26, which
        // leaves a notch 10 high for the nose.
        var glass = Box(-45, -12, 90, 38, 16) - Oval(0, 28, 9, 12);
        s.Line("M-55 4H-46M46 4H55", Black.Ink, 8);
        s.Flat(glass, ((Ink)0x7FDCFF).Alpha(0.35f));
        // Traced makes a ring from the pane's outline, so the frame is filled without covering the
        // glass.
        s.Bold(glass.Traced(4), Green.Ink, 0);
    }
}
