/*
 * Builds a story game in which each round reads a page, asks about it and lets the child replay
 * the page by tapping the book. Every round has its question, its prompt and an extra "book clip"
 * section. A tap on the book makes the controller jump to the clip's start, and both the question
 * and the clip end by jumping to the prompt. The controller is made after the clips, because it
 * needs their start times, and before the steps that signal it.
 */
namespace Tembra.Games.Guided.Game623;

/// <summary>By the lagoon, a story is read page by page, and the child can tap the book to hear a page again.</summary>
public sealed class Game623Scene() : GuidedScene(623, Setting.Lagoon, new StoryBook(level: 1))
{
    private static readonly Line HearAgain = new(
        "You can tap the book to hear it again.",
        "Puedes tocar el libro para oírlo otra vez."
    );

    protected override Line Story =>
        new("The sun is going down. Let's read one more book!", "Ya se pone el sol. ¡Vamos a leer un libro más!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        (stage.HowToPlay, stage.Keyboard.spriteBorder) = (Line.Empty, new Override_GP_Game_623_SpriteBorder());
        var story = (StoryBook)Lesson;
        var book = stage.Book(story, Hue.Purple);
        // The order of the rounds matters: the controller finds a clip's start at ChallengeId - 1.
        var clips = stage.Each(round => round.Section("book clip"));
        var game = stage.Controller(
            new Override_GP_Game_623_ChallengeController
            {
                bookCollider = stage.TakesTaps(
                    book,
                    new Override_GP_Game_623_InteractionManager { isBookObject = true },
                    taps: 0
                ),
                bookClipJumpTime = [.. clips.Select(clip => clip.Start)],
            }
        );
        stage.FramedOptions(
            game,
            FrameShapes.Signpost,
            new()
            {
                Size = new(2.4f, 3.1f),
                Layout = Layout.Ground(-3.9f),
                Input = () => new Override_GP_Game_623_InteractionManager(),
            }
        );
        // This must follow FramedOptions, since it copies the size of greenFrame. The controller
        // puts the purple frame back on the options whenever a challenge starts, so that no green
        // one is left over.
        game.purpleFrame = FrameShapes
            .Signpost(Hue.Purple)
            .Sprite.Fitted(game.greenFrame!.Size.X, game.greenFrame.Size.Y);
        stage.OpensAtQuestions(book, isRead: false);
        foreach (var (round, clip) in stage.Rounds.Zip(clips))
        {
            var page = round.Lesson.Passage!;
            // The default speech is cleared first, or it would be heard as well as the page.
            round.Question.Speech.Clear().Say(page);
            round.Question.After.Signal(game.QuestionFinished);
            round
                .Prompt.Speech.Clear()
                .Say(round.Number == 1 ? HearAgain + Patter.TapIt : Line.Empty)
                .Say(round.Lesson.Question);
            // The open page is looked up when the clip plays. Read while the scene is built, it
            // would be the same page for every round.
            clip.Speech.Signal(() => book.Tells(book.OpenAt), "show the page")
                .Play(book.Owner, Motions.Pulse)
                .Say(page);
            // JumpToPrompt also enables the book's collider, which a correct answer turns off. The
            // book still ignores taps until the prompt has finished.
            round.Question.End = clip.End = game.JumpToPrompt;
        }
        // Added after the prompt's words were written, so the hand appears once they have been
        // spoken.
        stage.Rounds[0].Prompt.Speech.Signal(() => game.TutHandSwitch(true), "show the hand");
        stage.PointsOutAfterHint(game.Wiggle);
        // The host reads to the end, and the guest says goodbye.
        stage
            .Ending.Speech.Signal(game.SwitchToSecondMouthResolver)
            .TurnsTo(book, story.Pages.Count)
            .Say(story.Pages[^1].Words)
            .Signal(game.SwitchToFirstMouthResolver)
            .Say(Farewell, Speaker.Friend);
        stage.Reunites(
            round => FrameShapes.Signpost(Hue.Green).With(round.Right.Choice.Picture),
            level: -3.9f,
            step: 2.3f,
            size: 2.6f
        );
    }
}
