using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.App.Hub.Worlds;

/// <summary>Small things that several worlds put on their stage.</summary>
internal static class Furnishings
{
    private const float CloudJourney = 1600;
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

    /// <summary>Clouds that cross the sky from left to right and start again.</summary>
    public static void DriftClouds(this HubStage stage)
    {
        foreach (var (y, seconds, phase) in new[] { (150f, 110f, 0.34f), (128f, 150f, 0.62f), (186f, 90f, 0.05f) })
            stage
                .Picture("Cloud", Cloud, -160, y, SortingLayer.Backdrop)
                .Add(
                    new Drifter
                    {
                        motion = new(seconds) { Travel = new(CloudJourney, 0) },
                        phase = phase,
                    }
                );
    }
}
