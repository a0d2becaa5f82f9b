namespace Tembra.Games.Lessons;

/// <summary>Short words that no child should read on the stage, however its letters come together.</summary>
public static class RudeWords
{
    private static readonly string[] English = (
        "ass cum damn fag hoe jap kkk nig pee pis piss poo pus sex tit wog wop wus"
    ).Split(' ');
    private static readonly string[] Spanish = (
        "ano boba bobo caca caga cono culo fag falo foda joto loca loco mamo meco meo mota naca naco papo pedo peo pis pito piz "
        + "poto pus puta puto puz teta"
    ).Split(' ');

    public static IReadOnlyList<string> In(Language language) => language == Language.Spanish ? Spanish : English;

    /// <summary>
    /// Whether the letters that are offered can make one, or those that are printed, alone or with a wrong answer.
    /// </summary>
    internal static bool AreSpeltBy(Round round, Language language)
    {
        var (right, wrong) = (Letters(round.Right), Letters(round.Wrong));
        var print = round.Print.ToLowerInvariant();
        var printed = wrong.Select(letter => print.Replace(Round.Gap, letter)).Append(print);
        return In(language)
            .Intersect(printed.SelectMany(text => text.Split(Round.Gap)))
            .Concat(In(language).Where(word => wrong.Index().Any(first => IsInRow(word, wrong[first.Index..], right))))
            .Any();
    }

    /// <summary>
    /// Whether the right letters of these rounds make one, for many games keep what was found in view.
    /// </summary>
    internal static bool GatherIn(IEnumerable<Round> rounds, Language language)
    {
        var gathered = string.Concat(rounds.Select(round => Letters(round.Right) is [var letter] ? letter : ' '));
        return In(language).Any(word => gathered.Contains(word, StringComparison.Ordinal));
    }

    /// <summary>A scene keeps the wrong answers in their order, and puts the right ones anywhere among them.</summary>
    private static bool IsInRow(string word, string wrong, string right) =>
        word.Length == 0
        || wrong.StartsWith(word[0]) && IsInRow(word[1..], wrong[1..], right)
        || right.IndexOf(word[0]) is >= 0 and var place && IsInRow(word[1..], wrong, right.Remove(place, 1));

    private static string Letters(IEnumerable<Choice> choices) =>
        string.Concat(choices.Select(choice => choice.Value).OfType<char>()).ToLowerInvariant();
}
