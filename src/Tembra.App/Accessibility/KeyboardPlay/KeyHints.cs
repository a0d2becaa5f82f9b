/*
 * Paints small cards that teach keyboard play as pictures and groups them into two lists, one for
 * choosing games and one for dragging games. A Step pairs a painter for the keys with a painter
 * for their effect, and Strip sets such steps side by side on one card. The painters draw around
 * their own origin, and Strip moves that origin to the right spot for each. All of it is built by
 * static initialisers, which run from top to bottom, so a step must stand above the strips that
 * use it, and a strip above the lists.
 */
using SkiaSharp;
using Tembra.Art;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using Tembra.Art.Type;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// Pictures that say how to play by keyboard without a sentence to read: each step is keys, then what they do.
/// </summary>
public static class KeyHints
{
    private const float StepWidth = 186;
    private const float Height = 84;
    /// <summary>
    /// Both are offsets from the middle of a step. The middle lies 93 from the step's left edge, so
    /// the keys are centred at 53 and the result at 143 of 186.
    /// </summary>
    private const float KeysAt = -40;
    private const float ResultAt = 50;

    private static readonly Ink Dark = new(Palette.Text);

    /// <summary>
    /// Moved below the strips, these would still be null when Strip receives them.
    /// </summary>
    private static readonly Step Select = new(ArrowKeys, FramedStar);
    private static readonly Step Choose = new(NamedKey("Enter"), Picture(Controls.Tick));
    private static readonly Step Take = new(NamedKey("Enter"), StarInHand);
    private static readonly Step Carry = new(ArrowKeys, MovingStar);
    private static readonly Step Paint = new(NamedKey("Shift"), Squiggle);

    private static readonly Sprite Choosing = Strip("choosing", Select, Choose);
    private static readonly Sprite Dragging = Strip("dragging", Select, Take, Carry, Choose);
    private static readonly Sprite Dropping = Strip("dropping", Carry, Choose);
    private static readonly Sprite Drawing = Strip("drawing", Carry, Paint);

    public static IReadOnlyList<Sprite> ForChoosing { get; } = [Dropping, Drawing, Choosing];
    public static IReadOnlyList<Sprite> ForDragging { get; } = [Dropping, Drawing, Dragging];

    /// <summary>
    /// The card is centred on the origin. Two steps give a card from -186 to 186 on a picture 380
    /// wide. The 8 spare units also hold the shadow, which reaches 45 where the picture, half of
    /// 92, ends at 46.
    /// </summary>
    private static Sprite Strip(string name, params Step[] steps) =>
        Composed.Painted(
            $"key hint {name}",
            steps.Length * StepWidth + 8,
            Height + 8,
            canvas =>
            {
                var (sketch, left) = (new Sketch(canvas), -steps.Length * StepWidth / 2);
                var card = Box(left, -Height / 2, steps.Length * StepWidth, Height, 22);
                sketch.Flat(card.Moved(0, 3), Ink.Dusk.Alpha(0.25f));
                sketch.Flat(card, new Ink(Palette.Paper));
                foreach (var (index, step) in steps.Index())
                {
                    var edge = left + index * StepWidth;
                    // The divider straddles the edge shared by two steps, so the first step has
                    // none.
                    if (index > 0)
                        sketch.Flat(Box(edge - 1, -28, 2, 56), Dark.Alpha(0.2f));
                    // The scope must end before the result is placed, or its offset would be added
                    // to that of the keys.
                    using (sketch.At(edge + StepWidth / 2 + KeysAt, 0))
                        step.Keys(canvas);
                    using (sketch.At(edge + StepWidth / 2 + ResultAt, 0))
                        step.Result(canvas);
                }
            }
        );

    private static void KeyCap(Sketch sketch, float width, float height)
    {
        var cap = Box(-width / 2, -height / 2, width, height, 6);
        sketch.Flat(cap.Moved(0, 3), Dark);
        sketch.Flat(cap, Dark.Light(0.2f));
    }

    private static void ArrowKeys(SKCanvas canvas)
    {
        var sketch = new Sketch(canvas);
        foreach (var (x, y, turn) in new[] { (0, -17, 0), (-28, 14, -90), (0, 14, 180), (28, 14, 90) })
        {
            // The cap is put down unturned and the arrow alone is rotated, so every cap keeps its
            // dark side below. The arrow's path points up at 0 degrees, hence -90 for left and 180
            // for down.
            sketch.Put(key => KeyCap(key, 26, 26), x, y);
            sketch.Put(arrow => arrow.Line("M0 7V-7M-5.5-1.5L0-7L5.5-1.5", Ink.White, 3), x, y, degrees: turn);
        }
    }

    private static Action<SKCanvas> NamedKey(string name) =>
        canvas =>
        {
            KeyCap(new Sketch(canvas), 80, 42);
            Fonts.LearningBold.DrawCentered(canvas, name, 0, 0, 22, Color.White);
        };

    private static Action<SKCanvas> Picture(Sprite picture, float size = 52, float x = 0, float y = 0) =>
        canvas => canvas.DrawFitted(picture, Composed.Around(x, y, size, size));

    private static void FramedStar(SKCanvas canvas)
    {
        var (sketch, frame) = (new Sketch(canvas), Box(-27, -27, 54, 54, 10));
        // The wide dark edge goes first; the narrower yellow one on top leaves a dark rim on both
        // sides of it.
        sketch.Edge(frame, Dark, 8);
        sketch.Edge(frame, new Ink(Palette.Yellow), 4);
        Picture(Controls.GoldStar, 40)(canvas);
    }

    private static void StarInHand(SKCanvas canvas)
    {
        // The star is painted before the hand, which then overlaps it.
        Picture(Controls.GoldStar, 46, x: -6, y: -10)(canvas);
        Picture(Controls.PointingHand, 46, x: 6, y: 12)(canvas);
    }

    private static void MovingStar(SKCanvas canvas)
    {
        new Sketch(canvas).Line("M-32-10H-16M-36 2H-16M-30 14H-14", new Ink(Palette.Blue), 4);
        Picture(Controls.GoldStar, 46, x: 10)(canvas);
    }

    private static void Squiggle(SKCanvas canvas) =>
        new Sketch(canvas).Line("M-28 16C-18-34-6-26-5 0S12 30 28-16", new Ink(Palette.Red), 8);

    private sealed record Step(Action<SKCanvas> Keys, Action<SKCanvas> Result);
}
