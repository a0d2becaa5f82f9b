using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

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

    /// <summary>A knife and a fork, on two posts that stand on the awning.</summary>
    public static readonly Sprite Sign = Drawn.Sprite(
        "sign of the burger stand",
        s =>
        {
            s.Bold(Box(22, 30, 10, 34, 3).Paired, Bark, 2);
            s.Bold(Disc(0, 0, 50), Cherry, 5);
            s.Flat(Disc(0, 0, 40), Linen);
            s.Line("M-14-24V26M-23-24V-8Q-23 0-14 0T-5-8V-24", Steel, 6);
            s.Flat(Curve("M12-27Q26-18 23 4H12Z"), Steel);
            s.Line("M15-24V26", Steel, 6);
        }
    );
}
