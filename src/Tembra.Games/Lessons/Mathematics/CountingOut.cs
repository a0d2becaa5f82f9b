/*
 * Asks for a group of a given size, with the numeral on show and the same sentence as question and
 * reminder. The right and wrong groups are made of one thing and given the same Most, so only the
 * number tells them apart.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child sees and hears a number, and counts out just so many things.</summary>
public sealed class CountingOut(int level, Thing? subject = null) : Lesson(Strand.Counting, level)
{
    public override int Months => ByLevel(45, 49, 55, 59);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 1)];
    public override Line Title => new($"Counting out up to {Most}", $"Formar grupos de hasta {Most}");
    public override Line Invitation => new("Let's count out what we need!", "¡Vamos a contar lo que necesitamos!");
    private int Most => ByLevel(5, 6, 9, 12);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // The level narrows the right count, from 1 to 5 at first and from 6 to 12 at the end.
        // Wrong groups may be any other number from 1 to Most.
        var count = dealer.Rising(ByLevel(1, 2, 4, 6), Most);
        var wanted = Counted(count, thing);
        var need = Says($"We need {wanted.English}.", $"Necesitamos {wanted.Spanish}.");
        return new()
        {
            Question = need,
            Hint = Says(
                $"Count out loud, and stop at {English(count)}.",
                $"Cuenta en voz alta y detente en el {Spanish(count)}."
            ),
            Explanation = ThereAre(count, thing),
            Reminder = need,
            Shown = [Lettering.Of(count)],
            Quantities = [new(thing, count)],
            Right = [Choices.Group(thing, count, Most)],
            Wrong = [.. dealer.NumbersBesides(count, 1, Most).Select(other => Choices.Group(thing, other, Most))],
        };
    }
}
