/*
 * Asks which picture of two groups adds up to a given number. MakeRound picks the number, and its
 * local Making splits any sum into two parts with a picture and a spoken sentence, for right and
 * wrong choices alike. SideBySide paints the two groups with a plus sign between them.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child sees a number and finds the two groups that make it together.</summary>
public sealed class NumberPairs(int level, Thing? subject = null) : Lesson(Strand.Operations, level)
{
    private const int LargestPart = 6;

    public override int Months => ByLevel(60, 61, 63, 64);
    public override IReadOnlyList<Lesson> After => [new PartOfAGroup(level: 1), new Adding(level: 1)];
    public override Line Title => new($"Pairs that make numbers to {Most}", $"Parejas que forman hasta el {Most}");
    public override Line Invitation => new("Let's make numbers!", "¡Vamos a formar números!");
    private int Most => ByLevel(6, 7, 9, 10);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        var whole = dealer.Rising(ByLevel(2, 3, 5, 6), Most);
        // Making draws its split from the dealer, so the right choice is made once and kept; its
        // Naming then explains the very split that is shown.
        var right = Making(whole);
        return new()
        {
            Question = Says($"Which one has {English(whole)} in all?", $"¿Cuál tiene {Spanish(whole)} en total?"),
            Hint = new("Count both groups together.", "Cuenta los dos grupos juntos."),
            Explanation = right.Naming,
            Reminder = Says(
                $"Look for the one that has {English(whole)} in all.",
                $"Busca el que tiene {Spanish(whole)} en total."
            ),
            Shown = [Lettering.Of(whole)],
            Right = [right],
            Wrong = [.. dealer.NumbersBesides(whole, 2, Most).Select(Making)],
        };

        Choice Making(int sum)
        {
            // Both limits keep first and second within 1 to 6: a sum of 9 gives a first part of 3
            // to 6, and a sum of 2 only 1. A sum below 2 or above 12 would leave no valid range,
            // hence the 2 as the least wrong number.
            var first = dealer.Between(Math.Max(1, sum - LargestPart), Math.Min(sum - 1, LargestPart));
            var second = sum - first;
            return new(
                (first, second),
                SideBySide(thing, first, second),
                Says(
                    $"{English(first)} and {English(second)} make {English(sum)}.",
                    $"{Spanish(first)} más {Spanish(second)} son {Spanish(sum)}."
                )
            );
        }
    }

    private static Sprite SideBySide(Thing thing, int first, int second) =>
        Composed.Painted(
            $"{first} beside {second} of {thing}",
            400,
            240,
            canvas =>
            {
                const int Plus = 76;
                var (left, right) = (Groups.Rows(thing, first, perRow: 2), Groups.Rows(thing, second, perRow: 2));
                // Starts at the left end of a row centred on 0. Widths of 100, 76 and 140 start at
                // -158, put the centres at -108, -20 and 88, and end at 158.
                var x = -(left.PixelSize.X + Plus + right.PixelSize.X) / 2f;
                Put(left, left.PixelSize.X);
                Put(Lettering.Of("+", Palette.Blue).Fitted(0.56f, 0.9f), Plus);
                Put(right, right.PixelSize.X);

                // Moves the shared x along by the width, so the calls must run from left to right.
                // The plus sign advances by its slot, whatever its own width.
                void Put(Sprite part, float width)
                {
                    canvas.DrawFitted(part, Composed.Around(x + width / 2, 0, part.PixelSize.X, part.PixelSize.Y));
                    x += width;
                }
            }
        );
}
