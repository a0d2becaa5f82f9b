/*
 * Sets one stranger among members of a kind. MakeRound takes the kind first, because the stranger,
 * the clue and the wrong choices all follow from it. The roles are turned round here: the stranger
 * is the right answer, and the things that belong are the wrong ones.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds the thing that is not of the same kind as the others.</summary>
public sealed class OddOneOut(int level) : Lesson(Strand.Classifying, level)
{
    public override int Months => ByLevel(46, 50, 54, 58);
    public override IReadOnlyList<Lesson> After => [new AllOfAKind(level: 1), new Sorting(level: 1)];
    public override Line Title => new("What does not belong", "Lo que es diferente");
    public override Line Invitation => new("Let's find what does not belong!", "¡Vamos a buscar lo que es diferente!");

    protected override Round MakeRound(Dealer dealer)
    {
        var kind = dealer.Rising(Share(Kind.All));
        // Takes the first stranger, so the kind must yield at least one, or the index fails.
        var odd = kind.PlainStrangers(dealer)[0];
        // The wrong choices keep their pictures but get a new Naming from the kind, which speaks
        // of the member as part of it and not just by its name.
        return new()
        {
            Question = new("Which one does not belong with the others?", "¿Cuál no va con los demás?"),
            Hint = kind.Clue,
            Compares = true,
            Explanation = Says(
                $"{odd.English.The} is not {kind.One.English}.",
                $"{odd.Spanish.The} no es {kind.One.Spanish}."
            ),
            Reminder = new("Look for the one that is different.", "Busca lo que es diferente."),
            Right = [Choices.Of(odd)],
            Wrong =
            [
                .. dealer
                    .Some(kind.Members)
                    .Select(member => Choices.Of(member) with { Naming = kind.Includes(member) }),
            ],
        };
    }
}
