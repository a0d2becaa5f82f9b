/*
 * Works out for reading, writing and story lessons which choices are right, using only the
 * question, the pictures and the language, so that it can contradict the lesson's own list.
 * Literacy asks the groups in turn, and each picks a rule by the type of the lesson and returns it
 * as a predicate on a choice. Null means that there is no rule, and the caller then leaves the
 * round unjudged. The predicates read the round, the question and the offered choices held by the
 * marker, so they are valid for that one round. Clues turns picture names into letters, words and
 * sounds.
 */
using System.Text.RegularExpressions;
using static Tembra.Games.Tests.Lessons.Clues;

namespace Tembra.Games.Tests.Lessons;

internal sealed partial class Marker
{
    /// <summary>
    /// The place of each letter matters, since other rules cut runs out of this string: in Spanish
    /// "ñ" stands between "n" and "o".
    /// </summary>
    private string Alphabet =>
        language == Language.Spanish ? "abcdefghijklmnñopqrstuvwxyz" : "abcdefghijklmnopqrstuvwxyz";

    /// <summary>
    /// The first group that knows the lesson decides, and later ones are not asked. A lesson listed
    /// in two groups would therefore follow the earlier rule.
    /// </summary>
    private Func<Choice, bool>? Literacy(Lesson lesson) =>
        Letters(lesson) ?? Sounds(lesson) ?? Words(lesson) ?? Stories(lesson) ?? Drawings(lesson);

    /// <summary>
    /// Case is ignored except where it is the question itself. For letters in order, the expected
    /// run is cut from the alphabet at the marked letter, as long as the number of right answers:
    /// from "c" with three answers it is "c", "d", "e".
    /// </summary>
    private Func<Choice, bool>? Letters(Lesson lesson) =>
        lesson switch
        {
            CapitalOrLowercase => choice => char.IsUpper(Text(choice.Picture)[0]) == question.Contains("capital"),
            LetterNames or UpperAndLowerCase or LetterPairs or LetterSounds or LetterHunt => choice =>
                Text(choice.Picture).ToLowerInvariant() == marked,
            AlphabetOrder => InOrder(
                MissingLetters(string.Concat(round.Shown.Select(Text)).ToLowerInvariant()),
                choice => char.ToLowerInvariant(Text(choice.Picture)[0])
            ),
            LettersInOrder => InOrder(
                Alphabet[Alphabet.IndexOf(marked)..].Take(round.Right.Count),
                choice => char.ToLowerInvariant(Text(choice.Picture)[0])
            ),
            LettersAndNumbers => choice =>
                Regex.IsMatch(
                    choice.Picture.Name,
                    question.Contains("number") ? @"^text \d"
                        : question.Contains("letter") ? @"^text \p{L}\b"
                        : @"^text \p{L}{2,}"
                ),
            _ => null,
        };

    /// <summary>
    /// A lone letter gets an "a" so that it is sounded like the start of a word: "c" becomes "ca"
    /// and gives 'k', which "kite" shares. A rhyming pair counts the choice itself, so 2 means
    /// exactly one partner. English syllables are groups of vowels without a silent final "e":
    /// "cake" and "whale" have one, while "apple" keeps its "-ple" and has two. Blending drops
    /// spaces and slashes, so "? /c/ /a/ /t/." ends with "?cat.".
    /// </summary>
    private Func<Choice, bool>? Sounds(Lesson lesson) =>
        lesson switch
        {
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
            Rhymes => choice =>
                Rhyme(Word(choice), language)
                == Rhyme(round.Question.Shown(language).TrimEnd('?').Split(' ')[^1], language),
            RhymingPairs => choice =>
                offered.Count(other => Rhyme(Word(other), language) == Rhyme(Word(choice), language)) == 2,
            Syllables => Shows(
                Regex.Count(
                    WordIn(round.Shown[0], language),
                    language == Language.Spanish ? "[aeiouáéíóú]+" : "[aeiouy]+(?<![^l]e$)(?<![^p]le$)"
                )
            ),
            Blending => choice =>
                round.Question.Shown(language).Replace(" ", "").Replace("/", "").EndsWith($"?{Word(choice)}."),
            _ => null,
        };

    /// <summary>
    /// Most rules compare printed letters with the word for the first shown picture. For a missing
    /// letter the second shown picture holds the word with its gap: "c_t" filled with "a" must give
    /// the word for the cat. Where the whole question is compared, its English wording is part of
    /// the rule, so rewording a lesson means changing it here too.
    /// </summary>
    private Func<Choice, bool>? Words(Lesson lesson) =>
        lesson switch
        {
            FinishTheSentence => choice => Text(choice.Picture) == WordIn(round.Shown[0], language),
            ReadTheWord => choice => Word(choice) == Text(round.Shown[0]),
            MissingLetter => choice =>
                Text(round.Shown[1]).Replace("_", Text(choice.Picture)) == WordIn(round.Shown[0], language),
            SpellTheWord => InOrder(WordIn(round.Shown[0], language), choice => Text(choice.Picture)[0]),
            SightWords => choice => question.EndsWith($" {Text(choice.Picture)}."),
            PictureWords or PositionWords => choice =>
                question == $"Find the {(choice.Value as Thing)?.English.Name ?? choice.Picture.Name}.",
            AroundTheHouse => choice => question.Contains(choice.Picture.Name),
            RouteWords => choice => question.EndsWith($"{WithoutFirstWord(choice.Picture)}."),
            FollowingDirections => choice => question.StartsWith($"First, the {choice.Value}."),
            TvShows => choice => CountLike(choice) > 1,
            _ => null,
        };

