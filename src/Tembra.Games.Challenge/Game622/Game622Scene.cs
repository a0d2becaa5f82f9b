/*
 * Builds the classroom scene around an alphabet book and five rounds, the last of which has slots
 * and a green button. Build creates the book and the rounds first, then the controller that refers
 * to both, and then Furnish puts tap scripts on the parts of the book. The rest wires the script
 * of the last round: its sections signal the controller, and their start times are stored where
 * the controller looks for the time to jump to.
 */
using Tembra.Games.Challenge.Sets.LetterBooks;

namespace Tembra.Games.Challenge.Game622;

using Part = Game_622_Latest_BookInteraction.ObjectType;
using Role = Override_Game_622_New_InteractionManager.InteractioObjType;

/// <summary>
/// In class, the child tells letters from words and numbers, and looks things up in the class's alphabet book.
/// </summary>
public sealed class Game622Scene()
    : ChallengeScene(622, Setting.Classroom.Without("window", "shelf", "whiteboard"), new LettersAndNumbers(level: 3))
{
    private const char First = 'A';
    /// <summary>
    /// The place decides the letter, counted from First: Castle is third and so stands for C. A new
    /// picture must keep to that order.
    /// </summary>
    private static readonly Thing[] Things =
    [
        Pictures.Airplane,
        Pictures.Bike,
        Pictures.Castle,
        Pictures.Dolphin,
        Pictures.Elephant,
    ];

    public override Sprite Icon => Pictures.Book;

    protected override Line Story =>
        new("Our class has made an alphabet book!", "¡Nuestra clase hizo un libro del abecedario!");

    protected override Round Adapted(Round round, int challenge) => BookRounds.Adapt(round, challenge, First, Things);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var book = new LetterBook(stage, First, Things, Hue.Red);
        var rounds = new BookRounds(stage, () => Script(Role.OptionOs), () => Script(Role.OptionDD));
        var last = rounds.Last;
        // Solution names, for each box in turn, the option that belongs there. The letter areas go
        // by page. They are 0.9 taller than the letter and shifted down by 0.35, so a centred
        // letter gets 0.1 more room above and 0.8 below.
        var game = stage.Controller(
            new Override_Game_622_New_ChallengeController
            {
                stars = [.. rounds.Stars],
                playPositivesound = Sounds.Ding,
                GreenButtonSound = Sounds.Whoosh,
                greenButtonOpp5 = rounds.CheckButton.Add(Script(Role.greenButton)).Owner,
                opp5Obj = rounds.SlotScenery,
                allObj = rounds.Table,
                targetObj = rounds.Boxes,
                Game622NewTargetManagers =
                [
                    .. rounds.Boxes.Zip(
                        BookRounds.Solution,
                        (box, option) =>
                            box.Add(new Game_622_Latest_TargetManager { CorrectObj = last.Options[option].Object })
                    ),
                ],
                closeBook = book.Cover,
                Game622Keyboard = rounds.Keyboard(book),
                LetterColliderOffset = [.. Things.Select(_ => new Vector2(0, -0.35f))],
                LetterColliderSize =
                [
                    .. book.Letters.Select(letter => letter.Picture().LocalBounds.Size + new Vector2(0.4f, 0.9f)),
                ],
            }
        );
        game.greenButtonOpp5.Tag = FocusTags.ExtraOptionsDD;
        rounds.PlaysSlots(recordsDrops: false);
        // Comes after the controller is made, because the book's scripts hold a reference to it
        // and use its keyboard's border.
        Furnish(stage, book, game);

        // Any letter may lie in any slot until they are handed in.
        foreach (var target in last.Options.SelectMany(option => option.Record.targetObjData))
            target.isCorrectTarget = true;
        var reminder = last.Section("press the button", _ => game.PromptFinished);
        reminder
            .Speech.Signal(() => game.WiggleObject(game.greenButtonOpp5), "point out the button")
            .Say(Patter.PressGreen);
        // At the end of the prompt the controller stops to wait for the child, unless the slots
        // are already full. In that case the script runs on into the reminder to press the button.
        last.Prompt.After.Signal(game.PauseTimeLineToPlayGreenButtonPrompt);
        last.Prompt.Then(reminder);
        // The controller reads these times under their old names: the reminder is played when the
        // slots are full, the second time follows a right order, and the special one below follows
        // a wrong order.
        var times = last.Data.challangeData;
        (times.challangeAutoCompleteTime, times.challangeFailedPromptTime) = (reminder.Start, last.Correct.Start);
        times.challengeSpecialAnimTime = last.Correction(Patter.TryAgain).Start;

        stage.Rounds[0].Question.After.Play(book.Owner, Motions.Hop);
        stage
            .Rounds[BookRounds.PairChallenge - 1]
            .Correct.After.Signal(() => game.FadeEach(game.stars, 0), "fade the stars");
        stage.Every(round => round.Correct.Before).Sound(Sounds.Right);
        book.StaysForFarewell(stage);
    }

    private static Override_Game_622_New_InteractionManager Script(Role kind) => new(kind);

    private static void Furnish(Stage stage, LetterBook book, Override_Game_622_New_ChallengeController game)
    {
        // Zip pairs by position, so this list must follow the order in which ObjectType declares
        // its values. A swapped pair would make a page act as another part.
        foreach (
            var (part, area) in Enum.GetValues<Part>()
                .Zip([book.LeftPage, book.RightPage, book.TextArea, book.Cover, book.GreenButton.Owner])
        )
            area.Add(
                new Game_622_Latest_BookInteraction
                {
                    objectType = part,
                    bookANimator = book,
                    game_622_New_ChallenegeController = game,
                }
            );
        // Moves the same tap area that got the letterPage script above, so one area serves all the
        // pages.
        book.Pages.Add(
            new Game_622_PageColliderActivator
            {
                letters = book.Letters,
                letterCollider = book.TextArea.Require<BoxCollider>(),
                SpriteBorder = game.Game622Keyboard.spriteBorder,
                game_622_New_ChallenegeController = game,
            }
        );
        BookRounds.LooksItUp(stage, book, () => book.Cover.Require<Tappable>().IsOpen);
        // Help with the book is due only while it is out and its cover takes taps. Before it is
        // fetched, and during the rest after a tap, the condition is false.
        stage.Play.Add(
            new BookHelp(stage, book) { IsAwaited = () => game.IsBookClick && book.Cover.Require<Tappable>().IsOpen }
        );
    }
}
