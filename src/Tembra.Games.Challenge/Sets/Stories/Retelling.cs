using System.Text.RegularExpressions;

namespace Tembra.Games.Challenge.Sets.Stories;

public static partial class Retelling
{
    /// <summary>Explains an answer by its own sentence, where the page has one for each of its questions.</summary>
    public static Round Briefly(this Lesson book, Round round)
    {
        var page = ((StoryBook)book).Pages.First(page => page.Words == round.Passage);
        var asked = Array.FindIndex(page.Queries, query => query.Question == round.Question);
        var (english, spanish) = (SentenceEnd.Split(page.Words.English), SentenceEnd.Split(page.Words.Spanish));
        return english.Length == page.Queries.Length
            ? round with
            {
                Explanation = new(english[asked], spanish[asked]),
            }
            : round;
    }

    [GeneratedRegex(@"(?<=[.!?])\s")]
    private static partial Regex SentenceEnd { get; }
}
