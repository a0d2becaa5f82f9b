/*
 * Paints a game's setting to fill the picture and then its icon's card over the middle, by one
 * routine for both the wide and the square format.
 */
using SkiaSharp;

namespace Tembra.Games.Kit.Showing;

/// <summary>A game at a glance: its subject on a card, in front of its setting.</summary>
internal static class Posters
{
    private static readonly SKSize Stage = new(Screen.Width, Screen.Height);

    public static Sprite Of(GameRecipe game) => Draw(game, "poster", new SKSize(640, 400), cardSide: 270);

    /// <summary>
    /// The card's box leaves (256 - 204) / 2 = 26 pixels free on each side.
    /// </summary>
    public static Sprite Square(GameRecipe game) => Draw(game, "door picture", new SKSize(256, 256), cardSide: 204);

    private static Sprite Draw(GameRecipe game, string kind, SKSize size, float cardSide) =>
        Sprite.Painted(
            $"{game.Name} {kind}",
            size.Width,
            size.Height,
            canvas =>
            {
                var area = SKRect.Create(size);
                // The setting keeps the stage's proportions below, so it can overhang the area on
                // two sides, and this cuts that off.
                canvas.ClipRect(area);
                game.Setting.Picture.Draw(canvas, area.AspectFill(Stage));
                canvas.DrawFitted(
                    Cards.Picture(game.Icon, Hue.At(game.Number)),
                    Composed.Around(area.MidX, area.MidY, cardSide, cardSide)
                );
            }
        );
}
