/*
 * Builds rounds in which five letters that follow each other in the alphabet are tapped in order.
 * MakeRound cuts the row out of the capital alphabet, and that one row gives the right answers,
 * the starting letter in the question and the recital used in the explanation and the reminder.
 * The right choices must stay in row order, because that order is the answer.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child puts five neighbouring letters in the order of the alphabet, in which the right answers come.
/// </summary>
public sealed class LettersInOrder(int level) : Lesson(Strand.Letters, level)
{
    private const int Length = 5;

    public override int Months => ByLevel(61, 62, 66, 70);
    public override IReadOnlyList<Lesson> After => [new AlphabetOrder(level: 2)];
    public override Line Title => new("Putting letters in order", "Ordenar letras");
    public override Line Invitation => new("Let's put the letters in order!", "¡Vamos a ordenar las letras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var alphabet = Alphabet.Of(dealer).InOrder.ToUpperInvariant();
        // Higher levels let the row begin further on. The last bound still leaves room for a full
        // row: with 26 letters it is 21, which covers positions 21 to 25.
        var row = alphabet.Substring(dealer.Rising(0, ByLevel(5, 10, 15, alphabet.Length - Length)), Length);
        // Each letter's name gets a full stop of its own, so the row is recited letter by letter.
        var recital = Line.Join(row.Select(letter => Line.Both($"{Letter(letter)}.")));
        return new()
        {
            Question =
                new Line("Put them in order.", "Ponlas en orden.")
                + Says($"Start with {Letter(row[0])}.", $"Empieza con la {Letter(row[0])}."),
            Hint = new("Sing the alphabet to yourself.", "Canta el abecedario."),
            Explanation = recital,
            Reminder = new Line("Listen.", "Escucha.") + recital,
            Right = [.. row.Select(Choices.Letter)],
            Wrong = [.. dealer.Some(alphabet.Except(row)).Select(Choices.Letter)],
        };
    }
}
