using System.Text.RegularExpressions;
using Tembra.Art.Speech;
using Tembra.Art.Things;
using Tembra.Games.Lessons;
using Tembra.Games.Lessons.Literacy;
using Tembra.Games.Lessons.Mathematics;

namespace Tembra.Games.Tests.Lessons;

/// <summary>
/// Works a round out afresh from what a child gets: the words of the question and the pictures, whose names tell what
/// they show. Lessons of plain knowledge, such as animal homes, cannot be marked this way.
/// </summary>
internal static class Marker
{
    public static Func<Choice, bool>? For(Lesson lesson, Language language, Round round)
    {
        var question = round.Question.English;
        var shown = round.Shown.Select(Amount).ToArray();
        var offered = round.Right.Concat(round.Wrong).Select(choice => Amount(choice.Picture)).ToList();
        var wantsMore = Regex.IsMatch(question, "most|more|greatest|longest|tallest|biggest");
        var marked = Regex.Match(round.Question[language], @"[{/](\p{L})[}/]").Groups[1].Value.ToLowerInvariant();

        Func<Choice, bool> Shows(double amount) => choice => Amount(choice.Picture) == amount;
        string Word(Choice choice) => WordFor((Thing)choice.Value, language);

        return lesson switch
        {
            HowMany or PartOfAGroup or QuickLook or MatchTheNumeral or MeasureWithCubes => Shows(shown[0]),
            NumeralNames or CountOutByEar or TwoWaysToShow or FindTheGroup => Shows(
                Spoken(question.Replace("Which one", ""))
            ),
            Adding or AddingGroups or TenAndSomeMore => Shows(shown.Sum()),
            HowTall or TeenNumbers => Shows(shown[0]),
            MoreThan => choice => Amount(choice.Picture) > shown[0],
            FinishTheSentence => choice => Text(choice.Picture) == WordIn(round.Shown[0], language),
            EqualParts or CountingSupplies => Shows(shown[0]),
            MissingPart => Shows(Numbers(round.Shown[0])[1] - shown[0]),
            TurnAroundSums => choice =>
                Numbers(choice.Picture).Take(2).Order().SequenceEqual(shown.Select(count => (int)count).Order()),
            OneMoreOneLess => Shows(shown[0] + (wantsMore ? 1 : -1)),
            CountingOn => Shows(shown[0] + 1),
            CopyThePattern => choice => choice.Picture.Name == round.Shown[0].Name,
            HoldsTheMost => choice => choice.Picture.Size.Y == Extreme(round, wantsMore, other => other.Picture.Size.Y),
            TallerAndShorter => choice =>
                Math.Sign((int)choice.Value - round.Quantities[0].Count) == (question.Contains("taller") ? 1 : -1),
            TakingAway => Shows(shown[0] - Numbers(round.Shown[0])[^1]),
            MakeANumber => Shows(Spoken(question[question.IndexOf("make")..]) - shown[0]),
            Equations => Shows(shown[0] + Numbers(round.Shown[0])[1] * (round.Shown[0].Name.Contains('+') ? 1 : -1)),
            MostAndFewest or CompareToTen or GreatestAndLeast or LongAndTall => Shows(
                wantsMore ? offered.Max() : offered.Min()
            ),
            TallAndLongAnimals => choice =>
                choice.Picture.Size.X == Extreme(round, !question.Contains("shorter"), other => other.Picture.Size.X),
            FingerCounting or CountTheTiles => Shows(shown.Sum()),
            CapitalOrLowercase => choice => char.IsUpper(Text(choice.Picture)[0]) == question.Contains("capital"),
            BigAndSmall => choice => choice.Picture.Size.X == Extreme(round, wantsMore, other => other.Picture.Size.X),
            CompareGroups => choice =>
                round.Shown[shown[0] > shown[1] == wantsMore ? 0 : 1].Name.Contains($" {choice.Picture} "),
            MissingNumber => choice =>
                IsEvenlySpaced([.. shown.Select(n => double.IsNaN(n) ? Amount(choice.Picture) : n)]),
            CountOutToNumeral => Shows(shown[0]),
            ShapesFromShapes => Shows(shown[1]),
            CompareToTwenty => Shows(wantsMore ? offered.Max() : offered.Min()),
            WaysToMake => choice => Numbers(choice.Picture).Take(2).Sum() == shown[0],
            NumberPairs => choice => Numbers(choice.Picture).Sum() == shown[0],
            MakingGraphs => choice => round.Shown.MaxBy(Amount)!.Name.Contains($" {choice.Picture} "),
            PictureGraphs => MarkGraph(round, wantsMore),
            Patterns => choice => Regex.IsMatch(round.Shown[0].Name, $@", {choice.Picture}( \d+)?$"),
            ReadTheClock => choice => Time(choice.Picture) == Time(round.Shown[0]),
            FindTheClock => choice =>
                Time(choice.Picture) == $"{Spoken(question)}:{(question.Contains("thirty") ? "30" : "00")}",
            FlatShapes or SolidShapes => choice =>
                Regex.IsMatch(choice.Picture.Name, $" {question["Find the ".Length..^1]}( turned|$)"),
            ColorNames => choice => question == $"Find the {choice.Picture.Name}.",
            LetterNames or UpperAndLowerCase or LetterPairs or LetterSounds => choice =>
                Text(choice.Picture).ToLowerInvariant() == marked,
            AlphabetOrder => choice =>
                (language == Language.Spanish ? "abcdefghijklmnñopqrstuvwxyz" : "abcdefghijklmnopqrstuvwxyz").Contains(
                    string.Concat(round.Shown.Select(Text)).Replace("?", Text(choice.Picture)).ToLowerInvariant()
                ),
            FirstSounds => choice => FirstSound(Word(choice), language) == FirstSound(marked + "a", language),
            SameFirstSound => choice =>
                round.Shown.All(picture =>
                    FirstSound(WordIn(picture, language), language) == FirstSound(Word(choice), language)
                ),
            FirstLetter => choice =>
                FirstSound(WordIn(round.Shown[0], language), language)
                == FirstSound(Text(choice.Picture) + "a", language),
            LastSounds => choice =>
                (language == Language.English ? Word(choice).TrimEnd('e') : Word(choice)).EndsWith(marked),
            Rhymes => choice => Rhyme(Word(choice), language) == Rhyme(WordIn(round.Shown[0], language), language),
            RhymingPairs => choice =>
                round
                    .Right.Concat(round.Wrong)
                    .Count(other => Rhyme(Word(other), language) == Rhyme(Word(choice), language)) == 2,
            Syllables => Shows(
                Regex.Count(
                    WordIn(round.Shown[0], language),
                    language == Language.Spanish ? "[aeiouáéíóú]+" : "[aeiouy]+(?<![^l]e$)(?<![^p]le$)"
                )
            ),
            Blending => choice =>
                round.Question.Shown(language).Replace(" ", "").Replace("/", "").EndsWith($"?{Word(choice)}."),
            ReadTheWord => choice => Word(choice) == Text(round.Shown[0]),
            MissingLetter => choice =>
                Text(round.Shown[1]).Replace("_", Text(choice.Picture)) == WordIn(round.Shown[0], language),
            SightWords => choice => question.EndsWith($" {Text(choice.Picture)}."),
            PictureWords or PositionWords => choice =>
                question == $"Find the {(choice.Value as Thing)?.English.Name ?? choice.Picture.Name}.",
            _ => null,
        };
    }

