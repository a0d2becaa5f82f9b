/*
 * Makes rounds in which the child writes a letter or a numeral by hand. In each lesson MakeRound
 * settles on a sign with the dealer's help, turns it into a figure with Handwriting.Of, and hands
 * that to the inherited Task with the spoken request and the closing words. Lesson.Rounds has the
 * dealer call MakeRound, so a lesson keeps nothing between rounds: what varies comes from the
 * dealer, the level and the constructor's arguments. Two of the counting lessons share one
 * MakeRound and differ in how Deal picks the group.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Drawing;

/// <summary>The child writes the capital letter that is named and shown.</summary>
public sealed class WriteCapitals(int level) : DrawingLesson(Strand.Writing, level)
{
    public override int Months => ByLevel(57, 61, 65, 69);
    /// <summary>
    /// Built on each read and not in the constructor, so making a lesson does not make the whole
    /// chain of lessons before it.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new DrawShapes(level: 2), new LetterNames(level: 2)];
    public override Line Title => new("Writing capital letters", "Escribir mayúsculas");

    public override Line Invitation => new("Let's write some letters!", "¡Vamos a escribir letras!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The whole string is put in capitals before Share cuts it. English has 26 letters, so
        // each level gets 13, starting after the first 0, 4, 8 or 13 of them.
        var letter = dealer.Rising(Share([.. Alphabet.Of(dealer).EasyToHard.ToUpperInvariant()]));
        return Task(
            Handwriting.Of(letter),
            Says($"Write the letter {Letter(letter)}.", $"Escribe la letra {Letter(letter)}."),
            Says($"You practiced the letter {Letter(letter)}.", $"Practicaste la letra {Letter(letter)}.")
        );
    }
}

/// <summary>The child writes each letter both ways: first the capital, and then the small one.</summary>
public sealed class WriteBothCases(int level, string letters) : DrawingLesson(Strand.Writing, level)
{
    public override int Months => ByLevel(57, 61, 65, 69);
    public override IReadOnlyList<Lesson> After => [new WriteCapitals(level: 1), new UpperAndLowerCase(level: 3)];
    public override Line Title => new("Capital and small letters", "Mayúsculas y minúsculas");

    public override Line Invitation =>
        new("Let's write each letter in two ways!", "¡Vamos a escribir cada letra de dos maneras!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Halving the index keeps a letter for two rounds running: "ab" gives A, a, B, b, and then
        // A again. An empty string would make the remainder throw.
        var letter = letters[dealer.Index / 2 % letters.Length];
        // The odd rounds use the letter just as it was passed in, so the constructor has to be
        // given small letters.
        var (sign, english, spanish) =
            dealer.Index % 2 == 0
                ? (char.ToUpperInvariant(letter), "capital", "mayúscula")
                : (letter, "lowercase", "minúscula");
        return Task(
            Handwriting.Of(sign),
            Says($"Write a {english} {Letter(sign)}.", $"Escribe la {Letter(sign)} {spanish}."),
            Says($"You practiced {english} {Letter(sign)}.", $"Practicaste la {Letter(sign)} {spanish}.")
        );
    }
}

/// <summary>The child sees a picture, hears its first letter, and writes that.</summary>
public sealed class WriteFirstLetters(int level) : DrawingLesson(Strand.Writing, level)
{
    public override int Months => ByLevel(63, 67, 71, 75);
    public override IReadOnlyList<Lesson> After => [new WriteCapitals(level: 1), new FirstLetter(level: 1)];
    public override Line Title => new("Writing first letters", "Escribir la letra inicial");

    public override Line Invitation =>
        new("Let's write the first letter of each word!", "¡Vamos a escribir la primera letra de cada palabra!");

    protected override Round MakeRound(Dealer dealer)
    {
        // BySound leaves out q and x in English, which leaves 24 letters and 12 to a level. They
        // stay in lower case, both as the key to the words and as the sign to write.
        var letter = dealer.Rising(Share([.. Alphabet.Of(dealer).BySound]));
        var thing = dealer.Fresh(SoundWords.First(dealer)[letter]);
        // Kept because it is used twice: as what the child writes, and drawn beside the picture as
        // a model.
        var figure = Handwriting.Of(letter);
        return Task(
            figure,
            Says(
                $"{thing.English} starts with the letter {Letter(letter)}. Write the letter {Letter(letter)}.",
                $"{thing.Spanish} empieza con la letra {Letter(letter)}. Escribe la letra {Letter(letter)}."
            ),
            Says($"You practiced the letter {Letter(letter)}.", $"Practicaste la letra {Letter(letter)}."),
            Groups.Line(thing, figure.Drawn(Palette.Blue, side: 110))
        );
    }
}

/// <summary>The child writes numerals in their order.</summary>
/// <param name="from">The first of them.</param>
public sealed class WriteNumerals(int level, int from = 1) : DrawingLesson(Strand.Counting, level)
{
    public override int Months => ByLevel(56, 59, 63, 67);
    public override IReadOnlyList<Lesson> After => [new DrawShapes(level: 2), new NumeralNames(level: 2)];
    public override Line Title => new("Writing numerals", "Escribir números");

    public override Line Invitation => new("Let's write some numbers!", "¡Vamos a escribir números!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The remainder keeps to one digit: from 1 the rounds run 1 to 9, then 0, then 1 again.
        // The start depends on the constructor's argument and not on the level.
        var number = (from + dealer.Index) % 10;
        return Task(
            Handwriting.Of(number),
            Says($"Write the number {English(number)}.", $"Escribe el número {Spanish(number)}."),
            Says($"You practiced the number {English(number)}.", $"Practicaste el número {Spanish(number)}.")
        );
    }
}

/// <summary>The child counts a group, and writes how many there are.</summary>
public class CountAndWrite(int level, params Thing[] things) : DrawingLesson(Strand.Counting, level)
{
    public override int Months => ByLevel(57, 61, 65, 69);
    public override IReadOnlyList<Lesson> After => [new WriteNumerals(level: 1)];
    public override Line Title => new("Counting and writing", "Contar y escribir");

    public override Line Invitation => new("Let's count and write!", "¡Vamos a contar y a escribir!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Dealt once, so that the picture, the words and the numeral agree. Four things go two to
        // a row, since rows of three would leave one alone.
        var (thing, count) = Deal(dealer);
        var howMany = HowManyOf(thing);
        var round = Task(
            Handwriting.Of(count),
            Says($"{howMany.English} are there? Write the number.", $"¿{howMany.Spanish} hay? Escribe el número."),
            ThereAre(count, thing),
            Groups.Rows(thing, count, perRow: count == 4 ? 2 : 3)
        );
        // The count goes before the hint that Task gave, which is kept. Told the number, the child
        // still has to write it.
        return round with { Hint = ThereAre(count, thing) + round.Hint, Quantities = [new(thing, count)] };
    }

    /// <summary>
    /// The one step that a derived lesson replaces; MakeRound uses whatever group it returns. The
    /// bounds rise from 1 and 5 at the first level to 5 and 9 at the last, so the answer stays a
    /// single digit.
    /// </summary>
    protected virtual Quantity Deal(Dealer dealer)
    {
        var count = dealer.Rising(ByLevel(1, 2, 3, 5), ByLevel(5, 6, 8, 9));
        return new(dealer.Fresh(things), count);
    }
}

/// <summary>The same, with the groups that a scene has room for, in their order.</summary>
public sealed class CountTheseAndWrite(int level, params Quantity[] groups) : CountAndWrite(level)
{
    public override int Months => ByLevel(56, 60, 63, 67);
    /// <summary>
    /// Replaces the inherited list and does not add to it, so WriteNumerals has to be named again.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new WriteNumerals(level: 1), new HowMany(level: 2)];

    /// <summary>
    /// Starts over when the groups run out: with three, the fourth round gets the first. The base
    /// is given no things, so its own Deal cannot be used here.
    /// </summary>
    protected override Quantity Deal(Dealer dealer) => groups[dealer.Index % groups.Length];
}

/// <summary>The child sees two numbers in their order, and writes the one that follows.</summary>
public sealed class WriteTheNextNumber(int level) : DrawingLesson(Strand.Counting, level)
{
    public override int Months => ByLevel(59, 62, 66, 70);
    public override IReadOnlyList<Lesson> After => [new WriteNumerals(level: 2), new MissingNumber(level: 2)];
    public override Line Title => new("Writing the next number", "Escribir el número que sigue");

    public override Line Invitation =>
        new("Let's write the number that comes next!", "¡Vamos a escribir el número que sigue!");

    protected override Round MakeRound(Dealer dealer)
    {
        // At least 3, so that the first of the two numbers before it is 1 or more, and at most 9,
        // so that the child writes one digit.
        var next = dealer.Rising(ByLevel(3, 3, 4, 5), ByLevel(7, 8, 9, 9));
        var answer = Says(
            $"After {English(next - 1)} comes {English(next)}.",
            $"Después del {Spanish(next - 1)} viene el {Spanish(next)}."
        );
        var round = Task(
            Handwriting.Of(next),
            Patter.Count(next - 2) + Patter.Count(next - 1) + new Line("What comes next?", "¿Qué número sigue?"),
            answer,
            Row(Cards.Letter('?', Hue.Orange))
        );
        // Once answered, the row is the same but for its last card, where the numeral takes the
        // place of the question mark.
        return round with { Reminder = answer, Answered = Row(Cards.Numeral(next)) };

        Sprite Row(Sprite last) => Groups.Line(Cards.Numeral(next - 2), Cards.Numeral(next - 1), last);
    }
}
