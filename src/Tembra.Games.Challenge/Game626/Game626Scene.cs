/*
 * Stages a story book with questions, and between them a challenge in which three cards are
 * dragged into numbered slots. Adapted makes room for that challenge by moving the round dealt in
 * its place to the end. Build gives the controller its slots, homes and green button, lays out the
 * tapped answers of the other rounds, and leaves the cards to Order. The controller refers to
 * cards and slots by index, so the order in which they are made here has to agree with
 * correctAnsId and the homes.
 */
namespace Tembra.Games.Challenge.Game626;

using Game = Override_Game_626_ChallengeController;

/// <summary>
/// On the ice, the child opens a book about a snow day, answers its questions and retells it in pictures.
/// </summary>
public sealed class Game626Scene() : ChallengeScene(626, Setting.Ice, new PageByPage(level: 1))
{
    private const float CardSize = 1.65f;
    /// <summary>
    /// By card from left to right, the story event that it shows: the first card shows event 1, the
    /// second event 2, the third event 0.
    /// </summary>
    private static readonly int[] Shuffle = [1, 2, 0];

    /// <summary>
    /// Holds as long as the lesson passed to the base constructor is a StoryBook; any other would
    /// fail at this cast.
    /// </summary>
    private StoryBook Tale => (StoryBook)Lesson;

    protected override Line Story =>
        new("Penguin has brought us her favorite book.", "Pingüina nos trajo su libro favorito.");

