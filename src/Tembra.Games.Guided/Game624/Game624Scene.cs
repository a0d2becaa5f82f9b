/*
 * Builds a game about two stories: both are read aloud in the intro, and from the second round on
 * the child can open either book to look for the answer. Book mode is a set of extra script
 * sections, one for each state of a book, one for each page's text and one shared by wrong
 * answers. The controller receives their start times and jumps between them, while taps on the
 * books reach it through the interaction managers. The sections are therefore written before the
 * controller is made, and their endings, which call the controller, are set afterwards.
 */
using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.TwoBooks;
using static Tembra.Games.Guided.Game624.GP_Game_624_BookInteractionManager;

namespace Tembra.Games.Guided.Game624;

using Game = Override_GP_Game_624_ChallengeController;

/// <summary>
/// In the playroom, two stories are read, and the child may leaf through either book to find an answer.
/// </summary>
public sealed class Game624Scene() : GuidedScene(624, Setting.Playroom, new TwoStories(level: 2))
{
    /// <summary>A section of book mode lasts this long around the line that the controller speaks.</summary>
    private const double HoldTime = 0.4;

    private static readonly int[] Books = [0, 1];

    private static readonly Line LookItUp = new(
        "You can tap a book to look for the answer.",
        "Puedes tocar un libro para buscar la respuesta."
    );

