using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Props;

/// <summary>What lies at the quay.</summary>
public static class HarbourArt
{
    /// <summary>Its pivot is the middle of its deck.</summary>
    public static readonly Sprite Ferry = Drawn.Sprite("ferry", s => s.Freighter(5, -8, 570, new Ink(Palette.Red)));
}
