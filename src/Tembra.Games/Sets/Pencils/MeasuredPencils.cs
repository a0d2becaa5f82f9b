using SkiaSharp;

namespace Tembra.Games.Sets.Pencils;

/// <summary>All pencils that were measured are on the board once more when the game ends.</summary>
public static class MeasuredPencils
{
    private const float Smaller = 0.68f;

    /// <summary>From the shortest to the longest, one above the other and all over one row of cubes.</summary>
    public static void ExhibitsPencils(this Stage stage, Vector2 middle) =>
        stage.Ending.Before.Enters(stage.Prop(Mounting.Resized(Chart(stage.Pencils()), Smaller), middle).Hidden());

    /// <summary>As above, but on a board of their own.</summary>
    public static void ExhibitsPencilsTogether(this Stage stage, Vector2 middle)
    {
        const int Margin = 44;
        var chart = Chart(stage.Pencils());
        var size = chart.PixelSize * Smaller + new Vector2(Margin);
        var board = stage.Furniture.Board((int)size.X, (int)size.Y);
        stage.Ending.Before.Enters(
            stage.Prop(Mounting.Compose(board, chart, Smaller, Vector2.Zero), middle, order: -10).Hidden()
        );
    }

    private static Sprite[] Pencils(this Stage stage) =>
        [
            .. stage
                .Rounds.DistinctBy(round => round.Right.Choice.Value)
                .OrderBy(round => round.Right.Choice.Value)
                .Select(round => round.Lesson.Shown[0]),
        ];

    private static Sprite Chart(Sprite[] pencils)
    {
        const float Pencil = 43;
        const float Cubes = 68;
        var (width, height) = (pencils[^1].PixelSize.X, pencils.Length * Pencil + Cubes);
        return Composed.Painted(
            $"chart of {string.Join(", ", pencils.Select(pencil => pencil.Name))}",
            width,
            height,
            canvas =>
            {
                foreach (var (place, pencil) in pencils.Index())
                    DrawPart(canvas, pencil, -52, Pencil, -width / 2, place * Pencil - height / 2);
                DrawPart(canvas, pencils[^1], Pencil - 52, Cubes, -width / 2, height / 2 - Cubes);
            }
        );
    }

    /// <summary>Draws a part of a picture that begins so far from its middle.</summary>
    private static void DrawPart(SKCanvas canvas, Sprite picture, float from, float height, float left, float top)
    {
        var size = picture.PixelSize;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(left, top, size.X, height));
        picture.Draw(canvas, Composed.Around(left + size.X / 2, top - from, size.X, size.Y));
        canvas.Restore();
    }
}
