using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>Pictures whose words are short and have one sound to each letter, from easy to hard.</summary>
public static class ShortWords
{
    private static readonly Thing[] EnglishWords =
    [
        Cat,
        Sun,
        Dog,
        Pig,
        Bus,
        Hat,
        Map,
        Bed,
        Cup,
        Bat,
        Van,
        Mop,
        Hen,
        Pot,
        Web,
        Pictures.Log,
        Pictures.Pen,
        Can,
        Rug,
    ];
    private static readonly Thing[] SpanishWords =
    [
        Sun,
        Bear,
        Table,
        Duck,
        Moon,
        Hand,
        Monkey,
        Bread,
        Soup,
        Die,
        Cat,
        House,
        Bed,
        Cloud,
        Frog,
        Seal,
        Boot,
        Rose,
        Cow,
        Fish,
    ];

    /// <summary>A picture of the one could as well be the other.</summary>
    private static readonly Thing[] Lookalikes = [Bus, Van];

    public static Thing[] All(Dealer dealer) => dealer.InLanguage(EnglishWords, SpanishWords);

    public static string WordFor(this Dealer dealer, Thing thing) =>
        dealer.InLanguage(thing.English.Name, thing.Spanish.Name);

    /// <summary>The word's sounds, one by one.</summary>
    public static Line SoundedOut(string word) =>
        Line.Both(string.Join(" | ", word.Select(letter => $"/{letter}/")) + ".");

    /// <summary>Other short words: those that share the most letters with it either first or last.</summary>
    public static IEnumerable<Thing> Besides(Dealer dealer, Thing thing, bool likeFirst) =>
        dealer
            .Shuffled(All(dealer).Except(Lookalikes.Contains(thing) ? Lookalikes : [thing]))
            .OrderBy(other =>
                dealer.WordFor(other).Zip(dealer.WordFor(thing)).Count(pair => pair.First == pair.Second)
                * (likeFirst ? -1 : 1)
            )
            .Take(Dealer.MostWrongAnswers);
}
