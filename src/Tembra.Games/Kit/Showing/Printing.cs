using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Games.Kit.Showing;

/// <summary>Sentences as pictures, for controllers that swap or fade them. Sizes are in stage pixels.</summary>
public static class Printing
{
    private const int Margin = 24;
    private const float Narrowing = 8;

    /// <summary>Centred lines, none of them wider than the given width.</summary>
    public static Sprite Paragraph(string text, float width, float size, Color? color = null)
    {
        width = EvenWidth(text, new TextStyle(Fonts.LearningBold, size, Color.White), width);
        List<string> lines = [];
        foreach (var word in text.Split(' '))
            if (lines is [.., var last] && Fonts.LearningBold.Measure($"{last} {word}", size).X <= width)
                lines[^1] += $" {word}";
            else
                lines.Add(word);
        return Stacked([.. lines.Select(line => Lettering.Of(line, color, size))]);
    }

    /// <summary>
    /// How narrow a text can be set without taking more lines than at the given width. Its lines are then of about one
    /// length, and none is a lone last word.
    /// </summary>
    public static float EvenWidth(string text, TextStyle style, float width)
    {
        var lines = LinesAt(width);
        while (width > Narrowing && LinesAt(width - Narrowing) == lines)
            width -= Narrowing;
        return width;

        int LinesAt(float room)
        {
            using var layout = new TextLayout(text, style, room);
            return layout.LineCount;
        }
    }

    /// <summary>One line on a light board of its own length.</summary>
    public static Sprite Strip(this Stage stage, string sentence, float size = 64)
    {
        var words = Lettering.Of(sentence, size: size);
        var board = stage.Furniture.Board((int)words.PixelSize.X + 3 * Margin, (int)words.PixelSize.Y + 2 * Margin);
        return Mounting.Compose(board, words, 1, Vector2.Zero);
    }

    private static Sprite Stacked(Sprite[] lines)
    {
        var step = lines[0].PixelSize.Y;
        return Composed.Painted(
            string.Join(" / ", lines.Select(line => line.Name)),
            lines.Max(line => line.PixelSize.X),
            step * lines.Length,
            canvas =>
            {
                foreach (var (row, line) in lines.Index())
                    line.Draw(
                        canvas,
                        Composed.Around(0, step * (row - (lines.Length - 1) / 2f), line.PixelSize.X, step)
                    );
            }
        );
    }
}
