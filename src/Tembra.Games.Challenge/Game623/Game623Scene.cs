namespace Tembra.Games.Challenge.Game623;

/// <summary>
/// By the lagoon, the child hears a story and finds its answers in shells, while a turtle creeps up to listen. The only sun
/// is the one in the story, or it would be an answer, too.
/// </summary>
public sealed class Game623Scene() : ChallengeScene(623, Setting.Lagoon.Without("sun"), new StoryBook(level: 1))
{
    protected override Line Story =>
        new("A shy turtle would like to hear our story.", "Una tortuga tímida quiere oír nuestro cuento.");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var story = (StoryBook)Lesson;
        var book = stage.Book(story, Hue.Orange);
        var pages = stage.TakesTaps(book, new Game_623_BookInteraction(), taps: 0);
        var game = stage.Controller(new Override_Game_623_ChallengeController { avatar = stage.Cast.AvatarFront });
        stage.Options(
            new()
            {
                On = Holders.Shell,
                Size = new(2.8f, 2.5f),
                Layout = Layout.Ground(-3.85f),
            }
        );
        stage.Keyboard = new Override_Game_623_KeyboardAccessibility();
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.HowToPlay = new("You can tap the book to hear it again.", "Puedes tocar el libro para oírlo otra vez.");

        stage.OpensAtQuestions(book);
        foreach (var round in stage.Rounds)
        {
            round
                .Question.Before.Signal(game.FadeInAllOptions)
                .Signal(() => pages.Enabled = true, "let the book be tapped");
            round.Special.Speech.Say(round.Lesson.Passage! + round.Lesson.Question);
            round.Special.End = game.PromptFinished;
        }
        var turtle = stage
            .Standing(Pictures.Turtle, new Vector2(5.1f, -1.1f), size: 1, order: -8)
            .Animated(Motions.Breathe);
        // It comes as far as the legs of the shelf.
        stage.Travels(turtle, new Vector2(3, -1.25f), Sounds.Steps);
        stage
            .Ending.Before.Signal(() => book.TurnTo(0), "close the book")
            .Scale(turtle, 2, 2)
            .Move(turtle, new Vector2(0, -2.2f), seconds: 2)
            .Wait(2)
            .Effect(Fx.Hearts, turtle);
        stage.Reunites(stage.Found(), level: -3.9f, size: 1.7f);
    }
}
