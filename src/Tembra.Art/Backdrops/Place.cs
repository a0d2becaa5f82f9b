using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Art.Backdrops;

/// <summary>
/// A view that fills the stage: its still picture, and the ornaments that move in front of it. What is painted first is
/// far or flat, so that the middle stays calm; whatever else stands there is a landmark.
/// </summary>
public sealed record Place(Action<Sketch> Paint, IReadOnlyList<Ornament> Ornaments)
{
    /// <summary>From back to front.</summary>
    public IReadOnlyList<Landmark> Landmarks { get; init; } = [];

    /// <summary>What lies in front of the landmarks, such as leaves in the lower corners.</summary>
    public Action<Sketch> Near { get; init; } = _ => { };

    /// <summary>Where things may stand, but for any water there and for the banks, which rise above it.</summary>
    public Bounds Ground { get; init; } = Band(Terrain.Horizon, Screen.Height);

    /// <summary>Whether the ground rises at both sides.</summary>
    public bool HasBanks { get; init; }

    /// <summary>The height of a worktop along the wall, on which small things may stand.</summary>
    public float? Worktop { get; init; }

    /// <summary>Where a shelf may hang. There is none out of doors.</summary>
    public Bounds? Wall { get; init; }

    /// <summary>A board of its own, on which a question can be shown. It is the one landmark in the middle.</summary>
    public Bounds? Board { get; init; }

    /// <summary>Where a boat may float.</summary>
    public Bounds? Water { get; init; }

    /// <summary>
    /// The lanes of a road, from the farthest to the nearest. Traffic keeps to them, and nobody stands there.
    /// </summary>
    public IReadOnlyList<Bounds> Lanes { get; init; } = [];

    /// <summary>The middle tone of the ground, from which what stands there must differ.</summary>
    public Ink Behind { get; init; } = Ink.White;

    /// <summary>The height at which the ground ends there, and a wall or the distance begins.</summary>
    public float FarEdge(float x)
    {
        var level = Screen.ToPixels(Ground.Max).Y;
        var across = Math.Clamp(Screen.ToPixels(new Vector2(x, 0)).X, 0, Screen.Width);
        return HasBanks ? Drawn.OnStage(across, Terrain.GroundEdge(across, level, banks: true)).Y : Ground.Max.Y;
    }

    /// <summary>Whether there is dry ground under a foot at that point.</summary>
    public bool Carries(Vector2 foot) =>
        foot.Y <= FarEdge(foot.X)
        && !(Water is { } pond && ((foot - pond.Center) / (pond.Size / 2)).LengthSquared() < 1);

    /// <summary>Whether there is wall enough to hang something on whose lower edge is at that height.</summary>
    public bool Hangs(float lowest) => Wall is { } wall && lowest >= wall.Min.Y;

    /// <summary>The whole width of the stage between two heights, given in pixels from its top.</summary>
    public static Bounds Band(float top, float bottom) => Area(0, top, Screen.Width, bottom);

    /// <summary>A part of the stage, given in pixels from its upper left corner.</summary>
    public static Bounds Area(float left, float top, float right, float bottom) =>
        Bounds.Of(Drawn.OnStage(left, top), Drawn.OnStage(right, bottom));

    /// <summary>All that is still.</summary>
    public void PaintWhole(Sketch s)
    {
        Paint(s);
        foreach (var landmark in Landmarks)
            landmark.Draw(s);
        Near(s);
    }

    /// <summary>The same place with those of its landmarks and ornaments that are wanted.</summary>
    public Place Keeping(Func<Landmark, bool> landmark, Func<Ornament, bool> ornament) =>
        this with
        {
            Landmarks = [.. Landmarks.Where(landmark)],
            Ornaments = [.. Ornaments.Where(ornament)],
        };
}
