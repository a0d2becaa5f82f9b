using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Sets.LetterBooks;

/// <summary>The five rounds of a game with a letter book: four that are tapped, and one that is put in order.</summary>
public sealed class BookRounds
{
    public const int PairChallenge = 2;
    public const int SlotChallenge = 5;
    public const int Slots = 4;

    /// <summary>The scale at which the controllers show an option.</summary>
    public const float Shown = 1.5f;

    private const int BookChallenge = 4;

    /// <summary>The page that it asks for.</summary>
    private const int PageToFind = 4;

    private const float TableTop = -2.2f;
    private const float CardSize = 1.4f;
    private const float LetterSize = 1.25f;

    /// <summary>So small that not even its corners show behind a block.</summary>
    private const float BoxSize = 1.35f;

    /// <summary>Where the book stands until the letters are put in order.</summary>
    public static readonly Vector2 Shelf = new(0, 1.45f);

    /// <summary>Where it stands from then on.</summary>
    public static readonly Vector2 SideShelf = new(-6.4f, 1.2f);

    /// <summary>Where the green button is, for the book and for the row.</summary>
    public static readonly Vector2 Button = new(6.6f, 0.6f);

    /// <summary>By place in the row, the slot in which that letter belongs.</summary>
    private static readonly int[] Shuffle = [2, 0, 3, 1];

    private readonly Stage stage;

    public BookRounds(Stage stage, Func<InteractionManager> tapped, Func<InteractionManager> dragged)
    {
        this.stage = stage;
        stage.OwnSubjects();
        stage.Effects.shouldWrongAnswerFade = stage.Effects.isMouseOverEffect = false;
        stage.HowToPlay = Line.Empty;
        stage
            .Rounds[0]
            .Question.Before.Say(
                Patter.TapIt
                    + new Line("You can tap the book to look inside.", "Puedes tocar el libro para mirarlo por dentro.")
            );
        Table = stage.Prop(stage.Furniture.Table(820, 130).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8);
        stage.Shelf(300, Shelf, Table, order: -9);
        SlotScenery = new SceneObject("Slots", stage.Play).Hidden();
        Boxes =
        [
            .. Layout
                .Row(2, width: 7.8f)
                .Places(Slots, 0)
                .Select(at => stage.DropZone(at, size: BoxSize, parent: SlotScenery).Unseen()),
        ];
        stage.Board(660, 184, new Vector2(0, 2), parent: SlotScenery, order: -9);
        stage.Shelf(210, SideShelf, SlotScenery, order: -9);
        var bench = stage.Prop(
            stage.Furniture.Table(820, 130).WithPivot(0.5f, 0.93f),
            new Vector2(0, TableTop - 0.3f),
            parent: SlotScenery,
            order: -8
        );
        Last.Solved.Before.Fade(bench, 0);
        CheckButton = BookButton.Make(stage, Button, SlotScenery);
        CheckButton.Require<Collider>().Enabled = false;
        BookButton.Picture(CheckButton, isPressed: false).Unseen();
        foreach (var round in stage.Rounds.SkipLast(1))
            OfferCards(round, tapped);
        OfferLetters(dragged);

        // A letter in the wrong slot can be moved again before it is handed in, at no cost.
        stage.Key.ScoreWithMistakes = 100 / SlotChallenge;
    }

    public SceneObject Table { get; }
    public SceneObject SlotScenery { get; }
    public SceneObject[] Boxes { get; }
    public SceneObject CheckButton { get; }

    /// <summary>The marks of the two answers of the pair, each its option's second sibling.</summary>
    public List<SceneObject> Stars { get; } = [];

    public StagedRound Last => stage.Rounds[^1];

    /// <summary>By slot, the index of the option that belongs there.</summary>
    public static int[] Solution => [.. Enumerable.Range(0, Slots).Select(slot => Array.IndexOf(Shuffle, slot))];

    /// <summary>
    /// Turns the lesson's rounds into a pair to find, a question on the book, and its letters to order.
    /// </summary>
    public static Round Adapt(Round round, int challenge, char first, Thing[] things)
    {
        var look = new Line("The book can help you.", "El libro te puede ayudar.");
        var (letter, thing) = (Letter((char)(first + PageToFind - 1)), things[PageToFind - 1]);
        var letters = string.Join(", ", Enumerable.Range(first, Slots).Select(code => Letter((char)code)));
        var which = Says(
            $"Which picture is on the page with the letter {letter}?",
            $"¿Qué dibujo está en la página de la letra {letter}?"
        );
        return challenge switch
        {
            PairChallenge => round with
            {
                Question = new("Find the two numbers.", "Busca los dos números."),
                Explanation = new("Those are both numbers.", "Los dos son números."),
                Right = [Choices.Numeral(4), Choices.Numeral(7)],
                Wrong = [Choices.Letter(first), Choices.Letter((char)(first + 4))],
            },
            BookChallenge => round with
            {
                Question = new Line("Open the book.", "Abre el libro.") + which,
                Clues = [which + look],
                Hint = look,
                Reminder = look,
                Explanation = Reading((char)(first + PageToFind - 1), thing),
                Right = [Choices.Spoken(thing)],
                Wrong = [Choices.Spoken(things[0]), Choices.Spoken(things[4])],
            },
            SlotChallenge => round with
            {
                Question = new(
                    "Put the letters in order, just like in the book.",
                    "Pon las letras en orden, como en el libro."
                ),
                Hint = look,
                Reminder = look,
                Explanation = new($"{letters}.", $"{letters}."),
                Right = [.. Enumerable.Range(first, Slots).Select(code => Choices.Letter((char)code))],
                Wrong = [],
            },
            _ => round,
        };
    }

