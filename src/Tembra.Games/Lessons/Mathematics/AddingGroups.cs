using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child counts groups of different things, three unless told otherwise, and adds them all up.</summary>
/// <param name="given">By round, the size of each group, for a game that needs certain sums.</param>
/// <param name="animals">What each group is made of, instead of fruit.</param>
public sealed class AddingGroups(int level, int[][]? given = null, Thing[]? animals = null)
    : Lesson(Strand.Operations, level)
{
    public override int Months => ByLevel(63, 64, 68, 70);
    public override IReadOnlyList<Lesson> After => [new Adding(level: 3), new Equations(level: 1)];
    public override Line Title => new("Adding groups with a number sentence", "Sumar grupos con una suma escrita");
    public override Line Invitation => new("Let's add!", "¡Vamos a sumar!");

    protected override Round MakeRound(Dealer dealer)
    {
        var kinds = animals ?? [Pictures.Apple, Pictures.Pear, Pictures.Orange];
        var largest = ByLevel(3, 4, 5, 6);
        var counts =
            given?[dealer.Index] ?? [dealer.Rising(1, largest), .. kinds[1..].Select(_ => dealer.Between(1, largest))];
        var sum = counts.Sum();
        // "Cuántas" alone would ask for the group that was named last.
        var many = animals is null ? "Cuántas frutas" : "Cuántos animales";
        return new()
        {
            Question = Says("How many are there in all?", $"¿{many} hay en total?"),
            Hint = new("Count the groups together.", "Junta los grupos y cuenta todo."),
            Explanation = Says(
                $"{string.Join(" plus ", counts.Select(English))} equals {English(sum)}.",
                $"{string.Join(" más ", counts.Select(Spanish))} son {Spanish(sum)}."
            ),
            Reminder = new("Count again.", "Cuenta otra vez."),
            Shown = [.. kinds.Zip(counts, (thing, count) => Groups.Rows(thing, count))],
            Quantities = [.. kinds.Zip(counts, (thing, count) => new Quantity(thing, count))],
            Right = [Choices.Numeral(sum)],
            Wrong = dealer.NumeralsBesides(sum, 1, sum + largest),
        };
    }
}
