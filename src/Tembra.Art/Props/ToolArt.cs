/*
 * Draws one wooden board on two legs and offers it with pegs or bare. Both sprites come from the
 * same method, so their boards match in size and place.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A standing board for tools.</summary>
public static class ToolArt
{
    /// <summary>
    /// World units between neighbouring pegs, turned into pixels when they are drawn. Board takes 2
    /// from the index, so five pegs sit centred, from -3.5 to 3.5 units; another count would sit
    /// off centre.
    /// </summary>
    public const float PegStep = 1.75f;

    /// <summary>With five pegs.</summary>
    public static readonly Sprite Pegboard = Board("tool board", pegs: 5);

    /// <summary>For the outlines of tools.</summary>
    public static readonly Sprite ShadowBoard = Board("tool board without pegs", pegs: 0);

    private static Sprite Board(string name, int pegs) =>
        Composed.Drawn(
            name,
            760,
            420,
            s =>
            {
                var wood = new Ink(Palette.Wood);
                s.Bold(Box(290, 90, 24, 116, 6).Paired, wood.Dark(0.3f), 4);
                s.Bold(Box(-374, -116, 748, 232, 18), wood.Dark(0.2f), 6);
                s.Flat(Box(-360, -102, 720, 204, 10), wood.Light(0.65f));
                for (var peg = 0; peg < pegs; peg++)
                    s.Bold(Disc((peg - 2) * PegStep * Screen.PixelsPerUnit, -16, 8), new Ink(Palette.Gray), 2);
            }
        );
}