    protected override Line Story =>
        new("I have a red book and a purple book.", "Tengo un libro rojo y un libro morado.");

    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        var books = ((TwoStories)Lesson).Books;
        var stand = new BookStand(
            stage,
            books,
            foot: new(4.55f, 0),
            size: 1.65f,
            book => book.Pages[0].Picture.Portrait
        );
        // The tap handlers look the controller up in the world when they are first used, so they
        // can be attached before it exists.
        AnswerTaps(stand);
        var subjects = stage.Subjects(
            new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 2.1f), new Vector2(3.5f)) }
        );
        var frames = new Frames(
            stage,
            FrameShapes.Card,
            new()
            {
                Size = new(2.7f),
                Layout = Layout.Ground(-3.7f, width: 9.2f),
                RightAt = Frames.HintAt(0),
            }
        );
        // A single section serves wrong answers on any page of either book. It has no words of its
        // own, since the controller speaks the clip over it.
        var wrong = stage.Script.Section("wrong, in a book");
        // The first round has no book mode, so the clip arrays start with the second round: index
        // 0 belongs to challenge 2.
        var later = stage.Rounds.Skip(1).Select(round => round.Lesson).ToArray();
        AudioClip[] Clips(Func<Round, Line> line) => [.. later.Select(round => stage.Clip(line(round)))];
        var keyboard = new Override_GP_Game_624_KeyboardAccessibilityManagerGenericScript();
        stage.Keyboard = keyboard;

        // Must exist before the arrays below are filled, because each call of Showing or Reading
        // adds a section to it.
        List<Section> reading = [];
        // Start times by book and then by state: 0 is the closed book, and 1 to Pages are its open
        // pages.
        var shows = Books
            .Select(book => Enumerable.Range(0, Game.Pages + 1).Select(page => Showing(book, page)).ToArray())
            .ToArray();
        // With three pages this gives the starts of states 0, 1, 2 and then 2, 3, 0: what comes
        // before each page, followed by what comes after it. Going on from the last page closes
        // the book.
        double[] Turns(int book) => [.. shows[book][..Game.Pages], .. shows[book][2..], shows[book][0]];
        // The order within these arrays matters. The book times hold both closed books and then
        // both first pages, red before purple. The text times run through all the red pages before
        // the purple ones, so with three pages each the fourth entry is the first purple page. The
        // wrong-answer times repeat one start for every state of both books.
        var game = stage.Controller(
            new Game
            {
                greenFrame = frames.Green,
                frameSprites = stage.Each(_ => frames.In(Hue.Blue)),
                redBookSmall = stand.Small[0],
                purpleBookSmall = stand.Small[1],
                closedBookRef = stand.Closed,
                leftRightPagesPRef = stand.Open,
                textGameobjects = stand.Texts,
                subjects = stage.Each(round => subjects[round.Index][0].Owner),
                bookInTime = [shows[0][0], shows[1][0], shows[0][1], shows[1][1]],
                redBookPagesTime = Turns(0),
                purpleBookPagesTime = Turns(1),
                textPlayTime =
                [
                    .. books.SelectMany(book => book.Pages).Select(page => Reading(steps => steps.Say(page.Words))),
                ],
                incorrectTime = [.. shows.SelectMany(pages => pages).Select(_ => wrong.Start)],
                opportunityAudioClips = Clips(round => round.Question),
                incorrectAudioClips = Clips(round => Patter.TryAgain + round.Question),
            }
        );
        stage.Rig.Root.Add(new BookVoice());
        // Covers the page sections and the text sections alike. Each one ends by waiting for the
        // child, so that the timeline does not run on into the next section.
        reading.ForEach(section => section.End = game.WaitForInputAfterText);
        wrong.Speech.Wait(HoldTime);
        wrong.End = game.IncorrectAnswerFinished;
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);
        stage.Rounds[0].Question.Before.Say(stage.Rounds[0].Lesson.Passage!);
        // Written before the loop below, so in the second round the advice comes first, then the
        // books are enabled, and then the passage is read. The third round has no advice.
        stage.Rounds[1].Question.Before.Say(LookItUp);
        foreach (var round in stage.Rounds.Skip(1))
            round.Question.Before.Signal(game.EnableBothBooks).Say(round.Lesson.Passage!);
        // The small books leave the stage here, and their pictures return in the closing row.
        Array.ForEach(stand.Small, book => stage.Ending.Before.Hide(book));
        // What each book told of hangs above it.
        stage.Exhibits(
            stage.Rounds.OrderBy(round => round.Index % Books.Length).Select(round => round.Answer),
            new Vector2(0, 2.1f),
            step: 2
        );
        stage.Reunites(
            stand.Small.Select(book => book.Picture().Sprite!),
            level: -3.2f,
            step: 3,
            size: 2.4f,
            middle: 0.5f
        );
        ReadBoth(stage, stand, books);

        // Writes the section for one state of a book and returns its start. The book must be
        // dressed before the borders are updated, because the focus frames are fitted to the page
        // that lies open. Page 0 invites the child to open the book, and page 1 reads Pages[0].
        double Showing(int book, int page) =>
            Reading(steps =>
                steps
                    .Signal(() => stand.Dress(book, page), "dress the book")
                    .Signal(keyboard.UpdateBorderMethod)
                    .Sound(Sounds.PageTurn)
                    .Wait(HoldTime)
                    // Meanwhile the child may turn on or answer.
                    .Signal(() => stage.Game.AcceptOptionInput(), "let the child go on")
                    .Say(page == 0 ? BookStaging.OpenIt : books[book].Pages[page - 1].Words)
            );

        // Every call makes a new section, so the same words in two places still have two separate
        // start times.
        double Reading(Action<Steps> write)
        {
            reading.Add(stage.Script.Section("reading"));
            write(reading[^1].Speech);
            return reading[^1].Start;
        }
    }

    private static void AnswerTaps(BookStand stand)
    {
        // The order must match OptionType, because Zip pairs by position: the small books become
        // RedBook and PurpleBook, followed by ClosedBook, LeftPage and RightPage. Zip stops after
        // these five, which leaves Text for the text areas added below.
        SceneObject[] parts = [.. stand.Small, stand.Closed, stand.LeftPage, stand.RightPage];
        foreach (
            var (part, type) in parts
                .Zip(Enum.GetValues<OptionType>())
                .Concat(stand.Texts.Select(text => (text, OptionType.Text)))
        )
            part.Add(new GP_Game_624_BookInteractionManager { optionType = type });
    }

    /// <summary>
    /// Writes the whole intro, one book after the other, as steps that run later. The friend
    /// invites the child and reads every page.
    /// </summary>
    private void ReadBoth(Stage stage, BookStand stand, IReadOnlyList<StoryBook> books)
    {
        var intro = stage.Intro.Speech.Say(Story + Lesson.Invitation, Speaker.Friend);
        foreach (var book in Books)
        {
            // The small book hops and then makes way for the open one. The two change places again
            // after the last page.
            intro.Play(stand.Small[book], Motions.Hop).Wait(0.7).Hide(stand.Small[book]);
            foreach (var (index, page) in books[book].Pages.Index())
            {
                // All the pages share one set of text areas, so each turn switches on the area
                // with the page's index and switches off the others.
                foreach (var (other, text) in stand.Texts.Index())
                    intro.Signal(() => text.Active = other == index, "show the page's text");
                // Dress counts the closed book as 0, so the page at index 0 is state 1. The open
                // book is shown after it has been dressed, so that the previous book's page does
                // not flash up.
                intro
                    .Signal(() => stand.Dress(book, index + 1), "turn the page")
                    .Show(stand.Open)
                    .Sound(Sounds.PageTurn)
                    .Say(page.Words, Speaker.Friend);
            }
            intro.Hide(stand.Open).Show(stand.Small[book]);
        }
    }
}
