using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Travelling;

/// <summary>The land that a travelling camera passes, in front of a far view that stays put.</summary>
public static class Wayside
{
    /// <summary>What is to come up from behind the land is drawn in the background layer with a lower order.</summary>
    public const int Order = -50;

    /// <summary>The width of a stretch of ground, road or track, in stage pixels.</summary>
    public const int Stretch = 640;

    private const float Edge = -0.85f;
    private const float Spacing = 2.7f;

    private static readonly Sprite Meadow = Drawn.Sprite(
        "meadow",
        s =>
        {
            s.Fade(Box(-4, 0, Stretch + 8, 340), Grass.Light(0.2f), Grass, Grass.Dark(0.08f));
            s.Flat(Box(-4, 0, Stretch + 8, 7), Grass.Light(0.45f));
            foreach (var (x, y, size) in Scatter.Over(16, 20, 34, Stretch - 20, 320))
                s.Tuft(x, y, 0.6f * size, Grass.Dark(0.12f));
            s.Flowers(20, 290, Stretch - 20, 330, 4);
        }
    );

    /// <param name="way">One stretch of the road or track, drawn from its left end.</param>
    /// <param name="sights">What stands behind it, in turn.</param>
    public static void LayOut(Stage stage, float from, float to, Sprite way, float wayLevel, Sprite[] sights)
    {
        stage.Backdrop.ScreenSpace = true;
        var land = new SceneObject("Wayside");
        for (var x = from; x < to; x += Stretch / Screen.PixelsPerUnit)
        {
            Put(Meadow, new Vector2(x, Edge), Order);
            Put(way, new Vector2(x, wayLevel), Order + 2);
        }
        for (var index = 0; from + index * Spacing < to; index++)
            Put(
                sights[index % sights.Length],
                new Vector2(from + index * Spacing + 0.6f * MathF.Sin(index), Edge - 0.3f - 0.12f * (index % 3)),
                Order + 1
            );

        void Put(Sprite picture, Vector2 at, int order) =>
            stage.Prop(picture, at, parent: land, order: order).Picture().SortingLayer = SortingLayer.Background;
    }
}
