using System.Text.RegularExpressions;
using static Tembra.Games.Tests.Lessons.Clues;

namespace Tembra.Games.Tests.Lessons;

/// <summary>
/// Works a round out afresh from what a child gets: the words of the question and the pictures, whose names tell what
/// they show. Lessons of plain knowledge, such as animal homes, cannot be marked this way.
/// </summary>
internal sealed partial class Marker
{
    private readonly Language language;
    private readonly Round round;
    private readonly string question;

    /// <summary>The letter or sound that the question spells out.</summary>
    private readonly string marked;
    private readonly bool wantsMore;
    private readonly double[] shown;
    private readonly int[] counts;
    private readonly Choice[] offered;
    private readonly double[] amounts;

    private Marker(Language language, Round round)
    {
        (this.language, this.round, question) = (language, round, round.Question.English);
        marked = Regex.Match(round.Question[language], @"[{/](\p{L})[}/]").Groups[1].Value.ToLowerInvariant();
        wantsMore = Regex.IsMatch(question, "most|more|greate|longe|talle|bigge");
        shown = [.. round.Shown.Select(Amount)];
        counts = [.. round.Quantities.Select(group => group.Count)];
        offered = [.. round.Right, .. round.Wrong];
        amounts = [.. offered.Select(choice => Amount(choice.Picture))];
    }

    /// <summary>Tells right choices from wrong ones; null where nothing in the round says which is which.</summary>
    public static Func<Choice, bool>? For(Lesson lesson, Language language, Round round)
    {
        var marker = new Marker(language, round);
        return marker.Mathematics(lesson) ?? marker.Literacy(lesson) ?? marker.WorldAndSelf(lesson);
    }

    private static Func<Choice, bool> Shows(double amount) => choice => Amount(choice.Picture) == amount;

    /// <summary>The right choices lie in a certain order, and no wrong one has a place in it.</summary>
    private Func<Choice, bool> InOrder<T>(IEnumerable<T> expected, Func<Choice, T> tell)
    {
        var isInOrder = round.Right.Select(tell).SequenceEqual(expected);
        return choice => isInOrder ? expected.Contains(tell(choice)) : !round.Right.Contains(choice);
    }

    /// <summary>No choice is right by itself, only all of them together.</summary>
    private Func<Choice, bool> Together(bool areRight) => choice => areRight == round.Right.Contains(choice);

    private Func<Choice, bool> IsExtreme(bool greatest, Func<Choice, double> measure)
    {
        var wanted = greatest ? offered.Max(measure) : offered.Min(measure);
        return choice => measure(choice) == wanted;
    }

    private bool IsNamed(Choice choice) => IsNamed(choice, question);

    private static bool IsNamed(Choice choice, string words) =>
        Names(
            words,
            choice.Value as Thing ?? Pictures.All.First(thing => thing.Sprite == choice.Picture),
            Language.English
        );

    private string Word(Choice choice) => WordFor((Thing)choice.Value, language);
}
