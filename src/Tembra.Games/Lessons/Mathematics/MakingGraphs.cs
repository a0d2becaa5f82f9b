/*
 * Builds rounds in which two foods get votes and the child says which got more. MakeRound takes a
 * menu by the round's index, gives its foods two different counts, and sorts them into winner and
 * loser for the answers. The votes themselves stay in menu order for the question, the graph and
 * the quantities, so their order does not give the winner away. Chose puts one food's votes into
 * words, both in the question and with the wrong answer.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// Friends choose between two foods, and the child graphs their votes to see which wins. There is one wrong answer.
/// </summary>
public sealed class MakingGraphs(int level) : Lesson(Strand.Measurement, level)
{
    /// <summary>
    /// Each menu needs exactly two foods, since MakeRound compares just the first two votes and its
    /// wording has one winner and one loser.
    /// </summary>
    private static readonly Thing[][] Menus =
    [
        [Apple, Banana],
        [Carrot, Strawberry],
        [Pear, Cookie],
        [Taco, Sandwich],
    ];

    public override int Months => ByLevel(56, 57, 61, 65);
    public override IReadOnlyList<Lesson> After => [new PictureGraphs(level: 1)];
    public override Line Title => new($"Making graphs, to {Most}", $"Hacer gráficas, hasta {Most}");
    public override Line Invitation => new("Let's make a picture graph!", "¡Vamos a hacer una gráfica con dibujos!");
    /// <summary>
    /// This is both the highest count that can be dealt and the room given to each row of the
    /// graph.
    /// </summary>
    private int Most => ByLevel(4, 5, 6, 8);

    /// <summary>"Two friends chose apples."</summary>
    public static Line Chose(Quantity votes) =>
        votes.Count == 1
            ? Says($"One friend chose {votes.Thing.English.Plural}.", $"Un amigo eligió {votes.Thing.Spanish.Plural}.")
            : Says(
                $"{English(votes.Count)} friends chose {votes.Thing.English.Plural}.",
                $"{Spanish(votes.Count)} amigos eligieron {votes.Thing.Spanish.Plural}."
            );

    protected override Round MakeRound(Dealer dealer)
    {
        // Zip stops when the menu runs out, so only the first two of the shuffled counts are used.
        // They come from a list without repeats, which rules out a tie. At level 1, an order of 3,
        // 1, 4, 2 gives apples three votes and bananas one.
        Quantity[] votes =
        [
            .. Menus[dealer.Index % Menus.Length]
                .Zip(dealer.Shuffled(Enumerable.Range(1, Most)), (food, count) => new Quantity(food, count)),
        ];
        // There is no case for equal counts, which would make the second food the winner; the
        // dealing above keeps them apart.
        var (winner, loser) = votes[0].Count > votes[1].Count ? (votes[0], votes[1]) : (votes[1], votes[0]);
        var hint = new Line("Look for the longer row.", "Busca la fila más larga.");
        return new()
        {
            Question =
                Line.Join(votes.Select(Chose)) + new Line("Which did more friends choose?", "¿Qué eligieron más?"),
            Hint = hint,
            Explanation = Says(
                $"More friends chose {winner.Thing.English.Plural}.",
                $"¡Ganaron {winner.Thing.Spanish.ThePlural}!"
            ),
            Reminder = hint,
            Shown = [.. votes.Select(vote => Groups.Rows(vote.Thing, vote.Count, Most))],
            Quantities = votes,
            Right = [Choices.Of(winner.Thing)],
            Wrong = [new(loser.Thing, loser.Thing, Chose(loser))],
        };
    }
}
