/*
 * Asks for an animal's age, with numerals to choose from. MakeRound reads guest and age from
 * Birthdays by the dealer's index, which must stay below Count because the table is not started
 * over.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child counts the candles on a cake to learn how old an animal is.</summary>
public sealed class BirthdayCandles() : Lesson(Strand.Counting, level: 2)
{
    /// <summary>
    /// The highest age in the table and also the upper bound for wrong numerals, so an older guest
    /// means raising it.
    /// </summary>
    private const int Oldest = 10;

    /// <summary>They grow older, but not so steadily that the next age could be guessed.</summary>
    private static readonly (Thing Guest, int Age)[] Birthdays =
    [
        (Rabbit, 2),
        (Duck, 1),
        (Cat, 4),
        (Dog, 3),
        (Penguin, 6),
        (Monkey, 5),
        (Owl, 8),
        (Zebra, 7),
        (Elephant, Oldest),
        (Turtle, 9),
    ];

    /// <summary>
    /// A lesson type has this name too. After can still create that lesson, because only types are
    /// looked up behind "new".
    /// </summary>
    private static readonly Line HowMany = new("How many candles are on the cake?", "¿Cuántas velas hay en el pastel?");

    public static int Count => Birthdays.Length;

    public override int Months => 52;
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 2)];
    public override Line Title => new("Birthday candles to 10", "Velas de cumpleaños hasta el 10");

    public override Line Invitation => new("Let's count their candles!", "¡Vamos a contar sus velas!");

    protected override Round MakeRound(Dealer dealer)
    {
        var (guest, age) = Birthdays[dealer.Index];
        var (who, quien) = (guest.English.The, guest.Spanish.The);
        var counting = new Line("Count each candle.", "Cuenta cada vela.");
        // Age 1, the duck's, has its own explanation: "year" must be singular, and Spanish says
        // "un año", which the number word followed by a plural would not give.
        return new()
        {
            Question = Says($"It is {who}'s birthday!", $"¡Hoy cumple años {quien}!") + HowMany,
            Hint = counting + HowMany,
            Explanation =
                age == 1
                    ? Says($"{who} is one year old.", $"{quien} cumple un año.")
                    : Says($"{who} is {English(age)} years old.", $"{quien} cumple {Spanish(age)} años."),
            Reminder = counting + HowMany,
            Shown = [guest],
            Right = [Choices.Numeral(age)],
            Wrong = dealer.NumeralsBesides(age, 1, Oldest),
        };
    }
}
