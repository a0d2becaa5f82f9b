/*
 * Builds a subtraction round from three linked numbers: a group size, how many go, and how many
 * stay. MakeRound deals the first two, derives the third, and writes them into the words, the
 * picture and the answers. CrossedOut draws the group and then strikes through its last members,
 * so the picture and the numeral for the answer rest on the same count and taken.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child sees some of a group crossed out and finds how many are left.</summary>
public sealed class TakingAway(int level, Thing? subject = null) : Lesson(Strand.Operations, level)
{
    /// <summary>
    /// Must equal the spacing at which Groups.Rows sets out its things, or the crosses drift off
    /// them.
    /// </summary>
    private const float Cell = 80;

    public override int Months => ByLevel(55, 58, 62, 65);
    public override IReadOnlyList<Lesson> After => [new Adding(level: 1)];
    public override Line Title => new($"Taking away from up to {Most}", $"Restar con números hasta {Most}");
    public override Line Invitation => new("Let's take some away!", "¡Vamos a restar!");
    private int Most => ByLevel(5, 6, 8, 10);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        var count = dealer.Rising(ByLevel(2, 3, 4, 6), Most);
        // The cap of count - 1 leaves at least one thing to count. At level 1 a count of 2 gives a
        // cap of 1, so one is left; at level 4 a count of 10 gives a cap of 7, so at least three
        // are left.
        var taken = dealer.Between(1, Math.Min(count - 1, ByLevel(2, 3, 4, 7)));
        var left = count - taken;
        var (english, spanish) = (Counted(count, thing).English, Counted(count, thing).Spanish);
        return new()
        {
            Question = Says(
                $"There were {english}. We take away {English(taken)}. How many are left?",
                $"Había {spanish}. Quitamos {(taken == 1 ? thing.Spanish.Agree("uno", "una") : Spanish(taken))}. ¿{thing.Spanish.Agree("Cuántos", "Cuántas")} quedan?"
            ),
            Hint = new("The ones that are crossed out are gone.", "Lo que está tachado ya no está."),
            Explanation = Says(
                $"{English(count)} take away {English(taken)} is {English(left)}.",
                $"{Spanish(count)} menos {Spanish(taken)} es {Spanish(left)}."
            ),
            Reminder = new("Count only the ones that are not crossed out.", "Cuenta solo lo que no está tachado."),
            Shown = [CrossedOut(thing, count, taken)],
            Quantities = [new(thing, count), new(thing, taken)],
            Right = [Choices.Numeral(left)],
            Wrong = dealer.NumeralsBesides(left, 1, Most),
        };
    }

    private static Sprite CrossedOut(Thing thing, int count, int taken)
    {
        // Groups above five split into two rows, rounding up so that the first is the longer: 7
        // gives rows of 4 and 3.
        var perRow = count > 5 ? (count + 1) / 2 : count;
        var rows = Groups.Rows(thing, count, perRow);
        var (width, height) = (rows.PixelSize.X, rows.PixelSize.Y);
        return Composed.Painted(
            $"{rows.Name} less {taken}",
            width,
            height,
            canvas =>
            {
                canvas.DrawFitted(rows, Composed.Around(0, 0, width, height));
                var (sketch, cross) = (new Sketch(canvas), Curve("M-28-28L28 28M28-28L-28 28"));
                for (var index = count - taken; index < count; index++)
                {
                    // Column and row come from the remainder and the whole quotient, then shift
                    // because the origin is the picture's centre. With 7 things in rows of 4,
                    // index 5 is column 1 of row 1. The placement ends with each pass, so the next
                    // cross starts afresh.
                    using var _ = sketch.At(
                        (index % perRow + 0.5f) * Cell - width / 2,
                        (index / perRow + 0.5f) * Cell - height / 2
                    );
                    // The wider white stroke goes first so that it shows as a rim around the dark
                    // one; in the other order it would hide it.
                    sketch.Edge(cross, Ink.White, 14);
                    sketch.Edge(cross, Ink.Dusk, 8);
                }
            }
        );
    }
}
