namespace Tembra.Games.Guided.Reading;

internal static class ReadingAlong
{
    /// <summary>Puts the lesson's book on the stage. A round that asks about a new page first turns to it and reads it.</summary>
    public static void ReadsAlong(this Stage stage, Hue hue)
    {
        stage.OwnSubjects();
        var story = (StoryBook)stage.Scene.Lesson;
        var book = stage.Book(story, hue);
        book.Cover.Require<Collider>().Enabled = false;
        foreach (var (index, page) in story.Pages.Index())
            stage
                .Rounds.FirstOrDefault(round => round.Lesson.Passage == page.Words)
                ?.Question.Before.TurnsTo(book, index + 1)
                .Say(page.Words);
    }
}
