/*
 * Deals rounds that compare the sizes of several groups of one thing. MakeRound settles the
 * direction first, since both the wording and the counts from Extreme.Deal depend on it, and then
 * turns the right count and the others into pictures. Level 1 asks only for the most; the other
 * levels change direction with the round's index.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds the group with the most things, and from the second level also with the fewest.</summary>
/// <param name="isPair">For a game that offers only two, of which neither has the most.</param>
public sealed class MostAndFewest(int level, Thing? subject = null, bool isPair = false)
    : Lesson(Strand.Comparing, level)
{
    public override int Months => ByLevel(38, 47, 54, 58);
    public override Line Title =>
        Level == 1
            ? new("Which has the most?", "¿Dónde hay más?")
            : new($"Most and fewest, to {Most}", $"Más y menos, hasta {Most}");
    public override Line Invitation => new("Let's compare groups!", "¡Vamos a comparar grupos!");
    private int Most => ByLevel(5, 7, 9, 12);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        var wantsMost = Level == 1 || dealer.Index % 2 == 0;
        var (more, spanish) = wantsMost ? ("more", "más") : ("fewer", "menos");
        // A pair takes the comparative, so a round that wants the smaller group says "fewer" and
        // not "the fewest". The flag changes wording alone and is not passed to Extreme.Deal.
        var most =
            isPair ? more
            : wantsMost ? "the most"
            : "the fewest";
        var (count, others) = Extreme.Deal(dealer, wantsMost, 1, Most, gap: Level == 1 ? 2 : 1);
        // The maximum is taken over right and wrong counts together: 2 against 5 and 4 gives 5.
        // All the groups are built with that one figure.
        var largest = others.Append(count).Max();
        return new()
        {
            Question = Says(
                $"Which one has {most} {thing.English.Plural}?",
                $"¿Dónde hay {spanish} {thing.Spanish.Plural}?"
            ),
            Hint = new("Count each group, one at a time.", "Cuenta cada grupo."),
            Compares = true,
            Explanation = ThereAre(count, thing) + Says($"That is {most}.", $"Ahí es donde hay {spanish}."),
            Reminder = Says(
                $"{(isPair ? "The other" : "Another")} one has {more}.",
                $"{(isPair ? "El otro" : "Otro")} grupo tiene {spanish}."
            ),
            Right = [Choices.Group(thing, count, largest)],
            Wrong = [.. others.Select(other => Choices.Group(thing, other, largest))],
        };
    }
}
