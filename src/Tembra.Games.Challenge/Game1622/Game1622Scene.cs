/*
 * Builds a challenge around an alphabet book whose letters start at First. BookRounds lays out the
 * cards, boxes and check button, a controller judges the answers, and a reader component turns
 * taps on the book into page turns, readings and a trip back to its place. The objects are made in
 * that order because each needs the ones before it. Direct then ties the script's sections to the
 * controller, which jumps to their start times.
 */
using Tembra.Games.Challenge.Sets.LetterBooks;

namespace Tembra.Games.Challenge.Game1622;

/// <summary>
/// In the playroom, the child goes on through the alphabet with a second book, and lines up its letters as blocks.
/// </summary>
public sealed class Game1622Scene()
    : ChallengeScene(1622, Setting.Playroom.Without("window", "shelf"), new LettersAndNumbers(level: 4))
{
    /// <summary>
    /// Goes with Things by position: entry 0 is for F, entry 1 for G, and so on to J. A change here
    /// needs pictures to match, because both are handed on together.
    /// </summary>
    private const char First = 'F';
    private static readonly Thing[] Things =
    [
        Pictures.Flower,
        Pictures.Gorilla,
        Pictures.Hippo,
        Pictures.Iguana,
        Pictures.Juice,
    ];

    public override Sprite Icon => Pictures.Block;

    protected override Line Story =>
        new("There is a new alphabet book on our shelf!", "¡Hay un libro nuevo del abecedario en el estante!");

    protected override Round Adapted(Round round, int challenge) => BookRounds.Adapt(round, challenge, First, Things);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var book = new LetterBook(stage, First, Things, Hue.Green);
        var rounds = new BookRounds(
            stage,
            () => new Game_622_IntercationManager(),
            () => new Game_622_IntercationManager()
        );
        var game = stage.Controller(
            new Game_622_ChallangeController
            {
                CheckButton = rounds.CheckButton.Add(new Game_622_IntercationManager()).Owner,
                Book = book,
                dashedBoxes = rounds.Boxes,
                stars = [.. rounds.Stars],
                OppHolders = [rounds.Table, rounds.SlotScenery],
                correctOption = BookRounds.Solution,
                positiveSound = Sounds.Ding,
                socketingSound = Sounds.Snap,
            }
        );
        var reader = stage.Play.Add(
            new Game_622_BookInteraction
            {
                book = book,
                _controller = game,
                game_622_Keyboard_Accessibility = rounds.Keyboard(book),
                pageTurn = Sounds.PageTurn,
            }
        );
        // Set after the reader exists, because the condition asks the reader itself whether the
        // book is open.
        reader.help = stage.Play.Add(new BookHelp(stage, book) { IsAwaited = () => game.IsReading && reader.IsOpen });
        foreach (
            var part in (SceneObject[])
                [book.LeftPage, book.RightPage, book.TextArea, book.Cover, book.GreenButton.Owner]
        )
            part.Add(new Tappable { Tapped = () => reader.HandleBook(part), When = () => reader.IsOpen });
        // The right cards are faded by the signal that Direct puts after the Correct section.
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        rounds.PlaysSlots(recordsDrops: true);
        BookRounds.LooksItUp(stage, book, () => reader.IsOpen);
        Direct(stage, game);
        book.StaysForFarewell(stage);
    }

    private static void Direct(Stage stage, Game_622_ChallangeController game)
    {
        // Pinned to a fixed time because the controller jumps to that constant when the first of
        // two answers is found.
        var firstFound = stage.Script.Pinned("the first of two", Game_622_ChallangeController.FirstFoundTime);
        firstFound.Speech.Signal(game.AcceptOptionInput).Say(Patter.KeepGoing);
        firstFound.End = game.PartFinished;
        foreach (var round in stage.Rounds)
        {
            round.FailedPrompt.Speech.Clear().Say(Patter.TryAgain + round.Lesson.Reminder);
            round.Data.challangeData.challangeAutoCompleteTime = round.Correct.Start;
            round.Correct.After.Signal(game.FadeOutcorrectAnsSprite);
        }
        stage.Rounds[0].Question.After.Play(game.Book.Owner, Motions.Hop);

        var last = stage.Rounds[^1];
        // The controller picks the skip time as its prompt time once the boxes are full, so that
        // time is pointed at this section below. A child with four placed letters is then told to
        // press the button, not to place letters.
        var reminder = last.Section("press the button", _ => game.PromptFinished);
        reminder
            .Speech.Signal(() => game.WiggleObject(game.CheckButton), "point out the button")
            .Say(Patter.PressGreen);
        (last.Data.challangeData.challangeSkiptTime, last.Data.challangeData.challengeSpecialAnimTime) = (
            reminder.Start,
            last.Skip.Start
        );
    }
}
