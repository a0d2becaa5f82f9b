using Tembra.Art.Speech;
using Tembra.Art.Things;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child hears a number and makes a group of so many.</summary>
public sealed class CountOut(int level, Thing? subject = null) : Lesson(Strand.Counting, level)
{
    public override int Months => ByLevel(49, 52, 56, 60);
    public override IReadOnlyList<Lesson> After => [new CountingOut(level: 2)];
    public override Line Title => new($"Counting out up to {Most}", $"Formar grupos de hasta {Most}");
    public override Line Invitation => new("Let's count out what we need!", "¡Vamos a contar lo que necesitamos!");

    private int Most => ByLevel(4, 7, 10, 12);

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        var count = dealer.Rising(Level + 1, Most);
        var wanted = Counted(count, thing);
        return new()
        {
            Question = Says($"We need {wanted.English}.", $"Necesitamos {wanted.Spanish}."),
            Hint = Says(
                $"Count as you go, and stop at {English(count)}.",
                $"Ve contando y detente en el {Spanish(count)}."
            ),
            Explanation = ThereAre(count, thing),
            Reminder = Says(
                $"Count again. We need {wanted.English}.",
                $"Cuenta otra vez. Necesitamos {wanted.Spanish}."
            ),
            Quantities = [new(thing, count)],
            Right = [Choices.Group(thing, count, Most)],
            Wrong = [.. dealer.NumbersBesides(count, 1, Most).Select(other => Choices.Group(thing, other, Most))],
        };
    }
}
