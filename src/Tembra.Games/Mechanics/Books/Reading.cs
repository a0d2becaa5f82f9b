namespace Tembra.Games.Mechanics;

/// <summary>
/// The lesson's book, with the sections that read it page by page and those that ask for the next tap.
/// </summary>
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

    /// <summary>Lets the whole book be tapped for each page, for a controller that runs the intro itself.</summary>
    /// <param name="wait">The signal that stands still for a tap.</param>
    public void OpenedBy(Tappable input, Action wait)
    {
        var area = stage.TakesTaps(Book, input, pages.Length, () => input.IsOpen);
        area.Enabled = true;
        pages[^1].Before.Signal(() => area.Enabled = false, "the book takes no more taps");
        Write(wait);
    }

    /// <param name="wait">The signal that stands still for a tap.</param>
    /// <param name="turned">The signal that a page has been turned.</param>
    /// <param name="listens">The signal that a tap counts already, while the child is still being asked for it.</param>
    public void Write(Action wait, Action? turned = null, Speaker invites = Speaker.Narrator, Action? listens = null)
    {
        if (listens is not null)
            stage.Intro.After.Signal(listens);
        stage.Intro.After.Say(BookStaging.OpenIt, invites);
        reminders[0].Speech.Say(BookStaging.OpenIt);
        reminders[1].Speech.Say(TurnIt);
        stage.Intro.End = reminders[0].End = reminders[1].End = wait;
        foreach (var (index, page) in pages.Index())
        {
            var isLast = page == pages[^1];
            page.Before.TurnsTo(Book, index + 1);
            if (turned is not null)
                page.Before.Signal(turned);
            if (listens is null || isLast)
                page.Speech.Say(story.Pages[index].Words + (isLast ? BookStaging.Questions : TurnIt));
            else
                page.Speech.Say(story.Pages[index].Words).Signal(listens).Say(TurnIt);
            page.End = isLast ? stage.Game.IntroFinished : wait;
            // It would show the last answer.
            if (isLast)
                page.After.TurnsTo(Book, 0);
        }
    }
}
