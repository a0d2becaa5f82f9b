using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A cake of three tiers. All of it is drawn about the middle of the plate on which it stands.</summary>
public static class TieredCake
{
    private const float TierHeight = 88;

    /// <summary>A low table with the empty plate.</summary>
    public static readonly Sprite Table = Drawn.Sprite(
        "cake table",
        s =>
        {
            s.Shadow(0, 98, 200);
            s.Bold(Box(112, 30, 26, 68, 8).Paired, Timber.Dark(0.2f), 5);
            s.Bold(Box(-190, 12, 380, 30, 14), Timber, 7);
            s.Bold(Oval(0, 4, 160, 14), Ink.White, 5);
        }
    );

    /// <summary>One of three, from the bottom up.</summary>
    public static void Tier(this Sketch s, int tier)
    {
        var (reach, bottom) = (128 - 34 * tier, -TierHeight * tier);
        s.Bold(
            Box(-reach, bottom - TierHeight, 2 * reach, TierHeight, 14),
            ((Ink[])[Rose, Linen, Mint.Light(0.3f)])[tier],
            7
        );
        var icing = Box(-reach, bottom - TierHeight, 2 * reach, 24, 12);
        var drips = 7 - 2 * tier;
        for (var drip = 0; drip < drips; drip++)
            icing += Box(
                (reach - 14f) * (2f * drip / (drips - 1) - 1) - 12,
                bottom - TierHeight,
                24,
                36 + 14 * (drip % 2),
                12
            );
        s.Flat(icing, tier == 1 ? Rose.Light(0.3f) : Ink.White);
    }
}
