namespace Tembra.Games.Tests.Lessons;

public sealed class StoryTests
{
    /// <summary>The book lies open at a page while questions are asked about it.</summary>
    [Fact]
    public void No_page_shows_the_answer_to_its_own_questions() =>
        Assert.Empty(
            from book in Lesson.All.OfType<StoryBook>()
            from page in book.Pages
            from query in page.Queries
            let seen = query.Seen ?? page.Picture
            where seen.Things.Contains(query.Right)
            select $"{seen}: {query.Question.English}"
        );
}
