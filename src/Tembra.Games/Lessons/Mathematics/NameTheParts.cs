/*
 * Builds addition rounds from two groups of buttons whose sizes are the right answers. MakeRound
 * lists the pairs a level allows, lets the dealer take one, and derives the total, pictures,
 * wording and wrong numerals from it. The Button methods supply the two counters.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child sees two groups of buttons and their total, and finds the two numbers that are added.</summary>
/// <param name="doubleInRound">The round, from 1, whose groups are equal, so that one number serves twice.</param>
public sealed class NameTheParts(int level, int doubleInRound = 0) : Lesson(Strand.Operations, level)
{
    /// <summary>
    /// Bounds the parts, the wrong numerals and the size given to Groups.Of, so a change here moves
    /// all three together.
    /// </summary>
    public const int LargestPart = 6;

    public static readonly Line OtherGroup = new("Now count the other group.", "Ahora cuenta el otro grupo.");

    /// <summary>None is green, since the host asks for "the green button" when the work is done.</summary>
    private static readonly Hue[] Hues = [.. Hue.Bright.Where(hue => hue != Hue.Green)];

    public override int Months => ByLevel(62, 64, 66, 70);
    public override IReadOnlyList<Lesson> After => [new Adding(level: 2), new NumberPairs(level: 1)];
    public override Line Title => new($"Number sentences to {Most}", $"Sumas escritas hasta {Most}");
    public override Line Invitation => new("Let's add!", "¡Vamos a sumar!");
    private int Most => ByLevel(6, 8, 10, 11);

    protected override Round MakeRound(Dealer dealer)
    {
        // Range takes a count, so level 1 has Range(3, 4), the sums 3 to 6. Both parts must be 1
        // to 6, which leaves a sum of 11 only 5 + 6 and 6 + 5. Equal parts pass only in the round
        // doubleInRound names, and unequal ones only in the others; its default of 0 names no
        // round.
        var pairs =
            from sum in Enumerable.Range(3, Most - 2)
            from part in Enumerable.Range(1, LargestPart)
            let rest = sum - part
            where rest is >= 1 and <= LargestPart && (part == rest) == (dealer.Index + 1 == doubleInRound)
            where sum >= ByLevel(3, 4, 6, 7)
            select (part, rest);
        var (left, right) = dealer.Rising(pairs);
        // Round 0 takes hues 0 and 1, round 1 takes 2 and 3, so the two groups get neighbouring
        // hues; the remainder in Button starts again after the last.
        var (first, second) = (Button(2 * dealer.Index), Button(2 * dealer.Index + 1));
        int total = left + right;
        // Distinct leaves a single right numeral for equal parts, as 3 for 3 + 3. Parts 2 and 5
        // leave 1, 3, 4 and 6 as possible wrong ones.
        return new()
        {
            Question = Says(
                $"There are {English(total)} buttons in all. How many are in each group?",
                $"Hay {Spanish(total)} botones en total. ¿Cuántos hay en cada grupo?"
            ),
            Hint = new("Count one group, and then the other.", "Cuenta un grupo y luego el otro."),
            Explanation = Says(
                $"{English(left)} and {English(right)} make {English(total)}.",
                $"{Spanish(left)} más {Spanish(right)} son {Spanish(total)}."
            ),
            Reminder = new("Count the buttons in each group again.", "Cuenta otra vez los botones de cada grupo."),
            Shown = [Groups.Of(first, left, LargestPart), Groups.Of(second, right, LargestPart)],
            Quantities = [new(first, left), new(second, right)],
            Right = [.. ((int[])[left, right]).Distinct().Select(Choices.Numeral)],
            Wrong = [.. dealer.Some(Enumerable.Range(1, LargestPart).Except([left, right])).Select(Choices.Numeral)],
        };
    }

    private static Thing Button(int index) => Button(Hues[index % Hues.Length]);

    private static Thing Button(Hue hue) =>
        new(
            Topic.Clothes,
            "button",
            "el botón/botones",
            Composed.Drawn(
                $"{hue} button",
                Thing.Size,
                Thing.Size,
                s =>
                {
                    var ink = new Ink(hue.Color);
                    s.Bold(Forms.Disc(0, 0, 56), ink, 6);
                    s.Edge(Forms.Disc(0, 0, 40), ink.Dark(0.25f), 5);
                    s.Flat((Forms.Disc(13, -13, 7) + Forms.Disc(13, 13, 7)).Paired, ink.Dark(0.55f));
                }
            )
        );
}
