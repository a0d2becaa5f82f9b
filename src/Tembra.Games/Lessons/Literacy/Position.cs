/*
 * Pictures a thing in, on, under, behind or beside a table or box, with the words and clue for
 * that place. Each ready-made position holds a drawing routine that paints furniture and calls
 * back once with the x and the height of the thing's feet. Showing supplies that callback, so the
 * moment of the call decides what covers what. Coordinates start from the middle of the picture,
 * and y grows downwards.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Composed;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>Where something is, and the picture that shows it there.</summary>
/// <param name="Where">"on the table"; "encima de la mesa".</param>
/// <param name="Draw">
/// Paints the furniture, and calls back with the place of the thing's feet when it is its turn.
/// </param>
public sealed record Position(Line Where, Line Clue, Action<Sketch, Action<float, float>> Draw)
{
    /// <summary>
    /// Floor is the height of feet on the ground. Feet must be lower than Back to get a shadow, and
    /// ThingSize is the side of the square that a thing is fitted into.
    /// </summary>
    private const float Floor = 84,
        Back = 60,
        ThingSize = 78;

    /// <summary>
    /// These two lines must stay above the positions that use them. Static initialisers run from
    /// top to bottom, so further down they would still be null when Clue is filled.
    /// </summary>
    private static readonly Line Beside = new("Look [close=kloce] by, at the side.", "Mira cerca, a un lado.");
    private static readonly Line OnTop = new("Look at the very top.", "Mira arriba.");

    public static Position OnTable { get; } =
        new(
            new("on the table", "encima de la mesa"),
            OnTop,
            (s, thing) =>
            {
                // Zero keeps the table in the middle. The feet go to -18, the upper edge of its
                // top.
                Table(s, 0);
                thing(0, -18);
            }
        );
    public static Position UnderTable { get; } =
        new(
            new("under the table", "debajo de la mesa"),
            new("Look down below.", "Mira abajo."),
            (s, thing) =>
            {
                Table(s, 0);
                thing(0, Floor);
            }
        );
    public static Position NextToTable { get; } =
        new(
            new("next to the table", "al lado de la mesa"),
            Beside,
            (s, thing) =>
            {
                // Moved left by 42, the top ends at x = 22, while the thing's square around 68
                // begins at 29, so they do not overlap.
                Table(s, -42);
                thing(68, Floor);
            }
        );
    public static Position InBox { get; } =
        new(new("in the box", "dentro de la caja"), new("Look inside.", "Mira adentro."), OpenBox);
    public static Position OnBox { get; } =
        new(
            new("on the box", "encima de la caja"),
            OnTop,
            (s, thing) =>
            {
                // The carton is 88 high and stands on 84, so its upper edge, where the feet go, is
                // at -4.
                Carton(s, 0, Floor);
                thing(0, -4);
            }
        );
    public static Position NextToBox { get; } =
        new(
            new("next to the box", "al lado de la caja"),
            Beside,
            (s, thing) =>
            {
                Carton(s, -44, Floor);
                thing(62, Floor);
            }
        );
    public static Position BehindBox { get; } =
        new(
            new("behind the box", "detrás de la caja"),
            new("The box hides part of it.", "La caja tapa una parte."),
            (s, thing) =>
            {
                // The thing comes before the carton, which then paints over its right side.
                // Swapping the two calls would put it in front.
                thing(-40, Floor - 22);
                Carton(s, 20, Floor);
            }
        );
    public static Position InFrontOfBox { get; } =
        new(
            new("in front of the box", "delante de la caja"),
            new("It hides part of the box.", "Una parte de la caja queda tapada."),
            (s, thing) =>
            {
                // The box stands 24 higher and the feet 6 lower than the floor, so the thing looks
                // nearer and covers part of the box.
                Carton(s, 0, Floor - 24);
                thing(0, Floor + 6);
            }
        );

    /// <param name="thing">Null for the furniture alone.</param>
    public Sprite Showing(Thing? thing) =>
        Painted(
            $"{thing} {Where}",
            220,
            200,
            canvas =>
            {
                var s = new Sketch(canvas);
                Draw(
                    s,
                    (x, feet) =>
                    {
                        // The furniture is painted by Draw itself, so returning here leaves out
                        // only the thing.
                        if (thing is null)
                            return;
                        // Feet at 62 behind the box still get a shadow; feet at 36 inside it, or
                        // at -18 on the table, get none.
                        if (feet > Back)
                            s.Shadow(x, feet, ThingSize / 2);
                        // Turns the height of the feet into the middle of the square. With a pivot
                        // of 0 the middle is 39 above the feet; with 0.1 it is 31.2. The added 2
                        // sinks the thing slightly into what it stands on.
                        var raised = ThingSize * (0.5f - thing.Sprite.OnItsFeet().Pivot.Y);
                        canvas.DrawFitted(thing, Around(x, feet - raised + 2, ThingSize, ThingSize));
                    }
                );
            }
        );

    private static void Table(Sketch s, float x)
    {
        using var _ = s.At(x, 0);
        s.Shadow(0, Floor, 66);
        // The legs run from -6 down to the floor and are drawn before the top, which covers their
        // upper ends.
        s.Bold(Box(46, -6, 11, Floor + 6, 3).Paired, 0xC98A4B, 3);
        s.Bold(Box(-64, -18, 128, 16, 5), 0xE2A862, 4);
    }

    private static void Carton(Sketch s, float x, float bottom)
    {
        // The shift lasts until the method returns, so the shapes below are measured from the
        // middle of the carton's bottom edge.
        using var _ = s.At(x, bottom);
        s.Shadow(0, 0, 62);
        s.Bold(Box(-54, -88, 108, 88, 5), 0xE2A862, 5);
        s.Flat(Box(-9, -88, 18, 30), 0xFBE3B5);
    }

    private static void OpenBox(Sketch s, Action<float, float> thing)
    {
        s.Shadow(0, Floor, 72);
        s.Bold(Polygon(-58, 22, -46, -8, 46, -8, 58, 22), 0x8A5A2E, 2);
        // Between the dark inside and the front panel. The panel starts at 22 and the feet are at
        // 36, so it hides the lowest part of the thing.
        thing(0, 36);
        s.Bold(Box(-58, 22, 116, 62, 4), 0xE2A862, 5);
        s.Bold(Polygon(58, 22, 46, -8, 76, -24, 92, 6).Paired, 0xF0C387, 2);
    }
}
