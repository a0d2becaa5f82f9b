/*
 * Splits the shuffled members of one kind into three to show and one to find, and takes the wrong
 * answers from outside that kind. Levels 1 and 2 name the kind in the question; above that the
 * child has to work it out from the pictures.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child sees three things of a kind and finds one more.</summary>
public sealed class Sorting(int level) : Lesson(Strand.Classifying, level)
{
    public override int Months => ByLevel(40, 45, 52, 57);
    public override IReadOnlyList<Lesson> After => [new AllOfAKind(level: 1)];
    public override Line Title => new("What goes together", "Cosas que van juntas");
    public override Line Invitation => new("Let's sort things into groups!", "¡Vamos a juntar cosas que se parecen!");

    protected override Round MakeRound(Dealer dealer)
    {
        var kind = dealer.Rising(Share(Kind.All));
        // Position 0 becomes the right answer and positions 1 to 3 are shown, so the answer is not
        // among the shown ones. A kind needs at least four members.
        var members = dealer.Shuffled(kind.Members);
        var theseAre = Says($"These are all {kind.Many.English}.", $"Aquí hay {kind.Many.Spanish}.");
        return new()
        {
            Question =
                (Level <= 2 ? theseAre : Line.Empty)
                + new Line("Which one goes with this group?", "¿Cuál va con este grupo?"),
            Hint = kind.Clue,
            Explanation = kind.Includes(members[0]),
            Reminder = Says($"Look for {kind.One.English}.", $"Busca {kind.One.Spanish}."),
            Shown = [members[1], members[2], members[3]],
            Right = [Choices.Of(members[0])],
            Wrong = Choices.Of(kind.PlainStrangers(dealer)),
        };
    }
}
