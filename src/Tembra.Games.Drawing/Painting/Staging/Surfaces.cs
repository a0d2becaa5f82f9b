/*
 * Holds the ready-made surfaces that drawing games offer, each pairing the colours of patch, line
 * and guide with a delegate that draws what lies around the patch. Surface.Whole calls that
 * delegate first, with half the patch's width and height in pixels, then draws the patch over it.
 * Mound and Board build such delegates from their arguments, while Boulder is one itself; Shells,
 * Grass and Craters are trims that a mound draws last. Positions are measured from the patch's
 * middle with y growing downwards, so -y is its top edge.
 */
using Tembra.Art.Backdrops.Scenery;

namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>The things that are drawn on. Each stands on the ground, a little below its patch.</summary>
public static class Surfaces
{
    /// <summary>
    /// Static fields are set in the order they stand, so the inks must stay above the surfaces that
    /// use them, and Dune above its variants.
    /// </summary>
    private static readonly Ink Wood = new(Palette.Wood);
    private static readonly Ink EveningSand = 0xF8D2A2;

    /// <summary>
    /// EveningDune, BareDune and SandTray are copied from this one, so a new line or guide colour
    /// here reaches them too.
    /// </summary>
    public static readonly Surface Dune = new(
        "dune",
        Color.Hex("#FCE9B8"),
        Color.Hex("#A9702F"),
        Mound(0xF3D594, Shells, runsOut: true)
    )
    {
        Guide = Color.Hex("#1B8C9E"),
    };

    /// <summary>In the light of a low sun.</summary>
    public static readonly Surface EveningDune = Dune with
    {
        Name = "evening dune",
        Ground = Color.Hex("#FFEED6"),
        Surround = Mound(EveningSand, Shells, runsOut: true),
    };

    /// <summary>An oval one with nothing on it that a child could count.</summary>
    public static readonly Surface BareDune = EveningDune with
    {
        Name = "bare dune",
        Surround = Mound(EveningSand, runsOut: true),
        Squareness = 2.2f,
    };

    /// <summary>
    /// At 14 the outline's diagonal points reach about 95% of the half width and half height, so
    /// the patch nearly fills its tray.
    /// </summary>
    public static readonly Surface SandTray = Dune with
    {
        Name = "sand tray",
        Surround = Board(0x3FA7E0),
        Squareness = 14,
    };

    public static readonly Surface Soil = new(
        "soil",
        Color.Hex("#C99562"),
        Color.Hex("#4F2E17"),
        Mound(0x9C6A3E, Grass)
    );

    public static readonly Surface Snow = new("snow", Color.Hex("#FAFDFF"), Color.Hex("#3F83C9"), Mound(0xD3E7FA))
    {
        Guide = Color.Hex("#8A6BD1"),
    };

    public static readonly Surface MoonDust = new(
        "moon dust",
        Color.Hex("#E4E0F3"),
        Color.Hex("#564A8F"),
        Mound(0xB3AAD9, Craters)
    )
    {
        Guide = Color.Hex("#E07020"),
    };

    public static readonly Surface Rock = new("rock", Color.Hex("#E8D5BC"), Color.Hex("#A63D22"), Boulder)
    {
        Guide = Color.Hex("#5B4A8A"),
    };

    /// <summary>
    /// No specks show on the bare board, but it stays grainy, so NewBrush still gives the grainy
    /// brush.
    /// </summary>
    public static readonly Surface Chalkboard = new("chalkboard", Color.Hex("#2C5B4F"), Palette.White, Board(Wood))
    {
        Guide = Palette.Yellow,
        Squareness = 24,
        Specks = 0,
    };

    /// <summary>
    /// Not being grainy stops the specks and also selects the smooth paint brush.
    /// </summary>
    public static readonly Surface Paper = new("paper", Palette.Paper, Palette.Blue, Board(Wood))
    {
        Guide = Palette.Gray,
        Squareness = 40,
        IsGrainy = false,
    };

    /// <summary>A frame on two legs.</summary>
    /// <param name="left">How much further the frame reaches on that side, in pixels, to hold tools.</param>
    /// <param name="below">The same at the bottom.</param>
    /// <param name="right">The same on the right, to hold a second sheet.</param>
    public static Action<Sketch, float, float> Board(Ink frame, float left = 0, float below = 0, float right = 0) =>
        (s, x, y) =>
        {
            // The frame's margin around the patch. The feet stand 26 pixels below the frame: with
            // y 200 and nothing below, it ends at 218 and they at 244.
            const float Rim = 18;
            var foot = y + below + Rim + 26;
            foreach (var leg in (float[])[-x - left + 70, x + right - 70])
            {
                s.Shadow(leg, foot, 60);
                s.Bold(Forms.Box(leg - 16, y, 32, foot - y, 8), Wood.Dark(0.2f), 5);
            }
            // Drawn after the legs, to cover their tops. With x 300 and left 100 it runs from -418
            // to 318, so only the left side grows.
            s.Bold(
                Forms.Box(-x - left - Rim, -y - Rim, 2 * (x + Rim) + left + right, 2 * (y + Rim) + below, 30),
                frame,
                7
            );
        };

