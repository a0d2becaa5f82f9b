/*
 * Leads the child through the making of a book, one spoken direction per round. MakeRound looks up
 * the direction by the dealer's index and hands it on with a picture of what it is about. There is
 * one right choice and no wrong one, so the rounds carry the words and the subject of a step but
 * no alternatives to choose between.
 */
namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child follows five spoken directions, which need the words for tools, shapes, lengths and colours.
/// </summary>
public sealed class MakingABook() : Lesson(Strand.Vocabulary, level: 1)
{
    /// <summary>
    /// The order is part of the activity: string is fetched before it is cut, and cut before the
    /// pieces are matched by length, so the steps can't be rearranged freely. Next is empty where a
    /// direction has just one part.
    /// </summary>
    private static readonly (Line Direction, Line Next, Thing About)[] Directions =
    [
        (
            new(
                "First the pages need holes. Tap the hole punch.",
                "Primero hay que hacer agujeros. Toca la perforadora."
            ),
            new("Tap each dotted circle.", "Toca cada círculo punteado."),
            Pictures.Notebook
        ),
        (
            new(
                "Now we need string to tie the pages. Pull it all the way to the square.",
                "Ahora necesitamos estambre para atar las hojas. Jálalo hasta el cuadrado."
            ),
            Line.Empty,
            Pictures.Yarn
        ),
        (
            new("Let's cut the string. Tap the scissors.", "Vamos a cortar el estambre. Toca las tijeras."),
            new("Tap each dotted line.", "Toca cada línea punteada."),
            Pictures.Scissors
        ),
        (
            new(
                "Put each string on the line that is the same length.",
                "Pon cada pedazo de estambre sobre la línea del mismo largo."
            ),
            Line.Empty,
            Pictures.Thread
        ),
        (
            new("Put each star on the circle of the same color.", "Pon cada estrella en el círculo del mismo color."),
            Line.Empty,
            Pictures.Star
        ),
    ];

    public override int Months => 56;
    public override IReadOnlyList<Lesson> After => [new FollowingDirections(level: 2)];
    public override Line Title => new("Following directions", "Seguir instrucciones");
    public override Line Invitation => new("Listen, and do one step at a time.", "Escucha y ve paso a paso.");

    /// <summary>The hint is the second half of a direction that has two.</summary>
    protected override Round MakeRound(Dealer dealer)
    {
        // The index is used as it is, without wrapping round, so the lesson can have no more
        // rounds than there are directions: indexes 0 to 4.
        var (direction, next, about) = Directions[dealer.Index];
        return new()
        {
            Question = direction,
            Hint = next,
            Explanation = Line.Empty,
            Reminder = direction,
            Right = [Choices.Of(about)],
            Wrong = [],
        };
    }
}
