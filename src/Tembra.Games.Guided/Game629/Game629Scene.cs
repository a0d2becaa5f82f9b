/*
 * Puts a tappable book of riddles above the answers and ties it to the controller. For each round,
 * the book gets a spread with the riddle, a hidden picture of the answer on its left page, and a
 * separate stretch of timeline that reads the riddle again. A tap on the book goes through the
 * interaction manager to JumpToBookPrompt, which jumps to that stretch; a right answer leads to
 * FadeInBookAnsImg, which shows the picture. The controller's arrays are by round, so ChallengeId
 * - 1 finds the entry.
 */
using Tembra.Games.Guided.Sets.Given;
using static Tembra.Games.Guided.Game629.Override_GP_Game_629_InteractionManager;

namespace Tembra.Games.Guided.Game629;

/// <summary>In the cave lies a book of riddles with its pictures missing. Each right answer brings one back.</summary>
public sealed class Game629Scene() : GuidedScene(629, Setting.Cave, new Riddles(level: 3))
{
    private static readonly Vector2 Book = new(0, 1.95f);
    /// <summary>
    /// At the height of Book and 2.06 to the left of its middle; the answers and their sparkles
    /// both appear here.
    /// </summary>
    private static readonly Vector2 LeftPage = new(-2.06f, 1.95f);
    private static readonly Line HearAgain = new(
        "You can tap the book to hear a riddle again.",
        "Puedes tocar el libro para oír otra vez una adivinanza."
    );

    public override Sprite Icon => Pictures.OpenBook;

    protected override Line Story =>
        new("This magic book has lost its pictures!", "¡Este libro mágico perdió sus dibujos!");

    /// <summary>A book lies open on the stage, so it is no answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Right[0].Value.Equals(Pictures.Book);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        (stage.Keyboard, stage.HowToPlay) = (
            new Override_GP_Game_629_KeyboardAccessibilityManagerGenericScript(),
            Line.Empty
        );
        // The managers made here keep the enum's first value, Options, so a tap on them counts as
        // an answer.
        var frames = stage.FramesDemonstrating(
            0,
            Holders.Gem,
            new()
            {
                Size = new(2.5f),
                Layout = Layout.Ground(-3.7f),
                Input = () => new Override_GP_Game_629_InteractionManager(),
            }
        );
        var book = new PictureBook(stage, Book, Pictures.MagnifyingGlass, Hue.Orange).OnShelf();
        // The book uses the same class as the answers, but set to Book, so that a tap reads the
        // riddle again and is not judged as an answer.
        var pages = stage.TakesTaps(
            book,
            new Override_GP_Game_629_InteractionManager
            {
                GP_Game_629_interactionObject = GP_Game_629_InteractionObject.Book,
            },
            taps: 0
        );
        pages.Enabled = true;
        var game = stage.Controller(
            new Override_GP_Game_629_Challenge_Controller
            {
                greenFrame = frames.Green,
                frameSprites = frames.ByRound,
                particleSystemNew = Fx.Sparkle.At(LeftPage),
                fadeObject = stage.Each(round =>
                    stage.Prop(round.Right.Choice.Picture, LeftPage, size: 2.2f, round.Group, order: 8).Hidden()
                ),
                jumpTimeBookPrompt = stage.Each(Reading),
            }
        );
        stage.Direct(game);
        // This loop needs the controller to be there already, since it uses fadeObject. The
        // spreads are added in the order of the rounds, and each question first turns the book to
        // the spread with its round's number.
        foreach (var round in stage.Rounds)
        {
            book.AddSpread(stage.Furniture.Slot(), round.Lesson.Question);
            round.Question.Before.Wait(0.3).TurnsTo(book, round.Number);
            round.FillsGap(game.FadeInBookAnsImg, at: game.fadeObject[round.Index]);
            round.Solved.Before.Sound(Sounds.Magic);
        }
        // In the first round the right answer is made to wiggle before the question is spoken.
        stage
            .Rounds[0]
            .Question.Before.Signal(() => game.InfiniteWiggleObject(stage.Rounds[0].Right.Object), "ready the hint");
        stage.Hinted().Question.Before.Say(HearAgain);
        stage.Reunites(round => Holders.Gem(Hue.Green).With(round.Right.Choice.Picture), level: -3.6f);
    }

    /// <summary>
    /// Adds a section that speaks the riddle and ends in PromptFinished, and returns its start
    /// time. That time is what JumpToBookPrompt jumps to, so the section is reached by a tap and
    /// not by the usual course of the round.
    /// </summary>
    private static double Reading(StagedRound round)
    {
        var reading = round.Section("the book reads", game => game.PromptFinished);
        reading.Speech.Say(round.Lesson.Question);
        return reading.Start;
    }
}
