using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Props;

public static class OrchardArt
{
    /// <summary>Without fruit, and with its pivot on the ground.</summary>
    public static readonly Sprite LemonTree = Drawn.Sprite(
        "lemon tree",
        s => s.BroadTree(0, 0, 416, height: 445, crown: 311, Paints.Evergreen)
    );
}
