/*
 * Paints a game's poster in two layers: its setting's still over the full canvas, then its icon's
 * card, coloured by game number, fitted into a centred square on top.
 */
using SkiaSharp;

namespace Tembra.Games.Kit;

internal static class Posters
{
    private const int Width = 640;
    private const int Height = 400;

    public static Sprite Of(GameRecipe game) =>
        Sprite.Painted(
            $"{game.Name} poster",
            Width,
            Height,
            canvas =>
            {
                game.Setting.Still.Draw(canvas, SKRect.Create(Width, Height));
                canvas.DrawFitted(
                    Cards.Picture(game.Icon, Hue.At(game.Number)),
                    Composed.Around(Width / 2, Height / 2, 270, 270)
                );
            }
        );
}
