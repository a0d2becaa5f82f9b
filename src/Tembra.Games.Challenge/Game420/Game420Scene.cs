/*
 * Stages five rounds about making a book, each with its own layout and way of answering. Adapted
 * sets the questions and answers of four of them; Build then sets out the options through Offer,
 * makes the props, hands them to the controller and adds the steps that play. Much is matched by
 * position: right answers come first and the wrong one last, so an option's index also finds its
 * page, highlight and fact. The three rounds in the middle are answered by tapping as the first
 * is, except that pages and labels want several answers; the last is answered by dragging.
 */
using Game = Tembra.Games.Challenge.Game420.Game_420_ChallengeController;

namespace Tembra.Games.Challenge.Game420;

/// <summary>
/// On the tree house deck, two hosts and the child make a book about ducks: they read, label a drawing, call a
/// scientist and choose pictures.
/// </summary>
public sealed class Game420Scene() : ChallengeScene(420, Setting.TreeHouse.Without("cabin"), new FindingOut(level: 1))
{
    /// <summary>
    /// The number of right answers in the rounds for pages and labels, and of slots in the book.
    /// The pages before the last and the parts in DuckBook have to match it.
    /// </summary>
    private const int Wanted = 3;
    private const float CardSize = 2;
    private const float CardRow = -2.75f;

    /// <summary>For a look at the finished row, before it is bound into a book.</summary>
    private const double LookTime = 0.8;

    private static readonly Vector2 Middle = new(0, 1.7f);

    /// <summary>It stands on the deck.</summary>
    private static readonly Vector2 BookPlace = new(0, 0.4f);

    private static readonly Line FindThree = new("Find three.", "Busca tres.");

    public override Sprite Icon => Pictures.Duck;

    protected override Line Story => new("We are making a book!", "¡Estamos haciendo un libro!");

    /// <summary>Each stage has its right answers first, and one wrong one last.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge switch
        {
            Game.Sources => round with
            {
                Question = new(
                    "Two of these can tell us about ducks. Choose one of them.",
                    "Dos de estas cosas nos pueden enseñar sobre los patos. Busca una de ellas."
                ),
                Right = Choices.Of([Pictures.Books, Pictures.Computer]),
            },
            Game.Pages => round with
            {
                Question = round.Question + FindThree,
                Right = Choices.Of(DuckBook.Pages[..Wanted].Select(page => page.Picture)),
                Wrong = [Choices.Of(DuckBook.Pages[^1].Picture) with { Naming = DuckBook.Pages[^1].Text }],
            },
            Game.Labels => round with
            {
                Question = round.Question + FindThree,
                Right = Choices.Of(DuckBook.Parts.Select(part => part.Part)),
            },
            Game.Pictures => round with
            {
                Question = round.Question + new Line("Drag three into the book.", "Arrastra tres al libro."),
                Right = Choices.Of([Pictures.Duck, Pictures.Nest, Pictures.Pond]),
            },
            _ => round,
        };

