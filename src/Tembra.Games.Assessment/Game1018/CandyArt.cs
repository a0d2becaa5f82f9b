/*
 * Draws the candy machine, the candies that fill it, its switch and the bag, each once as a shared
 * sprite. Machine and Filling are drawn to the same coordinates, with the jars centred at 194 to
 * either side, so the scene must place both at one point.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game1018;

/// <summary>The candy machine and what it fills.</summary>
internal static class CandyArt
{
    /// <summary>Two glass jars on a cabinet with a spout, standing on its pivot.</summary>
    public static readonly Sprite Machine = Drawn.Sprite(
        "candy machine",
        s =>
        {
            s.Shadow(0, 0, 380);
            s.Bold(Box(24, -536, 340, 310, 44).Paired, 0x7DBBEE, 4);
            s.Bold(Box(84, -566, 220, 36, 14).Paired, Paints.Cherry, 4);
            s.Line("M-340-420V-480Q-340-510-310-512M48-420V-480Q48-510 78-512", Ink.White, 8);
            s.Bold(Box(-384, -236, 768, 236, 26), Paints.Rose, 10);
            s.Bold(Box(-396, -246, 792, 30, 14), Paints.Cherry, 4);
            s.Flat(Arch(0, -8, 176, 186), Paints.Rose.Dark(0.4f));
            s.Bold(Polygon(-36, -200, 36, -200, 20, -164, -20, -164).Rounded(4), Paints.Stone, 3);
        }
    );

    /// <summary>Candies for both jars of the machine, to lie over it.</summary>
    public static readonly Sprite Filling = Drawn.Sprite(
        "candies in two jars",
        s =>
        {
            // Runs on through both jars, so the second goes on with the colours where the first
            // left off.
            var candy = 0;
            foreach (var jar in (int[])[-194, 194])
                for (var row = 0; row < 4; row++)
                for (var place = row % 2 - 4; place <= 4; place += 2)
                {
                    using var _ = s.At(jar + 31 * place, -281 - 46 * row, 1, row % 2 == 0 ? 35 : -35);
                    var ink = Paints.Bright(3 * candy++);
                    s.Bold(Polygon(14, 0, 37, -14, 37, 14).Rounded(3).Paired, ink.Light(0.6f), 2);
                    s.Bold(Disc(0, 0, 22), ink, 4);
                }
        }
    );

    public static readonly Sprite Switch = Drawn.Sprite(
        "switch",
        s =>
        {
            s.Bold(Disc(0, 0, 74), Paints.Linen, 6);
            s.Bold(Disc(0, 0, 56), Paints.Cobalt, 8);
            s.Flat(Polygon(0, -36, 28, -4, 10, -4, 10, 30, -10, 30, -10, -4, -28, -4).Rounded(3), Ink.White);
        }
    );

    public static readonly Sprite Bag = Drawn.Sprite(
        "candy bag",
        s =>
        {
            var bag = Polygon(-60, -52, 60, -52, 52, 56, -52, 56).Rounded(6);
            s.Bold(bag, Paints.Linen, 5);
            // The stripes run past the top and bottom of the bag, and are cut to its outline here.
            using (s.Within(bag))
                s.Line("M-38-60V64M0-60V64M38-60V64", Paints.Mint, 16);
        }
    );
}
