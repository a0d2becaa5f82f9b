/*
 * Draws a planter as one sprite: a shadow and a pair of posts first, then each shelf from the top
 * down, with its foliage, stalks and leaves, and last its board. Later shapes cover earlier ones,
 * so the order of the calls matters.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Strawberries;

/// <summary>Shelves of strawberry plants, one above the other. Its pivot is the middle of the crop.</summary>
public static class StrawberryPlanter
{
    private const int Step = 106;

    /// <param name="ground">How far its feet are below the middle, in pixels.</param>
    public static Sprite Of(int shelves, int ground) =>
        Drawn.Sprite(
            $"planter with {shelves} shelves",
            s =>
            {
                // Centres the rows on the pivot: three shelves give -106, 0 and 106, two give -53
                // and 53.
                var top = -Step * (shelves - 1) / 2;
                s.Shadow(0, ground, 170);
                // The posts start 32 above the top row and end at the feet, whatever the number of
                // shelves.
                s.Bold(Box(150, top - 32, 18, ground - top + 32, 6).Paired, Paints.Bark, 3);
                for (var shelf = 0; shelf < shelves; shelf++)
                {
                    var y = top + Step * shelf;
                    var plants = Puffs(-120, y, 46, -60, y - 4, 48, 0, y, 48, 60, y - 4, 48, 120, y, 46);
                    s.Solid(plants, Paints.Leaves, 15);
                    using (s.Within(plants))
                        for (var x = -162; x <= 162; x += 54)
                        {
                            s.Line($"M{x} {y}V{y + 40}", Paints.Leaves.Dark(0.2f), 4);
                            s.Flat(
                                Leaf(x, y + 8, 34, 0, 0.5f)
                                    + Leaf(x, y + 5, 26, -100, 0.5f)
                                    + Leaf(x, y + 5, 26, 100, 0.5f),
                                Paints.Leaves.Light(0.25f)
                            );
                        }
                    // Drawn after the stalks, which end at y + 40, so that the board's edge at y +
                    // 34 hides their feet.
                    s.Bold(Box(-174, y + 34, 348, 26, 6), Paints.Timber, 4);
                }
            }
        );
}
