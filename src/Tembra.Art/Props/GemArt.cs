/*
 * Draws a rock with a dark hollow, standing on y = 0, and builds a Holder for a numbered chest
 * with a pale label behind the area given to Composed.Around.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

public static class GemArt
{
    /// <summary>A rock with a hollow in it, with its pivot on the ground.</summary>
    public static readonly Sprite Cave = Drawn.Sprite(
        "rock with a hollow",
        s =>
        {
            s.Bold(Curve("M-164 0Q-176-200-126-330Q-70-410 10-404Q110-396 146-300Q172-170 164 0Z"), 0x8C79C9, 14);
            s.Flat(Box(-134, -300, 268, 214, 56), 0x33234F);
        }
    );

    public static Holder Chest(Hue hue) =>
        new(
            $"{hue} numbered chest",
            170,
            160,
            Composed.Around(0, 28, 70, 64),
            s =>
            {
                s.ClosedChest(0, 74, 160, 100, Paints.Bark);
                // Spans y from -10 to 66, so its middle is 28, as passed to Composed.Around; move
                // both together.
                s.Flat(Box(-44, -10, 88, 76, 14), Paints.Linen);
            }
        );
}
