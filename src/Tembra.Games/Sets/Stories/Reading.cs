namespace Tembra.Games.Sets.Stories;

/// <summary>A book on the stage, with the sections that read it page by page and those that ask for the next tap.</summary>
public sealed class Reading
{
    private static readonly Line TurnIt = new("Tap the book to turn the page.", "Toca el libro para pasar la página.");

    private readonly Stage stage;
    private readonly StoryBook story;
    private readonly Section[] pages;
    private readonly Section[] reminders;

    public Reading(Stage stage, Hue hue)
    {
        (this.stage, story) = (stage, (StoryBook)stage.Scene.Lesson);
        Book = stage.Book(story, hue);
        pages = [.. story.Pages.Select(_ => stage.Script.Section("page"))];
        reminders = [stage.Script.Section("how to open"), stage.Script.Section("how to turn")];
        stage.OwnSubjects();
    }

    public PictureBook Book { get; }

    /// <summary>By waiting point, the section that reads the next page.</summary>
    public double[] PageTimes => [.. pages.Select(page => page.Start)];

    /// <summary>By waiting point, the section that asks for its tap.</summary>
    public double[] ReminderTimes => [.. pages.Select((_, point) => reminders[Math.Min(point, 1)].Start)];

    /// <summary>For a controller that runs the intro itself.</summary>
    public void OpenedBy(StoryTap input)
    {
        var area = stage.TakesTaps(Book, input, pages.Length, () => input.IsOpen);
        area.Enabled = true;
        pages[^1].Before.Signal(() => area.Enabled = false, "the book takes no more taps");
        Write(input.IntroInstance.IntroPauseTimeLine);
    }

    /// <param name="wait">The signal that stands still for a tap.</param>
    public void Write(Action wait)
    {
        stage.Intro.After.Say(BookStaging.OpenIt);
        reminders[0].Speech.Say(BookStaging.OpenIt);
        reminders[1].Speech.Say(TurnIt);
        stage.Intro.End = reminders[0].End = reminders[1].End = wait;
        foreach (var (index, page) in pages.Index())
        {
            var isLast = page == pages[^1];
            page.Before.TurnsTo(Book, index + 1);
            page.Speech.Say(story.Pages[index].Words + (isLast ? BookStaging.Questions : TurnIt));
            page.End = isLast ? stage.Game.IntroFinished : wait;
        }
    }

    /// <summary>Opens the book at the page that each question is about.</summary>
    public void FollowsTheQuestions()
    {
        foreach (var round in stage.Rounds)
        {
            var page = story.Pages.Index().First(entry => entry.Item.Words == round.Lesson.Passage).Index + 1;
            if (round.Lesson.Passage != stage.Rounds.ElementAtOrDefault(round.Index - 1)?.Lesson.Passage)
                round.Question.Before.TurnsTo(Book, page);
        }
    }
}
