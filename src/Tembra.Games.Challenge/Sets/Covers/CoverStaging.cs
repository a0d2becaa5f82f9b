namespace Tembra.Games.Challenge.Sets.Covers;

public static class CoverStaging
{
    private const double ReminderInterval = 8;

    /// <summary>The lesson's book, closed, with a cover that takes no tap yet.</summary>
    public static PictureBook ClosedBook(this Stage stage, Hue hue, InteractionManager input)
    {
        stage.OwnSubjects();
        var book = stage.Book((StoryBook)stage.Scene.Lesson, hue);
        (book.Cover.Name, book.Cover.Tag, book.Cover.Require<Collider>().Enabled) = (
            CoverController.Cover,
            FocusTags.GameOptionsOS,
            false
        );
        book.Cover.Add(input);
        return book;
    }

    /// <summary>
    /// Waits for the tap on the cover, reads the whole story, and then turns back to each question's page.
    /// </summary>
    public static void ReadsOnceOpened(this Stage stage, CoverController game, PictureBook book)
    {
        var pages = ((StoryBook)stage.Scene.Lesson).Pages;
        var (waiting, story) = (stage.Script.Section("the closed book"), stage.Script.Pinned("story", game.StoryTime));
        stage.Intro.After.Signal(game.IntroBookChallenge).GoTo(waiting);
        waiting.Speech.Say(BookStaging.OpenIt).Wait(ReminderInterval).GoTo(waiting);
        stage.Key.Intro.Add(new Turn(Move.Tap(book.Cover)) { When = () => book.Cover.Require<Collider>().Enabled });

        story.Before.Signal(game.SetVariablesBeforeAnswerCheck);
        foreach (var (index, page) in pages.Index())
            story.Speech.TurnsTo(book, index + 1).Say(page.Words);
        story.After.Say(BookStaging.Questions);
        story.End = game.StopBookWiggle;

        stage.OpensAtQuestions(book);
        stage.PointOutOptions(game.WiggleOption);
    }
}
