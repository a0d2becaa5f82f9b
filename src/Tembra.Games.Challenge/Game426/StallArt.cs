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

    public static readonly Sprite Gull = Drawn.Sprite(
        "flying gull",
        s =>
        {
            s.Bold(Curve("M-6-8Q-30-62 6-84Q26-44 26-8Z"), Paints.Stone, 3);
            s.Bold(Polygon(-62, -20, -94, -6, -62, -2), Paints.Tangerine, 2);
            s.Line("M4 22L-2 44M18 20L14 44", Paints.Tangerine, 6);
            s.Bold(Oval(6, 2, 54, 25) + Disc(-46, -12, 22) + Polygon(40, -12, 92, -20, 82, 8, 44, 18), Ink.White, 5);
            s.Bold(Curve("M-8-2Q10-66 62-74Q52-24 34 4Z"), Paints.Stone.Light(0.25f), 3);
            s.Flat(Disc(-51, -17, 4), Ink.Dusk);
        }
    );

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
