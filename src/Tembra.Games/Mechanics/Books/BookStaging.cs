namespace Tembra.Games.Mechanics;

/// <summary>Puts a story book on the stage, and writes the sections that read it.</summary>
public static class BookStaging
{
    public static readonly Line OpenIt = new("Tap the book to open it.", "Toca el libro para abrirlo.");
    public static readonly Line TurnByArrow = new(
        "Tap the arrow to turn the page.",
        "Toca la flecha para pasar la página."
    );
    public static readonly Line Questions = new("What do you remember?", "¿De qué te acuerdas?");

    private static readonly Vector2 Spread = new(8.2f, 3.8f);

    public static PictureBook Book(this Stage stage, StoryBook story, Hue hue)
    {
        var book = new PictureBook(stage, new Vector2(0, 1.95f), story.Pages[0].Picture.Portrait, hue).OnShelf();
        foreach (var page in story.Pages)
            book.AddSpread(page.Picture, page.Words, page.Told?.Picture);
        return book;
    }

    /// <summary>
    /// Lets the whole book be tapped, open or closed, whenever the collider that is returned is enabled.
    /// </summary>
    /// <param name="taps">How many of them the intro takes.</param>
    /// <param name="when">When the book waits for one, where the collider does not tell.</param>
    public static BoxCollider TakesTaps(
        this Stage stage,
        PictureBook book,
        Component input,
        int taps,
        Func<bool>? when = null
    )
    {
        book.Cover.Require<Collider>().Enabled = false;
        var pages = book.Owner;
        var area = pages.Add(new BoxCollider { Size = Spread, Enabled = false });
        pages.Add(input);
        stage.Key.Intro.AddRange(
            Enumerable.Repeat(new Turn(Move.Tap(pages)) { When = () => area.Enabled && when?.Invoke() != false }, taps)
        );
        return area;
    }

    /// <summary>
    /// Opens the book at the page that each question is about, and reads it out. What the page tells is hidden while
    /// the child is asked for it.
    /// </summary>
    /// <param name="isRead">False where the question reads the page itself.</param>
    public static void OpensAtQuestions(this Stage stage, PictureBook book, bool isRead = true)
    {
        var pages = ((StoryBook)stage.Scene.Lesson).Pages.ToList();
        var last = -1;
        foreach (var round in stage.Rounds)
        {
            var page = pages.FindIndex(page => page.Words == round.Lesson.Passage);
            if (page < 0)
                continue;
            var opening = round.Question.Before;
            if (page != last)
                opening.TurnsTo(book, page + 1);
            last = page;
            // After a round that was lost, the page may still hide what is read now.
            opening.Signal(() => book.Tells(page + 1), "show the page");
            if (isRead)
                opening.Say(pages[page].Words);
            (isRead ? opening : round.Prompt.Before).Signal(
                () => book.KeepsSecret(page + 1, round.Lesson.Shown[0]),
                "keep the answer secret"
            );
            round.FillsGap(() => book.Tells(page + 1), at: book.PictureOf(page + 1));
        }
    }

    /// <summary>
    /// Puts the lesson's book on the stage, of which a page is read out before each question about it.
    /// </summary>
    public static void ReadsAlong(this Stage stage, Hue hue)
    {
        stage.OwnSubjects();
        var book = stage.Book((StoryBook)stage.Scene.Lesson, hue);
        book.Cover.Require<Collider>().Enabled = false;
        stage.OpensAtQuestions(book);
    }

    /// <param name="page">From 1.</param>
    public static Steps TurnsTo(this Steps steps, PictureBook book, int page) =>
        steps.Sound(Sounds.PageTurn).Signal(() => book.TurnTo(page), $"turn to page {page}").Wait(PictureBook.TurnTime);

    public static Section Saying(this Stage stage, string name, Line line, Action end)
    {
        var section = stage.Script.Section(name);
        section.Speech.Say(line);
        section.End = end;
        return section;
    }
}
