using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Props;

/// <summary>What shines.</summary>
public static class Lights
{
    /// <summary>Light around a thing that the child is to notice, or has found.</summary>
    /// <param name="ink">Yellow, unless told otherwise.</param>
    public static Sprite Halo(float radius, Ink? ink = null)
    {
        var light = ink ?? Paints.Lemon;
        return Composed.Drawn($"{light.Value} halo", 2 * radius, 2 * radius, s => s.Glow(0, 0, radius, light));
    }
}
