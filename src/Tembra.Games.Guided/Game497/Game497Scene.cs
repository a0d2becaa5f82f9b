/*
 * Sets up a picture book with one spread per round and leads the child through it. The intro waits
 * for a tap on the cover; then each question starts with a turn to its own page, and the solved
 * round changes the picture on that page.
 */
namespace Tembra.Games.Guided.Game497;

/// <summary>
/// In the classroom, the child opens a book, hears a little story from each page and answers a question about it.
/// </summary>
public sealed class Game497Scene()
    : GuidedScene(497, Setting.Classroom.Without("whiteboard"), new StoryQuestions(level: 1))
{
    public override Sprite Icon => Pictures.OpenBook;

    protected override Line Story => new("I have brought a new book!", "¡Traje un libro nuevo!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new GP_Game_497_ChallangeController());
        stage.Options(new() { Size = new(2.6f), Layout = Layout.Ground(y: -3.6f) });
        stage.OwnSubjects();

        var book = new PictureBook(stage, new Vector2(0, 1.9f), Pictures.TeddyBear, Hue.Red).OnShelf();
        stage
            .Intro.After.Say(new("Tap the book to open it.", "Toca el libro para abrirlo."), Speaker.Friend)
            .WaitForTap(book.Cover, stage.Key.Intro);
        foreach (var round in stage.Rounds)
        {
            // The spread is added before PictureOf asks for it, and in round order, since the book
            // is addressed by round number.
            book.AddSpread(round.Lesson.Shown[0], round.Lesson.Passage!);
            round.FillsGap(() => book.Shows(round.Number, round.Lesson.Answered!), at: book.PictureOf(round.Number));
            // The wait lasts as long as the page turn, so the question does not start over a
            // moving page.
            round
                .Question.Before.Sound(Sounds.PageTurn)
                .Signal(() => book.TurnTo(round.Number))
                .Wait(PictureBook.TurnTime);
        }
        stage.Reunites(round => round.Answer, level: -3.5f, size: 1.7f);
    }
}
