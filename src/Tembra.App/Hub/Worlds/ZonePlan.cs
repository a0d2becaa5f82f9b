using Tembra.Art.Backdrops;
using Tembra.Art.Sketching;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Worlds;

/// <summary>How a world looks, and what its host says there.</summary>
public sealed record ZonePlan(Zone Zone, Realm Realm, Backdrop Backdrop)
{
    public required Action<Sketch, Ink> Door { get; init; }

    /// <summary>The height on the stage at which the doors stand, in pixels.</summary>
    public float DoorLevel { get; init; } = 590;

    /// <summary>The seconds from the choice of a door until it sparkles.</summary>
    public double DoorSparkleDelay { get; init; }

    /// <summary>A prop's sound joins those that still ring, instead of cutting them off.</summary>
    public bool SoundsOverlap { get; init; }

    /// <summary>When time runs out while the host speaks, the child gets a last moment to choose afterwards.</summary>
    public bool GivesLastChance { get; init; } = true;

    /// <summary>Said once, when the child first arrives.</summary>
    public required Line Welcome { get; init; }

    /// <summary>One of these opens every later visit.</summary>
    public required Line[] Greetings { get; init; }

    /// <summary>One of these answers a tap on the host.</summary>
    public required Line[] Chat { get; init; }
}
