/*
 * Shows a short run of the alphabet with one letter missing, or two. MakeRound cuts a run out of
 * the dealer's alphabet and picks the places to blank; the wording, the tiles, the printed text
 * and the right answers all follow from that run and those places. The level sets the case, how
 * far a run may reach and whether the gap moves.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child fills the gap in three letters of the alphabet.</summary>
/// <param name="twoGapsFrom">The round, from 1, from which there are four letters and two gaps.</param>
public sealed class AlphabetOrder(int level, int? twoGapsFrom = null) : Lesson(Strand.Letters, level)
{
    private const int Length = 3;

    public override int Months => ByLevel(58, 61, twoGapsFrom is null ? 64 : 66, 67);
    public override IReadOnlyList<Lesson> After => [new LetterNames(level: 2)];
    public override Line Title => new("Alphabet order", "El orden del abecedario");
    public override Line Invitation => new("Let's say the alphabet!", "¡Vamos a decir el abecedario!");

    protected override Round MakeRound(Dealer dealer)
    {
        var alphabet = Alphabet.Of(dealer);
        var letters = Level == TopLevel ? alphabet.InOrder : alphabet.InOrder.ToUpperInvariant();
        // With twoGapsFrom null the comparison is false, so the run keeps three letters; with 4,
        // rounds from Index 3 on get four.
        var length = dealer.Index + 1 >= twoGapsFrom ? Length + 1 : Length;
        // The length comes off the bound so that the run cannot pass it: at level 1 no start lies
        // above 9 - 3 = 6, which ends at the ninth letter.
        var row = letters.Substring(dealer.Rising(0, ByLevel(9, 16, letters.Length, letters.Length) - length), length);
        // Levels 1 and 2 blank the last place; above them Index 0, 1, 2 gives the places 2, 1, 0,
        // and so on in turn.
        var gap = Level <= 2 ? Length - 1 : Length - 1 - dealer.Index % Length;
        // In a row of four the second gap lies two places from the first, wrapping round: 2 goes
        // with 0, 1 with 3, 0 with 2. The gaps never touch, so each has a visible letter beside
        // it.
        int[] gaps = length == Length ? [gap] : [gap, (gap + 2) % length];
        var recited = string.Join(", ", row.Select(Letter));
        return new()
        {
            Question =
                gaps.Length > 1 ? new("Two letters are missing. Find them both.", "Faltan dos letras. Busca las dos.")
                : gap == Length - 1 ? new("What letter comes next?", "¿Qué letra sigue?")
                : new("What letter is missing?", "¿Qué letra falta?"),
            Hint = new("Sing the alphabet song.", "Canta la canción del abecedario."),
            Explanation = Says($"We say {recited}.", $"Decimos {recited}."),
            Reminder =
                gaps.Length > 1 ? new("Say the letters in order.", "Di las letras en orden.")
                : gap == 0
                    ? Says(
                        $"What letter comes just before {Letter(row[1])}?",
                        $"¿Qué letra va justo antes de la {Letter(row[1])}?"
                    )
                : Says(
                    $"What letter comes just after {Letter(row[gap - 1])}?",
                    $"¿Qué letra va justo después de la {Letter(row[gap - 1])}?"
                ),
            Shown = [.. row.Select((letter, place) => gaps.Contains(place) ? Choices.Gap : Lettering.Of($"{letter}"))],
            Print = string.Concat(row.Select((letter, place) => gaps.Contains(place) ? Round.Gap : letter)),
            Right = [.. gaps.Order().Select(place => Choices.Letter(row[place]))],
            Wrong = [.. dealer.Some(letters.Except(row)).Select(Choices.Letter)],
        };
    }
}
