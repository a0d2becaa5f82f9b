using Tembra.Art.Speech;
using Tembra.Art.Things;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child fills the gap in three letters of the alphabet.</summary>
public sealed class AlphabetOrder(int level) : Lesson(Strand.Letters, level)
{
    private const int Length = 3;

    public override Line Title => new("Alphabet order", "El orden del abecedario");
    public override Line Invitation => new("Let's say the alphabet!", "¡Vamos a decir el abecedario!");

    protected override Round MakeRound(Dealer dealer)
    {
        var alphabet = Alphabet.Of(dealer);
        var letters = Level == TopLevel ? alphabet.InOrder : alphabet.InOrder.ToUpperInvariant();
        var row = letters.Substring(dealer.Rising(0, ByLevel(9, 16, letters.Length, letters.Length) - Length), Length);
        var gap = Level <= 2 ? Length - 1 : Length - 1 - dealer.Index % Length;
        var recited = string.Join(", ", row.Select(Letter));
        return new()
        {
            Question =
                gap == Length - 1
                    ? new("What letter comes next?", "¿Qué letra sigue?")
                    : new("What letter is missing?", "¿Qué letra falta?"),
            Hint = new("Sing the alphabet song.", "Canta la canción del abecedario."),
            Explanation = Says($"We say {recited}.", $"Decimos {recited}."),
            Reminder =
                gap == 0
                    ? Says($"What comes just before {Letter(row[1])}?", $"¿Qué va justo antes de la {Letter(row[1])}?")
                    : Says(
                        $"What comes just after {Letter(row[gap - 1])}?",
                        $"¿Qué va justo después de la {Letter(row[gap - 1])}?"
                    ),
            Shown = [.. row.Select((letter, place) => place == gap ? Choices.Gap : Lettering.Of($"{letter}"))],
            Right = [Choices.Letter(row[gap])],
            Wrong = [.. dealer.Some(letters.Except(row)).Select(Choices.Letter)],
        };
    }
}