    /// <summary>
    /// The order matters: Offer fills each round's options, which the highlights, stars, sections
    /// and drops below then read.
    /// </summary>
    protected override void Build(Stage stage)
    {
        // Taken by position, so the lesson must give at least five rounds in this order.
        var (sources, pages, labels, call, pictures) = (
            stage.Rounds[0],
            stage.Rounds[1],
            stage.Rounds[2],
            stage.Rounds[3],
            stage.Rounds[4]
        );
        stage.HowToPlay = Patter.TapIt;
        stage.JoinedByFriend();

        // Places go by option, with right answers first: the two sources stand at the sides and
        // the wrong one in the middle.
        Offer(
            stage,
            sources,
            [-3.1f, 3.1f, 0],
            -1.9f,
            (choice, hue) => FrameProps.Easel(hue).With(choice.Picture).Fitted(3.6f, 3.6f)
        );
        // The cards are blank, because heading, picture and text are attached to them further
        // down. The page about cars is last in the list and lands at -1.3, between two right ones.
        Offer(
            stage,
            pages,
            [-3.9f, 1.3f, 3.9f, -1.3f],
            -1.4f,
            (_, hue) => Cards.Blank(hue, 190, 290).Sprite.Fitted(3.55f, 3.55f)
        );
        Offer(stage, labels, [3.6f, -3.6f, -1.2f, 1.2f], CardRow, Card);
        Offer(
            stage,
            call,
            [3, -3, 0],
            CardRow,
            (choice, hue) => FrameProps.Porthole(hue).With(choice.Picture).Fitted(2.2f, 2.2f)
        );
        Offer(stage, pictures, [-1.2f, 1.2f, 3.6f, -3.6f], CardRow, Card);

        // They stand on a bench. Behind is a picture of what the book is about.
        stage.Prop(
            stage.Furniture.Table(860, 90).WithPivot(0.5f, 0.93f),
            new Vector2(0, -3.15f),
            parent: pages.Group,
            order: -8
        );
        foreach (var round in (StagedRound[])[sources, pages])
            stage
                .Prop(Cards.Picture(Pictures.Duck, Hue.Yellow), new Vector2(0, 2.1f), 2.4f, round.Group, order: -9)
                .HeldUp(stage);

        // Attaches one picture to each page's card. The index counts options and is used on
        // DuckBook.Pages as well, so both must keep the same order.
        SceneObject[] OnPages(Func<int, Sprite> picture, float y, float width, float height) =>
            [.. pages.Options.Select((page, index) => Attach(stage, page, picture(index).Fitted(width, height), y))];
        stage.Board(720, 340, Middle, parent: labels.Group, order: -12);
        // Shares its middle with the board, the lines and the labels, whose offsets in DuckBook
        // are measured from the middle of the duck.
        stage.Prop(Pictures.Duck, Middle, size: 3.3f, labels.Group, order: -11);
        var tablet = stage.Prop(DuckBook.Tablet, Middle - Vector2.UnitY * 0.8f, parent: call.Group);
        var book = stage.DropZone(BookPlace, DuckBook.Page, size: 7.6f).OnShadow(order: -10).Hidden();
        // The range starts at -1 and counts three, giving places -1, 0 and 1 and so x -1.97, 0.18
        // and 2.33. The shift of 0.18 follows the page's light area, which lies right of centre
        // because of the spine. As children of the book, the slots are hidden along with it.
        SceneObject[] slots =
        [
            .. Enumerable
                .Range(-1, Wanted)
                .Select(place =>
                    stage.Prop(
                        stage.Furniture.Slot(),
                        BookPlace + new Vector2(2.15f * place + 0.18f, 0),
                        CardSize,
                        book,
                        order: -4
                    )
                ),
        ];
        // Its order of 40 puts it in front of the rest of the scene, and its title and thumbnails
        // lie one above it.
        var cover = stage
            .Prop(DuckBook.Cover, Middle - Vector2.UnitY, size: 4.8f, order: 40)
            .OnShadow(order: 39)
            .Hidden();
        stage.Prop(
            Lettering.Of(stage.Language == Language.Spanish ? "Patos" : "Ducks"),
            cover.Position + Vector2.UnitY * 1.3f,
            size: 2.2f,
            cover,
            order: 41
        );
        // One section for each drop, by how many have been placed and not by which picture it was,
        // since the pictures may come in any order. The third is the round's correct section
        // itself.
        Section[] placings = [pictures.Section("first picture"), pictures.Section("second picture"), pictures.Correct];

        var game = stage.Controller(
            new Game
            {
                sparkle = [.. sources.Options.Select(option => Fx.Sparkle.At(option.Object.Position))],
                opp1Highlights = [.. sources.Options.Select(option => Highlight(stage, option))],
                opp2Highlights = [.. pages.Options.Select(option => Highlight(stage, option))],
                opp2Headings = OnPages(
                    page => Lettering.Of(DuckBook.Pages[page].Heading[stage.Language]),
                    1.25f,
                    1.8f,
                    0.7f
                ),
                opp2Images = OnPages(page => DuckBook.Pages[page].Picture, 0.15f, 1.5f, 1.5f),
                opp2Text = OnPages(
                    page => DuckBook.Print(DuckBook.Pages[page].Text[stage.Language]),
                    -1.1f,
                    1.95f,
                    0.8f
                ),
                opp3Labels =
                [
                    .. DuckBook.Parts.Select(part =>
                        stage
                            .Prop(
                                Label(part.Part, stage.Language),
                                Middle + part.Label,
                                size: 2.2f,
                                labels.Group,
                                order: -9
                            )
                            .Unseen()
                    ),
                ],
                stars =
                [
                    .. labels.Options.Select(option =>
                        Attach(stage, option, Marks.Star(new Vector2(CardSize)), 0).Hidden()
                    ),
                ],
                lines = stage.Prop(DuckBook.Lines, Middle, parent: labels.Group, order: -10),
                CallingPanel = tablet
                    .OnTap(() => tablet.Play(Motions.Wobble), () => tablet.Require<Collider>().Enabled)
                    .Owner,
                correctAnsBox = book,
                oppp5Highlights = stage
                    .Prop(Props.Frame(760, 330, Hue.Yellow), BookPlace, parent: book, order: -3)
                    .Hidden(),
                opp5AnswersObject =
                [
                    .. slots.Select(slot => stage.Prop(stage.Furniture.Slot(), slot.Position, CardSize, book).Hidden()),
                ],
                opp5AnswerSprites = [.. pictures.Options.Select(option => option.Object.Picture().Sprite!)],
                opp5CorrectansTime = [.. placings.Select(placing => placing.Start)],
                ThumbnailObj =
                [
                    .. pictures.Lesson.Right.Select(choice =>
                        stage
                            .Prop(choice.Picture, cover.Position - Vector2.UnitY * 0.6f, size: 2.3f, cover, order: 41)
                            .Unseen()
                    ),
                ],
            }
        );

        // Pages and labels are left out, because there each right answer has a fact of its own.
        foreach (var round in (StagedRound[])[sources, call, pictures])
            round.Correct.IsToldByFriend(round.Lesson.Explanation);
        // Offer adds a turn for each of the two right answers, but a single choice solves this
        // round, so the second turn goes.
        sources.Turns.RemoveAt(1);

        // Whichever is chosen, both are spoken of.
        var bothSources = sources.Options.Where(option => option.IsRight).Select(option => option.Object).ToList();
        // The source that wasn't chosen may have been faded, so both are brought to full sight
        // before the explanation.
        sources.Correct.Before.Wait(0.4).Signal(() => game.FadeEach(bothSources, 1, 0.3), "show both sources");
        sources.Correct.After.Signal(game.FadeOutandFadeInOppHighlights);

        // Its star tells that a page belongs in the book.
        var facts = AnswerOneByOne(game, pages, [.. DuckBook.Pages.Select(page => page.Text)]);
        foreach (var (index, fact) in facts.Index())
        {
            var page = pages.Options[index];
            var corners = page.Object.Picture().LocalBounds.Size + new Vector2(0.4f, 0.6f);
            // The star is made now, while the scene is built, and stays hidden until this section
            // shows it together with the highlight.
            fact.Before.Show(game.opp2Highlights[index]).Show(Attach(stage, page, Marks.Star(corners), 0).Hidden());
            fact.Before.Signal(game.FadeOutandFadeInOppHighlights);
        }
        foreach (var use in AnswerOneByOne(game, labels, [.. DuckBook.Parts.Select(part => part.Use)]))
            use.Before.Signal(game.FadeOutandFadeInOppHighlights);
        labels.Question.Before.Signal(game.FadeOutLabels);
        // The lines belong to the labels round, so they are cleared before the next question is
        // asked.
        call.Question.Before.Signal(game.LinesOff);

        tablet.Require<Tappable>().Sound = Sounds.Bell;
        var scientist = stage
            .Prop(Pictures.Scientist, tablet.Position + Vector2.UnitY * 0.1f, size: 2.4f, tablet, order: 1)
            .Hidden();
        var topic = stage.Prop(Pictures.Duck, tablet.Position + new Vector2(-0.5f, 0.2f), size: 2, tablet, order: 1);
        // A child of the duck, so hiding the topic takes the question mark away too.
        stage.Prop(Lettering.Of("?"), tablet.Position + new Vector2(1.1f, 0.2f), size: 1.2f, topic, order: 1);
        // The bell rings and the tablet wobbles for 0.8 seconds before the scientist takes the
        // place of the duck on its screen.
        call.Solved.Before.Sound(Sounds.Bell).Play(tablet, Motions.Wobble).Wait(0.8).Hide(topic).Show(scientist);

        foreach (var option in pictures.Options)
        {
            // A wrong picture is given no target of its own, so dropping it on the book leads to
            // its feedback.
            option.DropsOn([book], option.IsRight ? book : null, placed: null, option.Feedback);
            if (option.IsRight)
                pictures.Turns.Add(
                    new Turn(Move.Drag(option.Object, book), Move.Drag(pictures.Options[^1].Object, book))
                );
        }
        pictures.Prompt.Before.Show(game.oppp5Highlights);
        // The frame around the book would count as something that lies there.
        pictures.StillToDo = _ => Line.Empty;
        // Once a picture has been placed, the reminder speaks of finding more instead of repeating
        // the first prompt.
        pictures.PromptsInstead(Patter.MoreToFind, () => game.correctAnsGivenForCurrentChallenge > 0);
        foreach (var placing in placings)
        {
            placing.Before.Signal(game.FadeOutandFadeInOppHighlights);
            // Set on the correct section too, as it is the last of the placings.
            placing.End = game.PlayEachOptionPrompt;
        }
        // The last placing is skipped, since nothing is left to find after it and the explanation
        // is told there.
        foreach (var placing in placings[..^1])
            placing.Speech.Say(Patter.KeepGoing);
        // Hiding the book takes its slots, pictures and frame with it, and the cover pops in where
        // they were. The thumbnails start unseen, so they are signalled after the cover is shown.
        pictures
            .Solved.Before.Wait(LookTime)
            .Hide(book)
            .Show(cover)
            .Play(cover, Motions.PopIn)
            .Signal(game.SetThumbnailImage)
            .Sound(Sounds.Quack);
    }

