/*
 * Stages a tappable book whose explanation is written into every round's special section. A tap
 * makes HelpBook pause the timeline and jump to the special animation time; there the cover is
 * swapped for one ringed picture after another, each with its line, and then the question is
 * repeated. The rounds' options must exist beforehand, because the wrong ones are looked up here
 * to clear the ring.
 */
namespace Tembra.Games.Challenge.Sets.HelpBooks;

public static class HelpBookStaging
{
    /// <summary>
    /// Stands up a book that goes through the parts of its own cover whenever it is tapped. Call it once the options are
    /// staged.
    /// </summary>
    public static void ExplainsItsCover(
        this Stage stage,
        HelpBook script,
        BookPictures pictures,
        Vector2 feet,
        float size = 3
    )
    {
        var book = stage.Standing(pictures.Front, feet, size).Touchable();
        var listen = stage.Prop(Controls.Listen, feet + size * new Vector2(0.5f, 0.6f), size: 0.8f, book, order: 1);
        stage.Ending.Before.Hide(listen);
        book.Add(script);
        stage.HowToPlay =
            Patter.TapIt + new Line("If you need help, tap my book.", "Si necesitas ayuda, toca mi libro.");

        (Sprite Ringed, Line Words)[] parts =
        [
            (pictures.TitleRinged, new("The title is the name of the book.", "El título es el nombre del libro.")),
            (pictures.PictureRinged, new("The illustration is the picture.", "La ilustración es el dibujo.")),
            (pictures.AuthorRinged, new("The author wrote the book.", "La autora escribió el libro.")),
        ];
        Show(pictures.Front);
        foreach (var round in stage.Rounds)
        {
            foreach (var (ringed, words) in parts)
                round.Special.Speech.Signal(() => Show(ringed), "ring a part").Play(book, Motions.Pulse).Say(words);
            round.Special.After.Signal(() => Show(pictures.Front), "clear the ring").Say(round.Lesson.Question);
            // Ending as a finished prompt hands the round back to the child, who still owes an
            // answer.
            round.Special.End = stage.Game.PromptFinished;
            // The child may answer while a part is ringed.
            var mistakes = round.Options.Where(option => !option.IsRight).Select(option => option.Feedback.Before);
            Steps.Together([round.Solved.Before, .. mistakes]).Signal(() => Show(pictures.Front), "clear the ring");
        }

        // Each cover gets the same pivot near its foot and the same size, so the book doesn't
        // shift when the picture changes.
        void Show(Sprite cover) => book.Picture().Sprite = cover.WithPivot(0.5f, 0.03f).Fitted(size, size);
    }
}
