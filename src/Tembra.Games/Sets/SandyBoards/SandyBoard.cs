/*
 * Lays a patch of sand, centred and unscaled, on a board from the stage's furniture.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.SandyBoards;

/// <summary>A board with a patch of sand on it, on which animals of the beach play.</summary>
public static class SandyBoard
{
    /// <summary>
    /// Taken once from the width and once from the height, so a rim of 16 stays bare on each side.
    /// </summary>
    private const int Rim = 32;

    public static Sprite Of(Stage stage, int width, int height) =>
        Mounting.Compose(stage.Furniture.Board(width, height), Sand(width - Rim, height - Rim), 1, Vector2.Zero);

    private static Sprite Sand(int width, int height) =>
        Composed.Drawn(
            "patch of sand",
            width,
            height,
            s =>
            {
                // The origin is the centre: a width of 200 runs from -100 to 100, its grains from
                // -92 to 92.
                var (x, y) = (width / 2f, height / 2f);
                s.Fade(Forms.Box(-x, -y, width, height, 3), Paints.Sand.Light(0.6f), Paints.Sand.Light(0.3f));
                foreach (var (left, top, size) in Scatter.Over(40, 8 - x, 8 - y, x - 8, y - 8))
                    s.Flat(Forms.Oval(left, top, 3 * size, 2 * size), Paints.Sand.Dark(0.12f));
            }
        );
}