    private static Sprite Card(Choice choice, Hue hue) => Cards.Picture(choice.Picture, hue).Fitted(CardSize, CardSize);

    private static Sprite Label(Thing part, Language language) =>
        Cards.Blank(Hue.Red, 220, 90).With(language == Language.Spanish ? part.Spanish.Name : part.English.Name);

    /// <summary>Sets out a stage's right answers and then its wrong ones, at these distances from the middle.</summary>
    private static void Offer(Stage stage, StagedRound round, float[] places, float y, Func<Choice, Hue, Sprite> look)
    {
        var row = new SceneObject("Options", round.Group);
        var isDragged = round.Number == Game.Pictures;
        // Pairing stops at the shorter list, so a choice without a place would be left out without
        // any error. Each round needs as many places as it has choices.
        foreach (var (choice, x) in round.Lesson.Right.Concat(round.Lesson.Wrong).Zip(places))
        {
            // The number of options grows with each one offered, so neighbours in the list get
            // successive hues, and each round starts from another one.
            var prop = stage
                .Prop(look(choice, Hue.At(round.Number + round.Options.Count)), new Vector2(x, y), parent: row)
                .Unseen();
            var input = new Game_420_InteractionManager { opp5optionselection = !isDragged };
            if (isDragged)
                round.OfferDragged(prop, choice, input);
            else
                round.Offer(prop.AsOption(input), choice, round.Lesson.Right.Contains(choice));
        }
        // One turn for each right answer, with a tap on the last option as the wrong move. This
        // relies on a wrong answer being last.
        if (!isDragged)
            round.Turns.AddRange(
                round
                    .Options.Where(option => option.IsRight)
                    .Select(option => new Turn(Move.Tap(option.Object), Move.Tap(round.Options[^1].Object)))
            );
    }

