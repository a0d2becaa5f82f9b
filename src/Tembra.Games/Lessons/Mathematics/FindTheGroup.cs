/*
 * Names a number of things and offers groups of different sizes. All groups of a round show the
 * same thing, so only their number tells them apart.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child hears a number and finds the group that has so many.</summary>
public sealed class FindTheGroup(int level, Thing? subject = null) : Lesson(Strand.Counting, level)
{
    public override int Months => ByLevel(38, 46, 54, 58);
    public override Line Title => new($"Groups of up to {Most}", $"Grupos de hasta {Most}");
    public override Line Invitation => new("Let's count some groups!", "¡Vamos a contar!");
    /// <summary>
    /// One limit serves the title, the dealt count, the wrong counts and the size passed to every
    /// group, so they change together.
    /// </summary>
    private int Most => ByLevel(3, 6, 9, 12);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // The least count rises with the level, from 1 to 3 at the first up to 6 to 12 at the
        // last. Wrong groups may still be smaller, as their bound starts at 1.
        var count = dealer.Rising(ByLevel(1, 2, 4, 6), Most);
        var wanted = Counted(count, thing);
        return new()
        {
            Question = Says($"Which one has {wanted.English}?", $"¿Dónde hay {wanted.Spanish}?"),
            Hint = new("Count each group, one at a time.", "Cuenta cada grupo."),
            Explanation = ThereAre(count, thing),
            Reminder = Says($"Look for {wanted.English}.", $"Busca {wanted.Spanish}."),
            Right = [Choices.Group(thing, count, Most)],
            Wrong = [.. dealer.NumbersBesides(count, 1, Most).Select(other => Choices.Group(thing, other, Most))],
        };
    }
}