    /// <summary>A broad heap, of which one side has been patted smooth.</summary>
    /// <param name="runsOut">Whether it lies on ground like itself, without an edge between them.</param>
    private static Action<Sketch, float, float> Mound(
        Ink ink,
        Action<Sketch, float, float>? trim = null,
        bool runsOut = false
    ) =>
        (s, x, y) =>
        {
            var (foot, top) = (y + 34, -y - 30);
            // Runs from the left foot over the top to the right foot, 210 pixels beyond the patch
            // on both sides, and back along a slightly sagging base. Invariant formatting keeps a
            // decimal comma out of the path.
            var heap = Forms.Curve(
                FormattableString.Invariant(
                    $"M{-x - 210} {foot}C{-x - 110} {foot - 16} {-x - 66} {y * 0.5f} {-x - 32} {-y * 0.3f}C{-x - 14} {-y * 0.74f} {-x * 0.86f} {top + 6} {-x * 0.4f} {top - 8}C{-x * 0.1f} {top - 17} {x * 0.3f} {top - 2} {x * 0.55f} {top + 2}C{x * 0.86f} {top + 7} {x + 16} {-y * 0.7f} {x + 32} {-y * 0.24f}C{x + 60} {y * 0.5f} {x + 120} {foot - 18} {x + 210} {foot}Q0 {foot + 34} {-x - 210} {foot}Z"
                )
            );
            if (!runsOut)
                heap = heap.Rounded(10);
            // The lighter heap shows only as a rim along the top, since the same shape is laid
            // over it 9 pixels lower, clipped so that it cannot spill below the foot.
            s.Fade(heap, Down(ink.Light(0.35f)));
            using (s.Within(heap))
                s.Fade(heap.Moved(0, 9), Down(ink));
            // Comes after the clip has ended, so a trim may lie beyond the heap.
            trim?.Invoke(s, x, y);

            // Only the last of ten tones can differ: it is transparent where the heap runs out
            // into the ground.
            Ink[] Down(Ink tone) => [.. Enumerable.Repeat(tone, 9), runsOut ? tone.Alpha(0) : tone];
        };

    private static void Shells(Sketch s, float x, float y)
    {
        s.Starfish(-x - 26, y + 14, 1.2f, Paints.Tangerine);
        Shell(s, x + 40, y + 22, 1, Paints.Rose);
        Shell(s, x - 10, y + 32, 0.7f, Paints.Linen);
    }

    /// <summary>
    /// The point given is the middle of the shell's base, from which it rises about 38 pixels at
    /// size 1.
    /// </summary>
    private static void Shell(Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        s.Solid(Forms.Curve("M-7 0L-24-16C-26-46 26-46 24-16L7 0Z").Rounded(3), ink, 3);
        s.Line("M0-3V-34M-4-4L-13-30M4-4L13-30", ink.Dark(0.2f), 2.5f);
    }

    private static void Grass(Sketch s, float x, float y)
    {
        foreach (
            var (left, top) in ((float, float)[])
                [(-x * 0.6f, -y - 14), (x * 0.1f, -y - 26), (-x - 30, y + 30), (x + 40, y + 30), (-x * 0.4f, y + 42)]
        )
        foreach (var lean in (float[])[-32, 0, 30])
            s.Solid(Forms.Leaf(left, top, 38, lean, 0.25f), new Ink(Palette.Green), 3);
    }

    private static void Craters(Sketch s, float x, float y)
    {
        foreach (var side in (float[])[-1, 1])
            s.Flat(Forms.Oval(side * (x + 14), y + 4, 26, 10), 0x968CC4);
    }

    /// <summary>
    /// Its corners keep fixed distances from the patch, such as 16 pixels below and 26 at the peak,
    /// so stone shows around it at any size.
    /// </summary>
    private static void Boulder(Sketch s, float x, float y)
    {
        s.Shadow(0, y + 34, x + 70);
        s.Bold(
            Forms
                .Polygon(
                    -x - 16,
                    y + 16,
                    -x - 26,
                    -y * 0.4f,
                    -x * 0.84f,
                    -y - 4,
                    -x * 0.1f,
                    -y - 26,
                    x * 0.8f,
                    -y - 8,
                    x + 20,
                    -y * 0.5f,
                    x + 26,
                    y + 16
                )
                .Rounded(20),
            0xB59E8C,
            14
        );
    }
}
