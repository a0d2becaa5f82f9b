using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game426;

/// <summary>The burger stall, and the gull that robs it.</summary>
internal static class StallArt
{
    /// <summary>The distance between two lines of an order, in stage pixels.</summary>
    public const float LineHeight = 50;

    /// <summary>Its pivot is the middle of its top.</summary>
    public static readonly Sprite Counter = Drawn.Sprite(
        "burger counter",
        s => s.Counter(0, 196, 832, 210, Paints.Cherry)
    );

    public static readonly Sprite Tray = Drawn.Sprite(
        "tray of the counter",
        s =>
        {
            s.Bold(Box(-55, -54, 110, 108, 14), Paints.Stone, 4);
            s.Flat(Box(-49, -48, 98, 96, 10), 0xF1F6FC);
        }
    );

    public static readonly Sprite Plate = Drawn.Sprite("burger plate", s => s.Plate(0, 0, 248, 38));

    /// <summary>A sign on a post, with its pivot at the middle of the sign.</summary>
    public static readonly Sprite Sign = Drawn.Sprite(
        "sign for the orders",
        s =>
        {
            s.Bold(Box(-9, 100, 18, 150, 4), Paints.Bark, 3);
            s.Bold(Box(-122, -172, 244, 344, 18), Paints.Timber, 6);
        }
    );

    /// <summary>The layers from the bottom up, each with its number.</summary>
    public static Sprite Order(IReadOnlyList<Choice> layers) =>
        Composed.Painted(
            $"order of {string.Join(", ", layers.Select(layer => layer.Picture.Name))}",
            220,
            320,
            canvas =>
            {
                new Sketch(canvas).Flat(Box(-108, -158, 216, 316, 8), Paints.Linen);
                var bottom = layers.Count * LineHeight / 2 + 4;
                canvas.DrawFitted(Ingredient.Base, Composed.Around(24, bottom, 130, 66));
                foreach (var (place, layer) in layers.Index())
                {
                    var y = bottom - (place + 1) * LineHeight;
                    canvas.DrawFitted(layer.Picture, Composed.Around(24, y, 130, 66));
                    canvas.DrawFitted(Lettering.Of(place + 1), Composed.Around(-74, y, 44, 52));
                }
            }
        );
}
