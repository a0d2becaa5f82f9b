using System.Text.RegularExpressions;

namespace Tembra.Games.Tests.Lessons;

/// <summary>What the words of a question and the names of pictures tell whoever reads them.</summary>
internal static class Clues
{
    private static readonly string[] Ordinals = ["first", "second", "third", "fourth", "fifth"];

    public static int[] Numbers(Sprite picture) =>
        [.. Regex.Matches(picture.Name, @"\d+").Select(match => int.Parse(match.Value))];

    public static double Amount(Sprite picture) =>
        picture.Name.StartsWith("text ?") ? double.NaN
        : Regex.Match(picture.Name, @"\d+") is { Success: true } first ? double.Parse(first.Value)
        : double.NaN;

    public static int Spoken(string words) =>
        Enumerable.Range(0, 21).Single(number => Regex.IsMatch(words, $@"\b{Wording.English(number)}\b"));

    public static string Time(Sprite clock) => Regex.Match(clock.Name, @"\d+:\d\d").Value;

    public static string Text(Sprite lettering) => lettering.Name.Split(' ')[1];

    public static string WordIn(Sprite picture, Language language) =>
        WordFor(
            picture == ReadingArt.Nose ? Pictures.Nose
                : picture == ReadingArt.Moon ? Pictures.Moon
                : Pictures.All.First(thing => thing.Sprite == picture),
            language
        );

    public static string WordFor(Thing thing, Language language) =>
        language == Language.Spanish ? thing.Spanish.Name : thing.English.Name;

    /// <summary>A word from its last stressed vowel on, with English spellings of one sound made the same.</summary>
    public static string Rhyme(string word, Language language) =>
        language == Language.Spanish
            ? Regex
                .Match(word, "[áéíóú].*|[aeiou][^aeiounsáéíóú]$|[aeiou][^aeiouáéíóú]+[aeiou]$")
                .Value.Replace('z', 's')
            : Regex.Match(word, "[aeiou]+[^aeiou]*e?$").Value switch
            {
                "ey" => "ee",
                "ear" => "air",
                "ale" => "ail",
                "ead" => "ed",
                var ending => ending,
            };

    public static char FirstSound(string word, Language language) =>
        (word.Normalize(System.Text.NormalizationForm.FormD), language) switch
        {
            (['c' or 's' or 't', 'h', ..], _) => '?',
            (['c', 'e' or 'i', ..], _) or (['z', ..], Language.Spanish) => 's',
            (['c' or 'q', ..], _) => 'k',
            (['g', 'e' or 'i', ..], _) => 'j',
            (['v', ..], Language.Spanish) => 'b',
            var (plain, _) => plain[0],
        };

    /// <summary>The names of the pictures that lie side by side in one.</summary>
    public static string[] Row(Sprite line) =>
        [.. Regex.Matches(line.Name, @"(?:^line of |, )(.+?) \d+(?=,|$)").Select(match => match.Groups[1].Value)];

    /// <summary>Whether a part of the row comes at least twice, and nothing breaks the pattern.</summary>
    public static bool Repeats(string[] row) => Period(row) <= row.Length / 2;

    /// <summary>How a row with gaps at its end goes on.</summary>
    public static IEnumerable<string> Continued(string[] row)
    {
        var known = row.TakeWhile(name => !name.StartsWith("text ?")).ToArray();
        return Enumerable.Range(known.Length, row.Length - known.Length).Select(place => known[place % Period(known)]);
    }

    public static bool IsEvenlySpaced(double[] row) => row[1] - row[0] is 1 or 10 && row[2] - row[1] == row[1] - row[0];

    /// <summary>The numbers that belong in the gaps of a counted row.</summary>
    public static IEnumerable<double> Missing(double[] row)
    {
        var (place, known) = row.Index().First(entry => !double.IsNaN(entry.Item));
        return row.Index().Where(entry => double.IsNaN(entry.Item)).Select(entry => known + entry.Index - place);
    }

    /// <summary>The place that a question asks for, from the first; the last one is <paramref name="count"/>.</summary>
    public static int Place(string question, int count) =>
        question.Contains("last") ? count : 1 + Array.FindIndex(Ordinals, question.Contains);

    public static Shape ShapeIn(Sprite picture) =>
        Shapes
            .Flat.Concat(Shapes.Solid)
            .Where(shape => picture.Name.Contains(shape.English.Name))
            .MinBy(shape => picture.Name.IndexOf(shape.English.Name, StringComparison.Ordinal))!;

    public static Topic TopicIn(string picture) => Pictures.All.First(thing => thing.Sprite.Name == picture).Topic;

    /// <summary>Whether a sentence speaks of a thing or a shape.</summary>
    public static bool Names(string sentence, object value, Language language)
    {
        Noun? noun = (value, language) switch
        {
            (Thing thing, Language.English) => thing.English,
            (Thing thing, _) => thing.Spanish,
            (Shape shape, Language.English) => shape.English,
            (Shape shape, _) => shape.Spanish,
            _ => null,
        };
        return noun is not null
            && Regex.IsMatch(sentence, $@"\b({noun.Name}|{noun.Plural})\b", RegexOptions.IgnoreCase);
    }

    private static int Period(string[] row) =>
        Enumerable.Range(1, row.Length).First(step => row.Skip(step).SequenceEqual(row.SkipLast(step)));
}
