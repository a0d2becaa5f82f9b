/*
 * Names a kind and asks for two of its members among strangers to it. MakeRound deals the kind
 * from the level's share of all kinds, then takes the wording, the right pair and the wrong
 * choices from it.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds two things of the named kind.</summary>
public sealed class FindBothOfAKind(int level) : Lesson(Strand.Classifying, level)
{
    public override int Months => ByLevel(38, 44, 50, 54);
    public override Line Title => new("Two of a kind", "Dos del mismo grupo");
    public override Line Invitation =>
        new("Let's find things that go together!", "¡Vamos a buscar cosas que van juntas!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The kind needs at least two members, since the slice below throws on fewer. Shuffling
        // first lets the pair differ between rounds.
        var kind = dealer.Rising(Share(Kind.All));
        return new()
        {
            Question = Says($"Find two that are {kind.Many.English}.", $"Busca dos {kind.Many.Spanish}."),
            Hint = kind.Clue,
            Explanation = Says($"Both are {kind.Many.English}.", $"Son dos {kind.Many.Spanish}."),
            Reminder = Says($"Look for {kind.One.English}.", $"Busca {kind.One.Spanish}."),
            Right = Choices.Of(dealer.Shuffled(kind.Members)[..2]),
            Wrong = Choices.Of(kind.Strangers(dealer)),
        };
    }
}
