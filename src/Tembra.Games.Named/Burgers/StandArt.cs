using Tembra.Art.Backdrops.Scenery;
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
        s =>
        {
            s.Shadow(0, 74, 440);
            s.Flat(Box(-410, -290, 820, 290), Linen.Alpha(0.75f));
            s.Bold(Tube("M-410-290V70M410-290V70", 16), Bark, 4);
            s.Bold(Box(-410, 8, 820, 56, 6), Mint, 6);
            s.Bold(Box(-424, -6, 848, 22, 10), Timber, 4);
            s.Bold(Polygon(-420, -296, -380, -336, 380, -336, 420, -296).Rounded(3), Cherry, 5);
            s.Awning(0, -296, 28, Cherry);
        }
    );

    public static readonly Sprite Blanket = Drawn.Sprite("blanket", s => s.Blanket(0, 0, 840, 112, Cobalt));

    public static readonly Sprite Plate = Drawn.Sprite(
        "plate",
        s =>
        {
            s.Bold(Oval(0, 0, 68, 24), Ink.White, 4);
            s.Edge(Oval(0, -1, 48, 14), Stone.Light(0.4f), 3);
        }
    );
}
