namespace Tembra.Games.Lessons;

/// <summary>
/// Makes a lesson's choices for one game: always the same ones, without repeats, and harder as it goes.
/// </summary>
public sealed class Dealer(Language language, int rounds, int seed)
{
    public const int MostWrongAnswers = 5;

    private const int DealsToTry = 100;
    private const int ChoicesToTry = 20;

    private readonly Random dice = new(seed);
    private readonly List<object> dealt = [];

    public Language Language => language;

    /// <summary>Which round is being made, from 0.</summary>
    public int Index { get; private set; }

    /// <summary>0 in the first round and 1 in the last.</summary>
    public double Progress => rounds > 1 ? (double)Index / (rounds - 1) : 0;

    /// <summary>
    /// All rounds of a game. One that does not suit it, or asks the same of the same pictures as an earlier one, gives
    /// way to one from another deal, so that the others stay as they are.
    /// </summary>
    internal static IReadOnlyList<Round> Deal(
        Func<Dealer, Round> make,
        Language language,
        int count,
        int seed,
        Func<Round, int, bool> suits
    )
    {
        var rounds = DealAt(seed);
        var deals = Enumerable
            .Range(seed + 1, DealsToTry)
            .Select(other => new Lazy<Round[]>(() => DealAt(other)))
            .ToList();
        foreach (var index in Enumerable.Range(0, count))
            if (!Fits(rounds[index], index) || rounds[..index].Any(earlier => rounds[index].LikenessTo(earlier) > 0))
                rounds[index] = Another(index);
        return rounds;

        Round[] DealAt(int seed)
        {
            var dealer = new Dealer(language, count, seed);
            return [.. Enumerable.Range(0, count).Select(index => make(dealer.At(index)))];
        }

        bool Fits(Round round, int index) =>
            suits(round, index + 1)
            && !RudeWords.AreSpeltBy(round, language)
            && !RudeWords.GatherIn([.. rounds[..index], round], language);

        // Best is one that is as hard.
        Round Another(int index)
        {
            var best = (Likeness: double.MaxValue, Round: rounds[index]);
            var choices = deals.Select(deal => deal.Value[index]).Concat(deals.SelectMany(deal => deal.Value));
            foreach (var round in choices.Prepend(rounds[index]).Where(round => Fits(round, index)).Take(ChoicesToTry))
            {
                var likeness = rounds.Where((_, other) => other != index).Sum(round.LikenessTo);
                if (likeness < best.Likeness)
                    best = (likeness, round);
                if (likeness == 0)
                    break;
            }
            return best.Round;
        }
    }

    /// <summary>One that no earlier round has had, or else the one had longest ago.</summary>
    public T Fresh<T>(IEnumerable<T> choices)
        where T : notnull => Deal(Shuffled(choices));

    /// <summary>
    /// Like <see cref="Fresh"/>, from a list that runs from easy to hard, keeping pace with the game.
    /// </summary>
    public T Rising<T>(IEnumerable<T> easyToHard)
        where T : notnull
    {
        var choices = easyToHard.ToList();
        var aim = (Index + dice.NextDouble()) * choices.Count / rounds - 0.5;
        return Deal(choices.Index().OrderBy(choice => Math.Abs(choice.Index - aim)).Select(choice => choice.Item));
    }

    /// <summary>A number from <paramref name="least"/> to <paramref name="most"/>, larger in later rounds.</summary>
    public int Rising(int least, int most) => Rising(Enumerable.Range(least, most - least + 1));

    public T Any<T>(IReadOnlyList<T> choices) => choices[dice.Next(choices.Count)];

    /// <summary>Whichever of two belongs to the game's language.</summary>
    public T InLanguage<T>(T english, T spanish) => language == Language.Spanish ? spanish : english;

    /// <summary>A number from <paramref name="least"/> to <paramref name="most"/>, whatever came before.</summary>
    public int Between(int least, int most) => dice.Next(least, most + 1);

    /// <summary>As many wrong answers as any scene offers, in no order.</summary>
    public List<T> Some<T>(IEnumerable<T> items) => [.. Shuffled(items).Take(MostWrongAnswers)];

    /// <summary>
    /// Like <see cref="Some"/>, but what a round has already asked for comes last: it may still be in view.
    /// </summary>
    public List<T> Unasked<T>(IEnumerable<T> items)
        where T : notnull => [.. Shuffled(items).OrderBy(item => dealt.Contains(item)).Take(MostWrongAnswers)];

    public List<T> Shuffled<T>(IEnumerable<T> items) => [.. items.OrderBy(_ => dice.Next())];

    /// <summary>The other numbers of a range: far from the right one at first, its neighbours by the end.</summary>
    public List<int> NumbersBesides(int right, int least, int most)
    {
        var gap = 1 + Math.Round(2 * (1 - Progress));
        var others = Shuffled(Enumerable.Range(least, most - least + 1).Where(number => number != right));
        return [.. others.OrderBy(number => Math.Abs(Math.Abs(number - right) - gap)).Take(MostWrongAnswers)];
    }

    private Dealer At(int index)
    {
        Index = index;
        return this;
    }

    private T Deal<T>(IEnumerable<T> preferred)
        where T : notnull
    {
        var choice = preferred.MinBy(item => dealt.LastIndexOf(item))!;
        dealt.Add(choice);
        return choice;
    }
}
