using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Backdrops;

/// <summary>
/// A small part of a place that moves: drawn about its own origin, and put at (X, Y) in stage pixels.
/// </summary>
public sealed record Ornament(Action<Sketch> Draw, float X, float Y, Motion Motion)
{
    /// <summary>What a child could take it for, such as a cloud.</summary>
    public IReadOnlyList<Thing> Shows { get; init; } = [];
}

/// <summary>A slow movement that repeats every <paramref name="Period"/> seconds.</summary>
public readonly record struct Motion(float Period)
{
    /// <summary>How far it swings to either side of its place, in stage pixels.</summary>
    public Vector2 Wander { get; init; }

    /// <summary>How far it travels, in stage pixels with y down, before it fades and starts again.</summary>
    public Vector2 Travel { get; init; }

    /// <summary>How many degrees it leans to either side.</summary>
    public float Sway { get; init; }

    /// <summary>Whole turns in one period, clockwise.</summary>
    public int Turns { get; init; }

    /// <summary>How much of its opacity it loses at its dimmest.</summary>
    public float Dimming { get; init; }
}
