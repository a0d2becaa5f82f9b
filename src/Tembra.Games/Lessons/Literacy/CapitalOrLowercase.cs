/*
 * Asks for the one letter in the wanted case among letters in the other case. MakeRound picks a
 * letter and a case, and InCase turns the right letter into that case and the wrong ones into the
 * opposite. Case gives the words for either case, so the question, the reminder and the naming of
 * each answer agree.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child finds the one capital among lowercase letters, or the other way round.</summary>
public sealed class CapitalOrLowercase(int level) : Lesson(Strand.Letters, level)
{
    /// <summary>Only letters whose two forms differ in more than size.</summary>
    private const string EasyToHard = "abedghrtnmfq";

    public override int Months => ByLevel(56, 58, 60, 64);
    public override IReadOnlyList<Lesson> After => [new LetterNames(level: 3)];
    public override Line Title => new("Capital or lowercase", "Mayúscula o minúscula");

    public override Line Invitation =>
        new("Let's sort out big and little letters!", "¡Vamos a separar mayúsculas y minúsculas!");

    protected override Round MakeRound(Dealer dealer)
    {
        var small = dealer.Rising(Share([.. EasyToHard]));
        // The task alternates, starting with a capital: Index 0 and 2 ask for a capital, 1 and 3
        // for a lowercase letter. With b at Index 0 the right answer is B, and the wrong ones are
        // small letters other than b.
        var wantsCapital = dealer.Index % 2 == 0;
        var right = InCase(small, wantsCapital);
        var (english, spanish) = Case(wantsCapital);
        return new()
        {
            Question = Says($"Which one is a {english} letter?", $"¿Cuál es la letra {spanish}?"),
            Hint = wantsCapital
                ? new("Your name starts with a capital letter.", "Tu nombre empieza con una mayúscula.")
                : new("Most letters in a book are lowercase.", "Casi todas las letras de un libro son minúsculas."),
            Explanation = right.Naming,
            Reminder = Says($"Look for a {english} letter.", $"Busca una letra {spanish}."),
            Right = [right],
            Wrong =
            [
                .. dealer.Some(EasyToHard.Where(other => other != small)).Select(other => InCase(other, !wantsCapital)),
            ],
        };
    }

    private static (string English, string Spanish) Case(bool isCapital) =>
        isCapital ? ("capital", "mayúscula") : ("lowercase", "minúscula");

    private static Choice InCase(char small, bool isCapital)
    {
        // Only the capital is converted, so small must come in as lowercase; EasyToHard holds
        // nothing else.
        var letter = isCapital ? char.ToUpperInvariant(small) : small;
        var (english, spanish) = Case(isCapital);
        // Keeps the rest of the usual letter choice and replaces only its naming, so that the
        // sentence also tells the case.
        return Choices.Letter(letter) with
        {
            Naming = Says($"That is {english} {Letter(letter)}.", $"Esa es la {Letter(letter)} {spanish}."),
        };
    }
}
