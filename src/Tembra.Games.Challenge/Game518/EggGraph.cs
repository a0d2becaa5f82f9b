/*
 * Draws the graph for the egg tests and works out where things belong on it. Board, WholeEgg and
 * CrackedEgg are sprites made once, while Label and CellAt turn a side and a row into scene
 * positions. Both use the Column, Cell and Foot sizes that Board is drawn with, so labels and eggs
 * stay inside their boxes when a size changes. Rows follows TapsPerHalf, which leaves room for an
 * egg from each tap.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game518;

/// <summary>A graph of two columns, each with its picture at the foot and a cell for every egg that cracks.</summary>
internal static class EggGraph
{
    private const int Cell = 62;
    private const int Column = 104;
    private const int Foot = 92;
    private const int Rows = Game_518ChallengeController.TapsPerHalf;

    /// <summary>Where the columns' dividing line meets their foot.</summary>
    public static readonly Vector2 Origin = new(0, 0.2f);

    /// <summary>
    /// In drawing units y grows downwards and 0 is the top of the foot: five rows of 62 reach up to
    /// -310, and the foot down to 92.
    /// </summary>
    public static readonly Sprite Board = Drawn.Sprite(
        "egg graph",
        s =>
        {
            s.Bold(Box(70, 0, 18, 190, 4).Paired, Paints.Bark, 3);
            s.Bold(
                Box(-Column - 14, -Rows * Cell - 14, 2 * Column + 28, Rows * Cell + Foot + 28, 16),
                Paints.Timber,
                5
            );
            s.Flat(Box(-Column, -Rows * Cell, 2 * Column, Rows * Cell), 0xD6F0FF);
            s.Flat(Box(-Column, 0, 2 * Column, Foot), Paints.Linen);
            for (int row = 1; row < Rows; row++)
                s.Line($"M{-Column} {-row * Cell}H{Column}", Ink.White, 3);
            s.Line($"M0 {-Rows * Cell}V{Foot}M{-Column} 0H{Column}", Ink.Dusk, 4);
        }
    );

    public static readonly Sprite WholeEgg = Egg(isCracked: false);
    public static readonly Sprite CrackedEgg = Egg(isCracked: true);

    /// <summary>
    /// Side -1 gives x = -52 and side 1 gives 52, the middles of the two columns, and y = 46 is
    /// half the foot's height.
    /// </summary>
    public static Vector2 Label(int side) => Origin + Drawn.Step(side * Column / 2, Foot / 2);

    /// <param name="side">-1 for the left column and 1 for the right.</param>
    public static Vector2 CellAt(int side, int row) => Origin + Drawn.Step(side * Column / 2, -(row + 0.5f) * Cell);

    private static Sprite Egg(bool isCracked) =>
        Drawn.Sprite(
            isCracked ? "cracked test egg" : "test egg",
            s =>
            {
                s.Bold(
                    Curve("M0-46C22-46 36-12 36 10C36 34 20 46 0 46S-36 34-36 10C-36-12-22-46 0-46Z"),
                    Paints.Linen,
                    6
                );
                // Both eggs share the shell above; only the cracked one goes on to the yolk and
                // the zigzag.
                if (!isCracked)
                    return;
                s.Bold(Oval(8, 16, 15, 17), Paints.Lemon, 2);
                s.Line("M-34-4L-18 8L-6-10L8 6L20-10L34 0", Ink.Dusk, 5);
            }
        );
}
