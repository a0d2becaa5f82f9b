/*
 * Asks for three members of a kind among strangers to it. MakeRound first builds that full round,
 * and for practice then derives a smaller one from it, with one member shown and one to find.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds every thing of the named kind, without being told how many there are.</summary>
/// <param name="oneAtATime">For practice: one of the kind is shown, and there is only one more to find.</param>
public sealed class AllOfAKind(int level, bool oneAtATime = false) : Lesson(Strand.Classifying, level)
{
    /// <summary>
    /// A kind needs at least this many members, or cutting the shuffled list to this length throws.
    /// </summary>
    private const int Wanted = 3;

    public override int Months => ByLevel(38, 43, 49, 54);
    public override Line Title => new("All of a kind", "Todos los del mismo grupo");
    public override Line Invitation =>
        new("Let's find things that go together!", "¡Vamos a buscar cosas que van juntas!");

    protected override Round MakeRound(Dealer dealer)
    {
        var kind = dealer.Rising(Share(Kind.All));
        var round = new Round()
        {
            Question = Says(
                $"Which ones are {kind.Many.English}? Find them all.",
                $"¿Cuáles son {kind.Many.Spanish}? Busca bien."
            ),
            Hint = kind.Clue,
            Explanation = Says($"These are all {kind.Many.English}.", $"Son {kind.Many.Spanish}."),
            Reminder = Says($"Look for {kind.One.English}.", $"Busca {kind.One.Spanish}."),
            Right = Choices.Of(dealer.Shuffled(kind.Members)[..Wanted]),
            Wrong = Choices.Of(kind.Strangers(dealer)),
        };
        // The copy still reads the full round: its second right choice becomes the picture shown,
        // its first the only answer, and the third is dropped. Hint, reminder and wrong choices
        // carry over, as does the Spanish explanation, which fits two things as well as three.
        return oneAtATime
            ? round with
            {
                Question = Says(
                    $"Here is {kind.One.English}. Find one more.",
                    $"Aquí hay {kind.One.Spanish}. Busca algo del mismo grupo."
                ),
                Explanation = Says($"They are both {kind.Many.English}.", round.Explanation.Spanish),
                Shown = [round.Right[1].Picture],
                Right = [round.Right[0]],
            }
            : round;
    }
}
