using SkiaSharp;
using Tembra.Art;
using Tembra.Art.Speech;
using Tembra.Art.Things;
using Tembra.Art.Type;
using Tembra.Games.Lessons;

namespace Tembra.Tools.Shots;

/// <summary>
/// A round of every lesson at every level, in English and Spanish by turns, with the right answers in green.
/// </summary>
public sealed class LessonShots() : ShotSource("lessons")
{
    private const int Width = 480,
        Height = 250;
    private const int Slots = 4;
    private const float Slot = 112,
        TextSize = 15;

    public override IEnumerable<Shot> Shots() =>
        Lesson.All.Select(lesson =>
            Shot.Drawn($"{lesson.GetType().Name}-{lesson.Level}", Width, Height, canvas => Draw(canvas, lesson))
        );

    private static void Draw(SKCanvas canvas, Lesson lesson)
    {
        var language = lesson.Level % 2 == 1 ? Language.English : Language.Spanish;
        var round = lesson.Rounds(language, 5, lesson.Level)[lesson.Level];
        canvas.Clear(Palette.Paper);
        Fonts.Learning.DrawCentered(
            canvas,
            round.Question.Shown(language),
            Width / 2,
            12,
            TextSize,
            Palette.Text,
            Width
        );
        Fonts.Learning.DrawCentered(
            canvas,
            round.Explanation.Shown(language),
            Width / 2,
            Height - 13,
            TextSize,
            Palette.Text,
            Width
        );
        if (round.Shown.Count > 0)
            canvas.DrawFitted(Groups.Line([.. round.Shown]), Composed.Around(Width / 2, 74, Width - 20, 92));

        Choice[] choices = [.. round.Right.Concat(round.Wrong).Take(Slots)];
        var scale =
            (Slot - 16) / choices.Max(choice => Math.Max(choice.Picture.PixelSize.X, choice.Picture.PixelSize.Y));
        using var green = new SKPaint { Color = new SKColor(0xCC, 0xF2, 0xCF), IsAntialias = true };
        foreach (var (index, choice) in choices.Index())
        {
            var (x, y) = (Width / 2 + (index - (choices.Length - 1) / 2f) * Slot, 174);
            if (index < round.Right.Count)
                canvas.DrawRoundRect(Composed.Around(x, y, Slot - 8, Slot - 10), 12, 12, green);
            var size = choice.Picture.PixelSize * scale;
            choice.Picture.Draw(canvas, Composed.Around(x, y, size.X, size.Y));
        }
    }
}