    private static Func<Choice, bool> MarkGraph(Round round, bool wantsMost)
    {
        var rows = Regex
            .Matches(round.Shown[0].Name, @"(\d+) (\w+)(,| in)")
            .ToDictionary(row => row.Groups[2].Value, row => int.Parse(row.Groups[1].Value));
        var asked = Pictures.All.FirstOrDefault(thing =>
            round.Question.English.StartsWith($"How many {thing.English.Plural} are")
        );
        return asked is not null
            ? choice => Amount(choice.Picture) == rows[asked.English.Name]
            : choice => rows[$"{choice.Value}"] == (wantsMost ? rows.Values.Max() : rows.Values.Min());
    }

    private static float Extreme(Round round, bool greatest, Func<Choice, float> measure) =>
        greatest ? round.Right.Concat(round.Wrong).Max(measure) : round.Right.Concat(round.Wrong).Min(measure);

    private static bool IsEvenlySpaced(double[] row) =>
        row[1] - row[0] is 1 or 10 && row[2] - row[1] == row[1] - row[0];

    private static int[] Numbers(Sprite picture) =>
        [.. Regex.Matches(picture.Name, @"\d+").Select(match => int.Parse(match.Value))];

    private static double Amount(Sprite picture) =>
        picture.Name.StartsWith("text ?") ? double.NaN
        : Regex.Match(picture.Name, @"\d+") is { Success: true } first ? double.Parse(first.Value)
        : double.NaN;

    private static int Spoken(string words) =>
        Enumerable.Range(0, 21).Single(number => Regex.IsMatch(words, $@"\b{Wording.English(number)}\b"));

    private static string Time(Sprite clock) => Regex.Match(clock.Name, @"\d+:\d\d").Value;

    private static string Text(Sprite lettering) => lettering.Name.Split(' ')[1];

    private static string WordIn(Sprite picture, Language language) =>
        WordFor(Pictures.All.First(thing => thing.Sprite == picture), language);

    private static string WordFor(Thing thing, Language language) =>
        language == Language.Spanish ? thing.Spanish.Name : thing.English.Name;

    /// <summary>A word from its last stressed vowel on, with English spellings of one sound made the same.</summary>
    private static string Rhyme(string word, Language language) =>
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

    private static char FirstSound(string word, Language language) =>
        (word.Normalize(System.Text.NormalizationForm.FormD), language) switch
        {
            (['c' or 's' or 't', 'h', ..], _) => '?',
            (['c', 'e' or 'i', ..], _) or (['z', ..], Language.Spanish) => 's',
            (['c' or 'q', ..], _) => 'k',
            (['g', 'e' or 'i', ..], _) => 'j',
            (['v', ..], Language.Spanish) => 'b',
            var (plain, _) => plain[0],
        };
}
