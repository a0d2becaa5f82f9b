namespace Tembra.Games.Lessons.Drawing;

/// <summary>
/// A lesson whose rounds each ask for a drawing. Its one right answer is the figure to draw; nothing is wrong.
/// </summary>
public abstract class DrawingLesson(Strand strand, int level) : Lesson(strand, level)
{
    /// <summary>True whatever the child has made.</summary>
    protected static readonly Line HandIsLearning = new("Your hand is learning!", "¡Tu mano está aprendiendo!");

    private static readonly Line FollowTheDots = new(
        "Start at the green spot. Follow the dots.",
        "Empieza en el punto verde. Sigue los puntos."
    );

    /// <param name="explanation">Names what was asked for. It cannot know what the child has made of it.</param>
    /// <param name="shown">What the host holds up; the figure itself, unless given.</param>
    protected static Round Task(Figure figure, Line question, Line explanation, Sprite? shown = null)
    {
        var picture = figure.Drawn(Palette.Blue);
        return new()
        {
            Question = question,
            Hint = FollowTheDots,
            Explanation = explanation,
            Reminder = question,
            Shown = [shown ?? picture],
            Right = [new Choice(figure, picture, explanation)],
            Wrong = [],
        };
    }
}
