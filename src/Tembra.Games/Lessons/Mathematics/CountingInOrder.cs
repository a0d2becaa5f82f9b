using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child counts up from one, pairing each number's name and dots with its numeral, or its numeral with its dots.
/// Every choice is right, but only in its turn; <see cref="Round.Shown"/> holds the clue for each turn.
/// </summary>
public sealed class CountingInOrder() : Lesson(Strand.Counting, level: 1)
{
    public const int Most = 6;

    private static readonly (int Last, bool FindsDots)[] Counts =
    [
        (3, false),
        (4, false),
        (4, true),
        (5, false),
        (Most, true),
    ];

    public override int Months => 47;
    public override IReadOnlyList<Lesson> After => [new MatchTheNumeral(level: 1)];
    public override Line Title => new("Counting in order to 6", "Contar en orden hasta el 6");

    public override Line Invitation => new("Let's count them, one by one!", "¡Vamos a contarlas una por una!");

    protected override Round MakeRound(Dealer dealer)
    {
        var (last, findsDots) = Counts[dealer.Index];
        var numbers = Enumerable.Range(1, last).ToList();
        Sprite Written(int number, bool asDots) => asDots ? Dots(number) : Lettering.Of(number);
        return new()
        {
            Question = Says($"Let's count to {English(last)}.", $"Vamos a contar hasta el {Spanish(last)}."),
            Hint = findsDots
                ? new("Tap the bee with this many dots.", "Toca la abeja que tiene estos puntos.")
                : new("Tap the bee with this number.", "Toca la abeja que tiene este número."),
            Explanation = ThereAre(last, Pictures.Bee),
            Reminder = Line.Empty,
            Shown = numbers.ConvertAll(number => Written(number, !findsDots)),
            Right = numbers.ConvertAll(number => new Choice(number, Written(number, findsDots), Patter.Count(number))),
            Wrong = [],
        };
    }

    /// <summary>One to six dots, as a die shows them.</summary>
    private static Sprite Dots(int count) =>
        Composed.Drawn(
            $"{count} dots",
            100,
            100,
            s =>
            {
                (int X, int Y)[] pairs = [(-25, -28), (25, -28), (-25, 0)];
                foreach (var (x, y) in pairs[..(count / 2)])
                    s.Flat(Disc(x, y, 11.5f) + Disc(-x, -y, 11.5f), Ink.Dusk);
                if (count % 2 == 1)
                    s.Flat(Disc(0, 0, 11.5f), Ink.Dusk);
            }
        );
}
