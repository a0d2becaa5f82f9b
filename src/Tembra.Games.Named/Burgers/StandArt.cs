using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;

namespace Tembra.Games.Named.Burgers;

/// <summary>The burger stand in the orchard.</summary>
internal static class StandArt
{
    /// <summary>Awning, posts and the bench of the guests. Its pivot is the middle of the seat.</summary>
    public static readonly Sprite Booth = Drawn.Sprite(
        "booth",
        s => s.MarketStall(0, 74, 836, height: 410, Cherry, 80)
    );

    public static readonly Sprite Blanket = Drawn.Sprite("blanket", s => s.Blanket(0, 0, 840, 112, Cobalt));

    public static readonly Sprite Plate = Drawn.Sprite(
        "plate",
        s =>
        {
            s.Plate(0, 0, 136, 48);
        }
    );
}
