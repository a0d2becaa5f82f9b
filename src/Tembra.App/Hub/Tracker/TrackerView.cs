/*
 * Builds a fixed plate with the child's photo and map badge, and beside them a bars object whose
 * content is replaced as a whole. Each Show method first destroys the children of bars and then
 * adds its own, so views never mix and can be called in any order. ProgressTrackerController picks
 * the view and switches the badge.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Journey;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.App.Hub.Tracker;

/// <summary>
/// The bar at the top of the hub: the child's picture, and beside it their progress or their rocket parts.
/// </summary>
public sealed class TrackerView
{
    /// <summary>
    /// Zones 1 to LastZone - 1 each have a part in the row; the last zone has none.
    /// </summary>
    private const int PartCount = WorldOfTembraManager.LastZone - 1;
    private const float PhotoSide = 1.05f;
    private const float IconSide = 0.62f;
    /// <summary>
    /// Spans the same pixels as the Fill sprite, -96 to 84 across, so the mask's edge and the drawn
    /// bar agree. Change both together.
    /// </summary>
    private static readonly Bounds Track = new(Drawn.Step(-96, 12), Drawn.Step(84, -12));

    private static readonly Sprite Plate = Drawn.Sprite(
        "Tracker",
        s => s.Bold(Box(-170, -34, 380, 68, 34), Paints.Linen, 4)
    );
    private static readonly Sprite Groove = Drawn.Sprite(
        "Groove",
        s => s.Flat(Box(-99, -15, 186, 30, 15), Paints.Linen.Dark(0.25f))
    );
    private static readonly Sprite Fill = Drawn.Sprite(
        "Fill",
        s => s.Solid(Box(-96, -12, 180, 24, 12), Paints.Leaves, 5)
    );
    private static readonly Sprite Ring = Drawn.Sprite("Ring", s => s.Bold(Disc(0, 0, 48), Paints.Lemon, 3));
    private static readonly Sprite WholeRocket = Drawn.Sprite("Rocket", s => s.Put(Rocket.Whole, -78, 0, 0.36f, 90));
    private static readonly Sprite Moon = Drawn.Sprite("Moon", s => s.Put(Islands.Worlds[^1].Draw, 0, -4, 0.28f));
    private static readonly Sprite MapBadge = Drawn.Sprite("Map", DrawMapBadge);

    private readonly SceneObject root;
    private readonly SceneObject bars;

    public TrackerView(HubStage stage)
    {
        root = new SceneObject("Progress Tracker", stage.Root) { Position = Drawn.OnStage(646, 60) };
        root.Add(new SortingGroup { SortingLayer = SortingLayer.UI });
        Add("Plate", Plate, 0, root);
        bars = new SceneObject("Bars", root);
        Photo = Add("Child Photo", Ring, -164, root);
        // A corner radius of half the side turns the square window into a circle inside the ring.
        new RoundedPicture(Photo, Vector2.Zero, PhotoSide, PhotoSide / 2).Show(PlayingChild.Picture);
        Badge = Add("Map Badge", MapBadge, 0, Photo);
        Badge.Active = false;
    }

    public SceneObject Photo { get; }

    /// <summary>Shows that the photo leads to the map.</summary>
    public SceneObject Badge { get; }

    /// <summary>How far the child is from a world's rocket part. The star lights when the bar is full.</summary>
    public void ShowProgress(float fill, int zone)
    {
        bars.DestroyChildren();
        Add("Groove", Groove, 0, bars);
        var filled = new SceneObject("Progress", bars);
        // The bar is drawn at full length and the mask reveals its left part. The edge runs from
        // -96 to 84, so a fill of 0.25 ends at -51 pixels; values outside 0 to 1 are clamped.
        filled.Add(
            new Mask
            {
                Area = Track with
                {
                    Max = Track.Max with { X = float.Lerp(Track.Min.X, Track.Max.X, Math.Clamp(fill, 0, 1)) },
                },
            }
        );
        Add("Fill", Fill, 0, filled);
        // Tests the unclamped fill, so anything from 1 upwards lights the star.
        Add(
            fill >= 1 ? "Bright Star" : "Dark Star",
            (fill >= 1 ? Controls.GoldStar : Controls.EmptyStar).Fitted(IconSide, IconSide),
            102,
            bars
        );
        // PartOf clamps the zone, so a number out of range still gives the first or last part.
        Add("Next Part", RocketModel.PartOf(zone).Fitted(0.8f, IconSide), 166, bars);
    }

    /// <summary>The rocket's parts in a row, those still to be won as shadows.</summary>
    public void ShowParts(int won)
    {
        bars.DestroyChildren();
        // Parts stand 60 pixels apart from -76 on. With won at 2, zones 1 and 2 are opaque and the
        // rest faint; at 0 all are faint.
        for (var zone = 1; zone <= PartCount; zone++)
            Add($"Part {zone}", RocketModel.PartOf(zone).Fitted(IconSide, IconSide), -136 + zone * 60, bars).Opacity =
                zone <= won ? 1 : 0.2f;
    }

    public void ShowJourneysEnd()
    {
        bars.DestroyChildren();
        // The sprite is drawn off its origin, so the pivot is moved to its middle before it is
        // placed.
        Add("Whole Rocket", WholeRocket.WithPivot(0.5f, 0.5f).Fitted(1.3f, 0.72f), -10, bars);
        Add("Moon", Moon, 130, bars);
    }

    private static void DrawMapBadge(Sketch s)
    {
        // Shifts all the shapes below to the photo's lower right; the shift lasts until the method
        // ends.
        using var _ = s.At(36, 32);
        s.Bold(
            Polygon(-18, -12, -6, -16, 6, -12, 18, -16, 18, 12, 6, 16, -6, 12, -18, 16),
            Paints.Water.Light(0.4f),
            2
        );
        s.Flat(Puffs(-8, 4, 6, 8, -4, 7), Paints.Leaves);
        s.Flat(Disc(8, -4, 3), Paints.Cherry);
    }

    /// <summary>
    /// Places a sprite x stage pixels from its parent's origin, level with it, and returns the new
    /// object so that callers can nest or fade it.
    /// </summary>
    private static SceneObject Add(string name, Sprite sprite, float x, SceneObject parent) =>
        new SceneObject(name, parent) { LocalPosition = Drawn.Step(x, 0) }
            .Add(new SpriteRenderer { Sprite = sprite })
            .Owner;
}
