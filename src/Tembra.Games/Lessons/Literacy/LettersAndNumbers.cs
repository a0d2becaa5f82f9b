/*
 * Builds rounds in which the child picks out a letter, a number or a word from samples of
 * different sorts. A sort is a plain number that serves as an index into Sorts, as the case in
 * Sample and as the value of the choice. MakeRound decides which sort is wanted, lists the sorts
 * of the three wrong answers, and lets Sample draw each one from shuffled pools.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child tells letters, numbers, pictures and, from the third level, words apart.</summary>
public sealed class LettersAndNumbers(int level) : Lesson(Strand.Books, level)
{
    /// <summary>None of these is also a word, or looks like a numeral.</summary>
    private const string Capitals = "MRKHFNPWD",
        SmallLetters = "mrkhfnwdt";

    /// <summary>
    /// The order must match the constants in MakeRound: letter 0, number 1, word 2, picture 3.
    /// </summary>
    private static readonly (Line Name, Line Clue)[] Sorts =
    [
        (new("a letter", "una letra"), new("We find letters in the alphabet.", "Las letras están en el abecedario.")),
        (new("a number", "un número"), new("We use numbers to count.", "Usamos los números para contar.")),
        (
            new("a word", "una palabra"),
            new("A word is made of letters, side by side.", "Una palabra se forma con varias letras juntas.")
        ),
        (new("a picture", "un dibujo"), new("A picture shows how something looks.", "Un dibujo muestra cómo es algo.")),
    ];

    public override int Months => ByLevel(51, 55, 59, 62);
    public override IReadOnlyList<Lesson> After => [new LetterNames(level: 1), new Mathematics.NumeralNames(level: 2)];
    public override Line Title =>
        Level <= 2
            ? new("Letter or number", "Letra o número")
            : new("Letter, word or number", "Letra, palabra o número");
    public override Line Invitation =>
        new("Let's look at the things we see in books!", "¡Vamos a mirar lo que hay en los libros!");

    protected override Round MakeRound(Dealer dealer)
    {
        const int Letters = 0,
            Numbers = 1,
            Words = 2,
            Drawings = 3;
        // The constants double as counts here. Up to level 2 the remainder is taken by 2, giving
        // letters and numbers in turn; above that it is taken by 3, which adds words. Pictures are
        // never asked for and serve only as wrong answers.
        var wanted = dealer.Index % (Level <= 2 ? Words : Drawings);
        var things = dealer.Shuffled(ShortWords.All(dealer));
        // Odd levels use capitals and even levels small letters.
        var letters = dealer.Shuffled(Level % 2 == 1 ? Capitals : SmallLetters);
        // The second argument is a count, so this gives the numerals 2 to 9.
        var numbers = dealer.Shuffled(Enumerable.Range(2, 8));

        // The index picks from the pool of the given sort, so two samples of one sort differ as
        // long as their indexes do.
        Choice Sample(int sort, int index) =>
            new(
                sort,
                sort switch
                {
                    Letters => Lettering.Of($"{letters[index]}"),
                    Numbers => Lettering.Of(numbers[index]),
                    Words => Lettering.Of(dealer.WordFor(things[index])),
                    _ => things[index],
                },
                Says($"That is {Sorts[sort].Name.English}.", $"Eso es {Sorts[sort].Name.Spanish}.")
            );

        // A word is full of letters, so it is never a wrong answer for one.
        int[] others = wanted switch
        {
            Letters => [Numbers, Drawings, Numbers],
            Numbers => [Letters, Drawings, Letters],
            _ => [Letters, Numbers, Drawings],
        };
        var (name, clue) = Sorts[wanted];
        // The wrong answers take indexes 0 to 2 from their places in the list, so the right one
        // takes 3. Each pool therefore needs at least four entries.
        var right = Sample(wanted, others.Length);
        return new()
        {
            Question = Says($"Which one is {name.English}?", $"¿Cuál es {name.Spanish}?"),
            Hint = clue,
            Explanation = right.Naming,
            Reminder = Says($"Look for {name.English}.", $"Busca {name.Spanish}."),
            Right = [right],
            Wrong = [.. others.Select(Sample)],
        };
    }
}