    /// <summary>Whether an open page is the one that a challenge asks for. Most ask for none.</summary>
    public static bool IsFound(int challenge, int page) => challenge != BookChallenge || page == PageToFind;

    public static Line Reading(char letter, Thing thing) =>
        Says($"{Letter(letter)} is for {thing.English}.", $"{Letter(letter)} de {thing.Spanish}.");

    /// <summary>The frame in which a round offered its right answers.</summary>
    public static IEnumerable<Hue> HuesFound(StagedRound round) =>
        round.Options.Index().Where(option => option.Item.IsRight).Select(option => HueAt(round, option.Index));

    /// <summary>A card that is about to grow keeps its foot on the table.</summary>
    public static void Raise(SceneObject card, float growth) =>
        card.Position += Vector2.UnitY * growth * card.Picture().LocalBounds.Size.Y / 2;

    /// <summary>Before the question on the book is answered, the book is fetched, opened, heard and put back.</summary>
    public static void LooksItUp(Stage stage, LetterBook book, Func<bool> takesTap)
    {
        stage.Rounds[SlotChallenge - 1].Prepare(book.MakeRoom);
        var search = stage.Rounds[BookChallenge - 1];
        search.PromptsInstead(search.Lesson.Clues[0], when: () => IsFound(BookChallenge, book.LastPage));
        search.Turns.InsertRange(
            0,
            ((SceneObject[])[book.Cover, book.Cover, book.RightPage, book.TextArea, book.GreenButton.Owner]).Select(
                part => new Turn(Move.Tap(part))
                {
                    When = () => takesTap() && stage.Game is IGameCourse { AwaitsAnswer: true },
                }
            )
        );

        // In any round, a child who has fetched the book goes on by putting it back.
        var button = book.GreenButton.Owner;
        foreach (var round in stage.Rounds)
            round.Turns.Add(new Turn(Move.Tap(button)) { When = () => takesTap() && CanUse(stage, button) });
    }

    public Game_622_Keyboard_Accessibility Keyboard(LetterBook book)
    {
        var keyboard = new Game_622_Keyboard_Accessibility
        {
            book = book,
            ContainerManger = new(Array.ConvertAll(Boxes, ContainerScript.In<Game_622_Latest_ContainerScript>)),
        };
        stage.Keyboard = keyboard;
        return keyboard;
    }

    /// <summary>The turns that fill the slots and hand them in.</summary>
    public void PlaysSlots(bool recordsDrops)
    {
        foreach (var (slot, option) in Solution.Index())
        {
            var letter = Last.Options[option].Object;
            Last.Turns.Add(
                new Turn(Move.Drag(letter, Boxes[slot]), slot == 0 ? Move.Drag(letter, Boxes[1]) : null)
                {
                    WrongIsRecorded = recordsDrops,
                }
            );
        }
        Last.Turns.Add(new Turn(Move.Tap(CheckButton)) { When = () => CanUse(CheckButton) });
    }

    private static Hue HueAt(StagedRound round, int place) => Hue.At(round.Number + place);

    private bool CanUse(SceneObject thing) => CanUse(stage, thing);

    private static bool CanUse(Stage stage, SceneObject thing) =>
        stage.Game is IGameCourse { AwaitsAnswer: true } && thing.Require<Collider>().Enabled;

    /// <summary>The two right answers of the pair lie at either end.</summary>
    private void OfferCards(StagedRound round, Func<InteractionManager> input)
    {
        var (lesson, isPair) = (round.Lesson, round.Number == PairChallenge);
        List<Choice> choices = isPair ? [lesson.Right[0], .. lesson.Wrong, lesson.Right[1]] : round.Mixed(3);
        var size = isPair ? CardSize : 1.15f * CardSize;
        var places = Layout.Row(TableTop + Shown * size / 2 - 0.05f, width: 9.8f).Places(choices.Count, 0);
        foreach (var (place, choice) in choices.Index())
        {
            var holder = new SceneObject("Card", round.Group) { Position = places[place] };
            var card = stage
                .Prop(Cards.Picture(choice.Picture, HueAt(round, place)), holder.Position, size, holder)
                .Unseen()
                .AsOption(input());
            if (round.Offer(card, choice, lesson.Right.Contains(choice)).IsRight && isPair)
                Stars.Add(
                    stage
                        .Prop(
                            Controls.GoldStar,
                            holder.Position + new Vector2(0.85f, 1.05f),
                            size: 1.1f,
                            holder,
                            order: 20
                        )
                        .Hidden()
                );
        }
        var wrong = round.Options.First(option => !option.IsRight).Object;
        foreach (var right in round.Options.Where(option => option.IsRight))
            round.Turns.Add(new Turn(Move.Tap(right.Object), Move.Tap(wrong)) { When = () => CanUse(right.Object) });
    }

    private void OfferLetters(Func<InteractionManager> input)
    {
        foreach (var (slot, box) in Shuffle.Zip(Boxes))
        {
            var choice = Last.Lesson.Right[slot];
            var holder = new SceneObject("Letter", Last.Group)
            {
                Position = new(box.Position.X, TableTop - 0.35f + Shown * LetterSize / 2),
            };
            var letter = stage
                .Prop(Holders.Block(Hue.At(slot)).With(choice.Picture), holder.Position, LetterSize, holder)
                .Unseen();
            letter.Scale = new(Shown);
            Last.OfferDragged(letter, choice, input()).Record.targetObjData =
            [
                .. Boxes.Select(
                    (target, index) => new TargetObjData { targetObject = target, isCorrectTarget = index == slot }
                ),
            ];
        }
    }
}
