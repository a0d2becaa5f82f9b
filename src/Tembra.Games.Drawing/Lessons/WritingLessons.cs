/*
 * Makes the rounds of the writing lessons: capitals, both cases, first letters, numerals and
 * counted groups. Each MakeRound asks the dealer for a letter, number or thing, or works it out
 * from the dealer's index. It then passes Task the figure to write, the spoken request and the
 * closing words, and in two lessons also a picture. Every line is given in English and Spanish,
 * and both must name the same sign as the figure.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Drawing.Lessons;

/// <summary>The child writes the capital letter that is named and shown.</summary>
public sealed class WriteCapitals(int level) : DrawingLesson(Writing, level)
{
    public override Line Title => new("Writing capital letters", "Escribir mayúsculas");

    public override Line Invitation => new("Let's write some letters!", "¡Vamos a escribir letras!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Raising the case keeps the alphabet's easy-to-hard order, on which the rising choice
        // depends.
        var letter = dealer.Rising(Share([.. Alphabet.Of(dealer).EasyToHard.ToUpperInvariant()]));
        return Task(
            Handwriting.Of(letter),
            Says($"Write the letter {Letter(letter)}.", $"Escribe la letra {Letter(letter)}."),
            Says($"You practiced the letter {Letter(letter)}.", $"Practicaste la letra {Letter(letter)}.")
        );
    }
}

/// <summary>The child writes each letter both ways: first the capital, and then the small one.</summary>
public sealed class WriteBothCases(int level, string letters) : DrawingLesson(Writing, level)
{
    public override Line Title => new("Capital and small letters", "Mayúsculas y minúsculas");

    public override Line Invitation =>
        new("Let's write each letter in two ways!", "¡Vamos a escribir cada letra de dos maneras!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Two rounds in a row share a letter, and the list starts over at its end. With "ab" the
        // indices 0 to 4 give A, a, B, b, A. The string must not be empty, or the remainder would
        // divide by zero.
        var letter = letters[dealer.Index / 2 % letters.Length];
        // Sign and words are chosen together so that speech and figure agree. The small form is
        // used just as it was passed in, so letters must be given in lower case.
        var (sign, english, spanish) =
            dealer.Index % 2 == 0
                ? (char.ToUpperInvariant(letter), "capital", "mayúscula")
                : (letter, "small", "minúscula");
        return Task(
            Handwriting.Of(sign),
            Says($"Write a {english} {Letter(sign)}.", $"Escribe la {Letter(sign)} {spanish}."),
            Says($"You practiced the {english} {Letter(sign)}.", $"Practicaste la {Letter(sign)} {spanish}.")
        );
    }
}

/// <summary>The child sees a picture, hears its first letter, and writes that.</summary>
public sealed class WriteFirstLetters(int level) : DrawingLesson(Writing, level)
{
    public override Line Title => new("Writing first letters", "Escribir la letra inicial");

    public override Line Invitation =>
        new("Let's write how words begin!", "¡Vamos a escribir cómo empiezan las palabras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var letter = dealer.Rising(Share([.. Alphabet.Of(dealer).BySound]));
        // The word table needs an entry for every letter that can be dealt, since it is indexed
        // directly.
        var thing = dealer.Fresh(SoundWords.First(dealer)[letter]);
        // Used twice: as the figure to write, and drawn in blue beside the thing.
        var figure = Handwriting.Of(letter);
        return Task(
            figure,
            Says(
                $"{thing.English} starts with the letter {Letter(letter)}. Write the letter {Letter(letter)}.",
                $"{thing.Spanish} empieza con la letra {Letter(letter)}. Escribe la letra {Letter(letter)}."
            ),
            Says($"You practiced the letter {Letter(letter)}.", $"Practicaste la letra {Letter(letter)}."),
            Groups.Line(thing, figure.Drawn(Palette.Blue))
        );
    }
}

/// <summary>The child writes numerals in their order.</summary>
/// <param name="from">The first of them.</param>
public sealed class WriteNumerals(int level, int from = 1) : DrawingLesson(Strand.Counting, level)
{
    public override Line Title => new("Writing numerals", "Escribir números");

    public override Line Invitation => new("Let's write some numbers!", "¡Vamos a escribir números!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Only single digits come out. From six the numbers run 6, 7, 8, 9, 0, 1, and from one the
        // tenth round gives 0.
        var number = (from + dealer.Index) % 10;
        return Task(
            Handwriting.Of(number),
            Says($"Write the number {English(number)}.", $"Escribe el número {Spanish(number)}."),
            Says($"You practiced the number {English(number)}.", $"Practicaste el número {Spanish(number)}.")
        );
    }
}

/// <summary>The child counts a group, and writes how many there are.</summary>
public sealed class CountAndWrite(int level, params Thing[] things) : DrawingLesson(Strand.Counting, level)
{
    public override Line Title => new("Counting and writing", "Contar y escribir");

    public override Line Invitation => new("Let's count and write!", "¡Vamos a contar y a escribir!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The level sets both limits for the count, and the thing is dealt separately from it.
        var (count, thing) = (dealer.Rising(ByLevel(1, 2, 3, 5), ByLevel(5, 6, 8, 9)), dealer.Fresh(things));
        var howMany = HowManyOf(thing);
        // Four things stand in two rows of two, as rows of three would leave one alone. Five make
        // a row of three and one of two.
        var round = Task(
            Handwriting.Of(count),
            Says($"{howMany.English} are there? Write the number.", $"¿{howMany.Spanish} hay? Escribe el número."),
            ThereAre(count, thing),
            Groups.Rows(thing, count, perRow: count == 4 ? 2 : 3)
        );
        // Done after Task because it extends the hint that Task made: the child first hears how
        // many there are, and then the usual hint.
        return round with { Hint = ThereAre(count, thing) + round.Hint };
    }
}