    /// <summary>A picture that goes where an option goes, and fades with it.</summary>
    private static SceneObject Attach(Stage stage, StagedOption option, Sprite picture, float y)
    {
        var prop = stage.Prop(picture, option.Object.Position + Vector2.UnitY * y, parent: option.Object, order: 1);
        // Makes the picture follow the option's own visibility, so what is attached to an unseen
        // option doesn't show before it.
        prop.Add(new FadesWith { Leader = option.Object.Picture() });
        return prop;
    }

    /// <summary>
    /// Measures the option's picture to fit the frame, so the option must already have its final
    /// sprite. It stays hidden until it is shown for an answer.
    /// </summary>
    private static SceneObject Highlight(Stage stage, StagedOption option) =>
        Attach(stage, option, Marks.Chosen(option.Object.Picture().LocalBounds.Size), 0).Hidden();

    /// <summary>
    /// Gives each right answer a section of its own, in which the second host tells of it. The game is to mark it
    /// there.
    /// </summary>
    private static List<Section> AnswerOneByOne(Game game, StagedRound round, Line[] facts)
    {
        var sections = new List<Section>();
        // Takes the first three options, which are right because Offer puts those first; pairing
        // also stops at the shorter list.
        foreach (var (option, fact) in round.Options.Take(Wanted).Zip(facts))
        {
            var section = round.Section($"answer {option.Choice.Value}");
            section.IsToldByFriend(fact);
            (section.End, option.Data.interactionTimeOnTimeline) = (game.PlayEachOptionPrompt, section.Start);
            sections.Add(section);
        }
        return sections;
    }
}