    /// <summary>The story's last question comes after it has been put in order.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        // Challenges 1 to 3 stay as dealt. Challenge 4 becomes the ordering, and a later one gets
        // the round that was dealt fourth, so that question is put off and not lost.
        if (challenge < Game.OrderingChallenge)
            return round;
        var last = Dealt[Game.OrderingChallenge - 1];
        var retold = new Line(
            "First the scarf, then the sled, and last the snowman.",
            "Primero la bufanda, luego el trineo y al final el muñeco de nieve."
        );
        // All pages' words in a row, so that hint and reminder can tell the whole story again.
        var story = Tale.Pages.Aggregate(Line.Empty, (told, page) => told + page.Words);
        // The right choices follow the pages, so Right[0] is the first event. Order relies on this
        // when it looks up a card's choice by its number in Shuffle.
        return challenge > Game.OrderingChallenge
            ? last
            : last with
            {
                Question = new(
                    "Put the pictures in order, just like in the story.",
                    "Pon los dibujos en orden, como en el cuento."
                ),
                Hint = story,
                Reminder = new Line("Listen again.", "Escucha otra vez.") + story,
                Explanation = retold,
                Right = Choices.Of(Tale.Pages.Select(page => page.Queries[0].Right)),
                Wrong = [],
            };
    }

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.NeedsOneAnswer();
        var book = stage.Book(Tale, Hue.Blue);
        var penguin = stage.Decoration(Actor.Penguin.Portrait, new Vector2(5.45f, -0.45f), size: 1.8f);
        stage.Ending.Before.Move(penguin, new Vector2(-3.8f, -3.8f), seconds: 0.8);
        var (cover, ordering) = (book.Cover, stage.Rounds[Game.OrderingChallenge - 1]);
        (cover.Name, cover.Require<Collider>().Enabled) = (Override_Game_626_InteractionManager.CoverName, false);
        cover.Add(new Override_Game_626_InteractionManager());
        cover.Add(
            new ObjPulse
            {
                invOmega = 1.2f,
                amplitude = 0.03f,
                shouldPulseOnAwake = false,
            }
        );
        // The inverse of Shuffle gives the card for each slot: event 0 is at place 2 of [1, 2, 0],
        // event 1 at 0 and event 2 at 1, so correctAnsId is [2, 0, 1]. Deriving it keeps the two
        // in step if the shuffle changes.
        var game = stage.Controller(
            new Game
            {
                correctAnsId = [.. Shuffle.Select((_, slot) => Array.IndexOf(Shuffle, slot))],
                Opp4Tracker = [.. Shuffle.Select(_ => new Opp4Tracker())],
                InitialPositionsForopp4 =
                [
                    .. Layout
                        .Row(-3.25f, width: 7.2f)
                        .Places(Shuffle.Length, 0)
                        .Select(at => new SceneObject("Home", ordering.Group) { Position = at }),
                ],
                closedBookCollider = cover.Require<Collider>(),
                bookCover = cover,
                GreenButton = GreenButton(stage, ordering),
            }
        );
        // The ordering round is left out because Order offers its cards and button itself.
        stage.Options(
            new()
            {
                On = Holders.IceBlock,
                Size = new(1.8f),
                Layout = Layout.Row(-2.3f),
                Input = () => new Override_Game_626_InteractionManager(),
                In = round => round != ordering,
            }
        );
        stage.Keyboard = new Override_Game_626_KeyboardAccessibility();
        stage.Effects.shouldOptionsFadeInOnStart = false;
        Order(stage, ordering, game);

        stage.Intro.After.Say(BookStaging.OpenIt).Signal(game.BookIsInteractable);
        // The reminder never counts itself as done, so the intro waits for the child to open the
        // book, and IntroFinished then moves on.
        stage.Intro.End = IntroReminder.On(stage, BookStaging.OpenIt, isDone: () => false).AwaitChild;
        stage.Key.Intro.Add(new Turn(Move.Tap(cover)) { When = () => game.CanInteractWithBook });
        stage.OpensAtQuestions(book);
        stage.Ending.Before.TurnsTo(book, 0);
        // The ordering round has no single answer to show again, so it is skipped.
        stage.Reunites(
            stage.Rounds.Where(round => round != ordering).Select(round => round.Answer),
            level: -3.8f,
            middle: 0.95f
        );
        stage.Every(round => round.Question.Before).Signal(game.FadeInAllOptions);
        stage.Every(round => round.Correct.Before).Gesture(stage.Cast.AvatarFront.Require<Rig>(), Gestures.Clap);
    }

    /// <summary>
    /// Starts at the same paleness that the controller fades it back to whenever a slot is empty.
    /// </summary>
    private static SceneObject GreenButton(Stage stage, StagedRound round)
    {
        var button = stage.GreenButton().AsOption(new Game_626_GreenButtonManager());
        (button.Parent, button.Tag, button.Picture().Alpha) = (
            round.Group,
            FocusTags.ExtraOptionsOS,
            Override_Game_626_ChallengeController.Pale
        );
        button.Add(
            new ObjPulse
            {
                invOmega = 1.2f,
                amplitude = 0.07f,
                shouldPulseOnAwake = false,
            }
        );
        // A hidden child of the button, which AfterGreenButtonClick finds by its name and shows
        // for a moment.
        stage
            .Prop(Controls.GreenButtonPressed, button.Position, button.Picture().LocalBounds.Height, button, order: 1)
            .Hidden();
        return button;
    }

    /// <summary>
    /// Slots 0, 1 and 2 lie at x = -2.4, 0 and 2.4 and show the numbers 1, 2 and 3.
    /// </summary>
    private static SceneObject Slot(Stage stage, StagedRound round, Opp4Tracker tracker, int index)
    {
        var look = Mounting.Compose(
            Cards.Blank(Hue.Blue, 150, 150).Sprite,
            Lettering.Of(index + 1, Palette.Blue),
            1,
            Vector2.Zero
        );
        var slot = stage.DropZone(new Vector2(2.4f * (index - 1), -1.35f), look, CardSize + 0.1f, round.Group);
        // ShowMarkers turns this highlight on while the slot is filled. It takes no pointer, so it
        // can't catch a touch meant for the card or slot.
        var marker = stage
            .Prop(Props.Frame(158, 158, Hue.Yellow), slot.Position, parent: slot, order: -4)
            .Touchable()
            .AsHighlight();
        (marker.Tag, marker.Require<Collider>().TakesPointer) = (FocusTags.ExtraOptionsDD, false);
        marker.Add(new SlotMarker(tracker));
        // The controller fades only the slot at the end of the challenge, and the marker has to go
        // with it.
        marker.Add(new FadesWith { Leader = slot.Picture() });
        return slot;
    }

    /// <summary>
    /// The cards are offered before the button, so they take options 0 to 2, matching their homes,
    /// and the button comes after them. The controller reads the slots from option 0, which must
    /// therefore be a card.
    /// </summary>
    private static void Order(Stage stage, StagedRound round, Game game)
    {
        SceneObject[] slots = [.. game.Opp4Tracker.Select((tracker, index) => Slot(stage, round, tracker, index))];
        var misordered = round.Correction(Patter.TryAgain);
        foreach (var (belongs, home) in Shuffle.Zip(game.InitialPositionsForopp4))
        {
            var choice = round.Lesson.Right[belongs];
            var card = stage
                .Prop(Cards.Picture(choice.Picture, Hue.Blue), home.Position, CardSize, round.Group)
                .Unseen();
            round
                .OfferDragged(
                    card,
                    choice,
                    new Override_Game_626_InteractionManager { optionType = GameCategory.DragDrop }
                )
                .Record.targetObjData = [.. slots.Select(slot => new TargetObjData { targetObject = slot })];
        }
        // Offered as right, though whether a press is right depends on what lies in the slots,
        // which IsCorrectTap compares.
        var button = round.Offer(game.GreenButton, round.Lesson.Right[0], isRight: true);
        button.Data.overrideFadingSprites = [];
        // The button has no slot to go to. Its one target only carries the time of the correction,
        // which FeedbackTime reads after a wrong order.
        button.Record.targetObjData = [new() { targetObjIntTime = misordered.Start }];

        round.FailedPrompt.Speech.Clear().Signal(game.GreenButtonIsActive).Say(Patter.PressGreen);
        // PromptTime returns this time once every slot is filled, so the prompt that lights the
        // button plays then.
        round.Data.challangeData.challangeAutoCompleteTime = round.FailedPrompt.Start;
        // Lists the cards by slot, hence in story order: options 2, 0 and 1.
        SceneObject[] cards = [.. game.correctAnsId.Select(index => round.Options[index].Object)];
        round.PutsInOrder(cards, slots, game.GreenButton, kept: 1);
    }
}
