/*
 * Stages the challenge as timeline sections and hands their start times to the controller, which
 * jumps between them. Build makes the books, cards, clips and shared sections first, since the
 * controller's data is read from them, and then ties section ends and signals back to controller
 * methods. Entries gives a book one or two sections per entry, while ReadBoth lays out the intro,
 * where each story waits for a tap. The list of reading sections fills up while the controller is
 * being created, so the loop over it has to come later.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.TwoBooks;

namespace Tembra.Games.Challenge.Game624;

/// <summary>
/// In the playroom, the child hears two stories, and tells in which of them a thing happens, looking it up if need be.
/// </summary>
public sealed class Game624Scene() : ChallengeScene(624, Setting.Playroom, new TwoStories(level: 3))
{
    private const double TurnTime = 0.4;
    private const float CardSize = 2.4f;

    /// <summary>In the end, what was asked about hangs over whose story it is in.</summary>
    private const float AnswerStep = 1.75f;

    private static readonly Vector2 BookPlace = new(4.65f, -1.25f);

    public override Sprite Icon => Pictures.Books;

    protected override Line Story =>
        new("I have a red book and a purple book.", "Tengo un libro rojo y un libro morado.");

    private IReadOnlyList<StoryBook> Books => ((TwoStories)Lesson).Books;

    protected override Round Adapted(Round round, int challenge) => WhichStory.Ask(challenge);

    protected override void Build(Stage stage)
    {
        var stand = Stand(stage);
        var subjects = stage.Subjects(
            new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 2.1f), new Vector2(4, 3)) }
        );
        // One set of cards serves all the rounds: each begins hidden with the first answer's
        // picture, and DealsOnto puts the picture of the dealt answer on it.
        SceneObject[] cards =
        [
            .. Layout
                .Row(-2.75f, width: 8.7f)
                .Places(WhichStory.Answers.Length, 0)
                .Select(at => stage.Prop(WhichStory.Answers[0].Picture, at, CardSize).Unseen().Hidden().AsOption()),
        ];
        stage.HowToPlay = Patter.TapIt + stage.Rounds[0].Lesson.Hint;
        stage.DealsOnto(cards, answer => answer.Picture.Fitted(CardSize, CardSize), _ => WhichStory.Answers);

        var (prompts, corrections) = (
            stage.Each(round => stage.Clip(round.Lesson.Question)),
            stage.Each(round => stage.Clip(round.Lesson.Reminder))
        );
        var (choices, tap) = (stage.Clip(WhichStory.Choices), stage.Clip(Patter.TapIt));
        var (putAway, idle) = (stage.Script.Section("put the book away"), stage.Script.Section("book at rest"));
        // These are made empty here because the controller needs their start times; ReadBoth fills
        // them in at the end.
        Section[] repeats = [.. Books.Select(_ => stage.Script.Section("open the book, please"))];
        List<Section> reading = [];
        var game = stage.Controller(
            new Game_624_ChallangeController
            {
                RedBook = stand.Small[0],
                BlueBook = stand.Small[1],
                ClosedBook = stand.Closed,
                LeftPage = stand.LeftPage,
                RightPage = stand.RightPage,
                redBooksData = Entries(book: 0),
                blueBooksData = Entries(book: 1),
                choicesClip = choices,
                tapPrompt = tap,
                opportunityPrompt = prompts,
                incorrectAudioClips = corrections,
                introRedRepeatTime = repeats[0].Start,
                introBlueRepeatTime = repeats[1].Start,
                game_624_KeyboardAccessibility = new(),
                putBookAway = PutBookAway,
            }
        );
        stage.Rig.Root.Add(new BookVoice());
        stage.Keyboard = game.game_624_KeyboardAccessibility;
        stage.Rules.isPromptAfterWrongAnswer = true;
        stage.Effects.shouldOptionsFadeInOnStart = false;
        foreach (var section in reading)
        {
            // A page turn and a reading aloud both finish by letting inactivity run again and
            // pausing for input, so the timeline does not run on from a turned page into its
            // words.
            section.After.Signal(game.SetInactivityTrueAfterBookPrompt);
            section.End = game.WaitForInputOnBook;
        }
        putAway.Speech.Signal(PutBookAway).Wait(TurnTime);
        (putAway.End, idle.End) = (game.AfterFadeJumpToCorrectAnswer, game.WaitForInput);
        // A wrong answer without a chosen book sends the timeline to this fixed time, so the
        // script needs a place there.
        stage.Script.Pinned("no book chosen", Game_624_ChallangeController.HoldingTime);
        foreach (var round in stage.Rounds)
        {
            round
                .Question.Before.Signal(
                    round.Number == 1 ? game.FadeInAllOptions : game.ShowSpritesWithDelay,
                    "show the answers"
                )
                .Wait(0.1);
            if (round.Number > 1)
                round.Question.Before.Say(WhichStory.LookItUp);
            foreach (var (card, offer) in cards.Zip(WhichStory.Offers))
                round.Question.Speech.Play(card, Motions.Pulse).Say(offer);
            // The narrator speaks the corrections from incorrectAudioClips, so lines left here
            // would be a second correction.
            round.Options.Where(option => !option.IsRight).ToList().ForEach(option => option.Feedback.Speech.Clear());
        }
        stage.Ending.Before.Signal(game.FadeAllObjects).Fade(stage.Play, 0);
        // The second round's turns start by choosing the purple book at entry 0, opening it to
        // entry 1 and tapping the text of that entry, Texts[0].
        stage
            .Rounds[1]
            .Turns.InsertRange(
                0,
                ((SceneObject[])[stand.Small[1], stand.Closed, stand.Texts[0]]).Select(part => new Turn(Move.Tap(part)))
            );
        stage.Reunites(stand.Small.Select(book => book.Picture().Sprite!), level: -3.2f, step: 2.6f, size: 2.4f);
        stage.Exhibits(stage.Each(round => Holders.Frame.With(round.Lesson.Shown[0])), new Vector2(0, 3), AnswerStep);
        stage.Exhibits(stage.Each(round => round.Right.Choice.Picture), new Vector2(0, 1.35f), AnswerStep);
        ReadBoth(stage, stand, game, repeats);

        void PutBookAway()
        {
            // Runs from the timeline after a correct answer, and straight from the controller when
            // a challenge is lost with a book out. It also brings back the subject that turning to
            // an entry has hidden.
            Fx.Poof.PlayAt(stand.Closed.Position, 2);
            stand.Closed.Active = stand.Open.Active = false;
            ShowSubject(true);
        }

        void ShowSubject(bool isShown) => subjects[stage.Game.ChallengeId - 1][0].Owner.Active = isShown;

        // There are two more entries than pages: a book of three pages gets 0 for the cover, 1 to
        // 3 for the pages and 4 for the book closed again.
        BooksData[] Entries(int book) =>
            [.. Enumerable.Range(0, Books[book].Pages.Count + 2).Select(entry => Entry(book, entry))];

        BooksData Entry(int book, int entry)
        {
            // Page indexes lag one behind entries, so entry 0 asks for -1 and the last entry for
            // one past the end; both give null rather than throw.
            var (turning, page) = (Reading(), Books[book].Pages.ElementAtOrDefault(entry - 1));
            LeafTo(turning.Speech.Signal(() => ShowSubject(false), "make room for the book"), stand, book, entry)
                .Wait(TurnTime);
            // With a page, the words get a section of their own, which plays when the text is
            // tapped. Without one, the turning section doubles as the words and says an empty
            // line.
            var words = page is null ? turning : Reading();
            words.Speech.Say(page?.Words ?? Line.Empty);
            return new(
                turning.Start,
                turning.Start,
                putAway.Start,
                words.Start,
                idle.Start,
                stand.Texts.ElementAtOrDefault(entry - 1)
            );
        }

        Section Reading()
        {
            // The sections listed here get the ending that frees the book for taps, so a new one
            // for a book entry should be made through this method.
            reading.Add(stage.Script.Section("reading"));
            return reading[^1];
        }
    }

    /// <summary>Shows a book at an entry: closed before its first page and after its last, and else open.</summary>
    private static Steps LeafTo(Steps steps, BookStand stand, int book, int entry) =>
        steps
            .Sound(Sounds.PageTurn)
            .Signal(
                () =>
                {
                    stand.Dress(book, entry);
                    // With three texts, entries 1 to 3 show the open book, and 0 and 4 the closed
                    // one.
                    stand.Open.Active = entry > 0 && entry <= stand.Texts.Length;
                    stand.Closed.Active = !stand.Open.Active;
                    foreach (var (index, text) in stand.Texts.Index())
                        text.Active = index + 1 == entry;
                },
                $"turn to entry {entry}"
            );

    private BookStand Stand(Stage stage)
    {
        var stand = new BookStand(stage, Books, BookPlace, size: 1.7f, book => book.Pages[1].Told!.Picture);
        foreach (var book in stand.Small.Append(stand.Closed))
            book.Add(new Game_624_Red_PurpleBookInteraction());
        stand.LeftPage.Add(new Game_624_LeftRightPageInteraction());
        stand.RightPage.Add(new Game_624_LeftRightPageInteraction());
        foreach (var text in stand.Texts)
            text.Add(new Game_624_PageTextInteraction());
        return stand;
    }

    /// <summary>The intro: each book is read aloud once the child has opened it.</summary>
    private void ReadBoth(Stage stage, BookStand stand, Game_624_ChallangeController game, Section[] repeats)
    {
        var section = stage.Intro;
        // These large pictures show the books during the invitation, while the small ones keep
        // their places but stay transparent until Take reveals them.
        var both = new SceneObject("Both books", stage.Play);
        foreach (var (book, small) in stand.Small.Index())
        {
            stage.Standing(small.Picture().Sprite!, new Vector2(2.6f * (book - 0.5f), -3.2f), size: 2.4f, both);
            small.Picture().Alpha = 0;
        }
        section.Speech.Say(Story + Lesson.Invitation);
        section.After.Hide(both);
        foreach (var (book, repeat) in repeats.Index())
        {
            LeafTo(section.After.Signal(() => Take(book), "take the book"), stand, book, entry: 0)
                .Say(BookStaging.OpenIt);
            // The chain goes from the intro to the first story and from there to the second. A
            // repeat leads into the same story as the section it repeats, so the child gets there
            // either way.
            var story = section.RunsOnInto = repeat.RunsOnInto = stage.Script.Section("story");
            section.End = repeat.End = game.WaitforIntroBookInteraction;

            // A book that is opened while the invitation is being repeated is not waited for again.
            repeat.Speech.Say(BookStaging.OpenIt).GoTo(story, when: () => !game.IntroBookInteractionBool);
            foreach (var (index, page) in Books[book].Pages.Index())
                LeafTo(story.Speech, stand, book, index + 1).Say(page.Words);
            stage.Key.Intro.Add(new Turn(Move.Tap(stand.Closed)) { When = () => game.IntroBookInteractionBool });
            section = story;
        }
        // After the loop, section is the last story, whose end finishes the intro instead of
        // waiting for a book. A null matches no index, so both small books show again.
        section.After.Hide(stand.Open).Signal(() => Take(null), "put the books back");
        section.End = game.IntroFinished;

        // The book that is being read is not in its place.
        void Take(int? taken)
        {
            foreach (var (book, small) in stand.Small.Index())
                small.Picture().Alpha = book == taken ? 0 : 1;
        }
    }
}
