using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.App.Hub.Worlds;

/// <summary>Small things that several worlds put on their stage.</summary>
internal static class Furnishings
{
    private static readonly Sprite Cloud = Drawn.Sprite("Cloud", s => s.Cloud(0, 0, 0.6f));

    /// <summary>A picture of that many stage pixels, with its pivot under its feet.</summary>
    public static Sprite Standing(this Art.Things.Thing thing, float size) =>
        ((Sprite)thing).Fitted(size / Screen.PixelsPerUnit, size / Screen.PixelsPerUnit).WithPivot(0.5f, 0.04f);

    public static Touchable Mirrored(this Touchable prop)
    {
        prop.Owner.Require<SpriteRenderer>().FlipX = true;
        return prop;
    }

    /// <summary>Puts it behind the doors.</summary>
    public static Touchable InTheDistance(this Touchable prop)
    {
        prop.Owner.Require<SpriteRenderer>().SortingLayer = SortingLayer.Background;
        return prop;
    }

    /// <summary>Clouds that form at one side of the open sky and fade at the other, clear of palms and trees.</summary>
    public static void DriftClouds(this HubStage stage, float from, float to)
    {
        foreach (var (y, speed, phase) in new[] { (150f, 14.5f, 0.34f), (128f, 10.5f, 0.62f), (186f, 18f, 0.05f) })
            stage
                .Picture("Cloud", Cloud, from, y, SortingLayer.Backdrop)
                .Add(
                    new Drifter
                    {
                        motion = new((to - from) / speed) { Travel = new(to - from, 0) },
                        phase = phase,
                    }
                );
    }
}
