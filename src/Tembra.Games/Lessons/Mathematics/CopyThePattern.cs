/*
 * Turns a string of letters into a row of two fruits, shows it, and offers the same row against
 * its mirror, in which the two fruits change places. The round's index picks both the letters and
 * the fruits, so nothing here is left to chance. The row read aloud serves as hint, explanation
 * and part of the reminder.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child copies a row of two kinds of thing. The third row is longer, and in the fifth one kind runs on.
/// </summary>
/// <param name="rows">Other rows for a game that expects them, such as "AABA".</param>
public sealed class CopyThePattern(int level, string[]? rows = null) : Lesson(Strand.Classifying, level)
{
    /// <summary>
    /// Only null brings in the default rows. An empty array would make the remainder in MakeRound
    /// divide by zero.
    /// </summary>
    private readonly string[] patterns = rows ?? ["ABAB", "ABAB", "ABABA", "ABAB", "ABBB"];

    private static readonly Thing[] Fruits =
    [
        Pictures.Apple,
        Pictures.Banana,
        Pictures.Orange,
        Pictures.Pear,
        Pictures.Strawberry,
        Pictures.Lemon,
        Pictures.Watermelon,
        Pictures.Pineapple,
        Pictures.Peach,
        Pictures.Kiwi,
    ];

    public override int Months => ByLevel(43, 47, 51, 55);
    public override IReadOnlyList<Lesson> After => [new ColorNames(level: 1)];
    public override Line Title => new("Copying patterns", "Copiar patrones");
    public override Line Invitation => new("Let's make patterns!", "¡Vamos a hacer patrones!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The result is even, from 0 to 8, so the fruit after it exists too. Level 2 at index 4
        // gives 2 * 5 % 10 = 0, the apple and the banana. This relies on an even number of fruits.
        var first = 2 * (dealer.Index + Level - 1) % Fruits.Length;
        var (a, b) = (Fruits[first], Fruits[first + 1]);
        // Each 'A' becomes the first fruit and any other letter the second.
        Thing[] row = [.. patterns[dealer.Index % patterns.Length].Select(letter => letter == 'A' ? a : b)];
        var chant = Says(
            string.Join(", ", row.Select(thing => thing.English)) + ".",
            string.Join(", ", row.Select(thing => thing.Spanish)) + "."
        );
        return new()
        {
            Question = new("Make this pattern.", "Haz este patrón."),
            Hint = chant,
            Explanation = chant,
            Reminder = new Line("Listen.", "Escucha.") + chant,
            Shown = [RowOf(row).Picture],
            Quantities = [.. row.Select(thing => new Quantity(thing, 1))],
            Right = [RowOf(row)],
            Wrong = [RowOf([.. row.Select(thing => thing == a ? b : a)])],
        };
    }

    private static Choice RowOf(Thing[] row) =>
        new(
            string.Join(" ", row.AsEnumerable()),
            Groups.Line([.. row.Select(thing => thing.Sprite)]),
            new("That is a different pattern.", "Ese es otro patrón.")
        );
}
