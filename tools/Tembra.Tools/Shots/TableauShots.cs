/*
 * Gathers the pictures of the story books, of the choosing game and of five rounds of two-page
 * stories, drops repeats and yields one numbered shot for each.
 */
using Tembra.Art.Speech;
using Tembra.Games.Lessons;
using Tembra.Games.Lessons.Literacy;

namespace Tembra.Tools.Shots;

/// <summary>The picture on every page of every story.</summary>
public sealed class TableauShots() : ShotSource("tableaux")
{
    private const int Side = 464;

    /// <summary>
    /// Repeats go before the numbering, so the numbers run without gaps and a shared picture keeps
    /// its first place; a picture added early on shifts the names of those after it.
    /// </summary>
    public override IEnumerable<Shot> Shots() =>
        Lesson
            .All.OfType<StoryBook>()
            .SelectMany(book => book.Pages)
            .SelectMany(page => page.Told is { } told ? [page.Picture, told] : new[] { page.Picture })
            .Concat(ChooseTheStory.Pages.Select(page => page.Picture))
            .Concat(
                new TwoPageStories(level: 1)
                    .Rounds(Language.English, count: 5, seed: 1)
                    .SelectMany(round => round.Right)
                    .Select(answer => ((TwoPageStories.Page)answer.Value).Picture)
            )
            .Distinct()
            .Select((picture, index) => PictureShots.Of($"{index:00} {picture}", picture, Side));
}
