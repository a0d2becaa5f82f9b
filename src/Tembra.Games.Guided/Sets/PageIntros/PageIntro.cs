/*
 * Builds the book, its table and the arrow, and writes the timeline sections that
 * PageIntroController jumps between. After the opening a reminder asks for a turn, and each
 * accepted tap on the arrow plays the next page. Read stores the sections' start times in the
 * first two challenges' data, where the controller picks them by its count of turned pages.
 */
namespace Tembra.Games.Guided.Sets.PageIntros;

/// <summary>The book with three pages that is read before the first question, and its arrow.</summary>
public sealed class PageIntro
{
    /// <summary>The height of the table that the book stands on.</summary>
    public const float TableTop = -2.7f;

    private readonly Stage stage;
    private readonly PictureBook book;
    private readonly SceneObject table;
    private readonly SceneObject arrow;

    public PageIntro(Stage stage, Sprite cover, Hue hue, InteractionManager arrowScript)
    {
        this.stage = stage;
        book = new PictureBook(stage, new Vector2(0, TableTop + 1.94f), cover, hue);
        table = stage.Prop(Layout.Table().Furniture!(stage.Scene.Setting), new Vector2(0, TableTop), order: -7);
        arrow = stage.Prop(Controls.Next, new Vector2(5.3f, 0.8f), size: 1.6f).Touchable().Animated(Motions.Breathe);
        arrow.Add(arrowScript);
    }

    public Collider Arrow => arrow.Require<Collider>();

    /// <summary>Writes the intro. What the questions need is hidden until the book has been read.</summary>
    public void Read(PageIntroController game, SceneObject props, params (Sprite Picture, Line Words)[] pages)
    {
        stage.Rules.guidedPracticeHasCompulsoryInactivity = true;
        var prompt = stage.Script.Section("turn the page");
        prompt.Speech.Play(arrow, Motions.Pulse).Say(BookStaging.TurnByArrow);
        (prompt.End, stage.Intro.End) = (game.NextPage, game.PlayIntroPrompt);
        var prompts = stage.Rounds[1].Data.challangeData;
        // PlayIntroPrompt picks one of these by count; all three hold the same start, so one
        // reminder serves before every page.
        prompts.challangeSkiptTime =
            prompts.challangeAutoCompleteTime =
            prompts.challengeSpecialAnimTime =
                prompt.Start;

        Section[] told = [.. pages.Select((page, index) => Tell(game, index + 1, page.Picture, page.Words))];
        // LoadNextPage raises count first, so 1 plays told[0], 2 told[1] and 3 told[2]. Fewer than
        // three pages would throw here, and a fourth would have no start time stored.
        var turns = stage.Rounds[0].Data.challangeData;
        (turns.challangeFailedPromptTime, turns.challangeSkiptTime, turns.challangeAutoCompleteTime) = (
            told[0].Start,
            told[1].Start,
            told[2].Start
        );
        told[^1].Before.Hide(arrow);
        told[^1].After.Wait(0.6).Fade(book.Owner, 0).Fade(table, 0).Wait(0.5).Hide(book.Owner).Show(props.Hidden());
        // Replaces the NextPage that Tell has set, so the last page leads on without waiting for
        // the arrow.
        told[^1].End = game.IntroFinished;
    }

    private Section Tell(PageIntroController game, int number, Sprite picture, Line words)
    {
        book.AddSpread(picture, words);
        // Matches LoadNextPage, which ignores a tap while the arrow is disabled.
        stage.Key.Intro.Add(new Turn(Move.Tap(arrow)) { When = () => Arrow.Enabled });
        var page = stage.Script.Section($"page {number}");
        page.Before.Sound(Sounds.PageTurn).Signal(() => book.TurnTo(number)).Wait(PictureBook.TurnTime);
        page.Speech.Say(words).Signal(game.UpdateInactivityTime);
        page.End = game.NextPage;
        return page;
    }
}