    /// <summary>
    /// The rule for who has what cuts "Who has the " and the question mark off, then looks for the
    /// pair "(owner, thing)" in the picture's name. Story order takes the guests from the question
    /// in the order in which they came. Book parts are judged only when the question says "Find the
    /// ".
    /// </summary>
    private Func<Choice, bool>? Stories(Lesson lesson) =>
        lesson switch
        {
            AdventureBook
            or PageByPage
            or SnailsJourney
            or StoryBook
            or StoryQuestions
            or Tales
            or TwoPageStories
            or TwoStories => FromTheStory(),
            WhoHasWhat => choice =>
                round.Shown[0].Name.Contains($"({choice.Value}, {question["Who has the ".Length..^1]})"),
            ReadingAMap => choice => IsNextOnMap($"{choice.Value}"),
            StoryOrder => InOrder(
                Regex.Matches(question, @"came the ([^.]+)\.").Select(guest => guest.Groups[1].Value),
                choice => $"{choice.Value}"
            ),
            BookParts when question.Contains("Find the ") => choice =>
                question.Contains($"the {Regex.Match($"{choice.Value}", @"^the (\w+)").Groups[1].Value}"),
            _ => null,
        };

    /// <summary>
    /// "Who watered the wheat?" is answered by that sentence, and else by the one choice that is spoken of.
    /// </summary>
    private Func<Choice, bool>? FromTheStory()
    {
        // The hint is searched along with the question, because the sentence that settles the
        // answer may stand in either.
        var story = $"{question} {round.Hint.English}";
        var deed = Regex.Match(question, @"Who (.+)\?$").Groups[1].Value;
        bool IsToldOf(Choice choice) => IsNamed(choice, story);
        // For "Who watered the wheat?" the deed is "watered the wheat", and a choice "hen" fits if
        // the story says "hen watered the wheat." Without such a question the deed is empty, and
        // an empty one must fit nobody.
        bool IsDoer(Choice choice) => deed != "" && Regex.IsMatch(story, $@"(?i)\b{choice.Value} {deed}\.");
        // Being named proves something only if exactly as many choices are named as are asked for.
        // Otherwise the story is left unjudged.
        return offered.Any(IsDoer) ? IsDoer
            : offered.Count(IsToldOf) == (question.Contains("Find both") ? 2 : 1) ? IsToldOf
            : null;
    }

    /// <summary>Whatever is drawn is right; but it has to be what was asked for.</summary>
    private Func<Choice, bool>? Drawings(Lesson lesson) =>
        lesson switch
        {
            CountAndWrite => Shows(shown[0]),
            WriteNumerals => Shows(Spoken(question)),
            WriteTheNextNumber => Shows(
                Regex.Matches(round.Shown[0].Name, @"'(\d)'").Max(card => int.Parse(card.Groups[1].Value)) + 1
            ),
            WriteCapitals or WriteFirstLetters or WriteBothCases => choice =>
                ((Figure)choice.Value).Name.Split(' ') is [.., var letter]
                && letter.ToLowerInvariant() == marked
                && char.IsLower(letter[0]) == (lesson is WriteFirstLetters || question.Contains("lowercase")),
            DrawFromAStory => null,
            MotifLesson => choice => question.Contains(((Figure)choice.Value).Name),
            _ => null,
        };

    /// <summary>
    /// Lays the row over the alphabet with each gap as a wildcard: "c?e" finds "cde", and the
    /// letter facing the gap is 'd'. The row must be an unbroken run, since without a match nothing
    /// is returned.
    /// </summary>
    private IEnumerable<char> MissingLetters(string row) =>
        Regex
            .Match(Alphabet, row.Replace('?', '.'))
            .Value.Zip(row)
            .Where(letter => letter.Second == '?')
            .Select(letter => letter.First);

    /// <summary>
    /// The picture's name lists the places in the order of the path. On "map of pond, barn, gate" a
    /// question that names the barn leads to the gate, or to the pond if it says "before".
    /// </summary>
    private bool IsNextOnMap(string place)
    {
        string[] places = round.Shown[0].Name["map of ".Length..].Split(", ");
        var (at, step) = (Array.FindIndex(places, question.Contains), question.Contains("before") ? -1 : 1);
        return Array.IndexOf(places, place) == at + step;
    }
}
