using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A standing board with five pegs for tools.</summary>
public static class ToolArt
{
    public const float PegStep = 1.75f;

    public static readonly Sprite Pegboard = Composed.Drawn(
        "tool board",
        760,
        420,
        s =>
        {
            var wood = new Ink(Palette.Wood);
            s.Bold(Box(290, 90, 24, 116, 6).Paired, wood.Dark(0.3f), 4);
            s.Bold(Box(-374, -116, 748, 232, 18), wood.Dark(0.2f), 6);
            s.Flat(Box(-360, -102, 720, 204, 10), wood.Light(0.65f));
            for (var peg = -2; peg <= 2; peg++)
                s.Bold(Disc(peg * PegStep * Screen.PixelsPerUnit, -16, 8), new Ink(Palette.Gray), 2);
        }
    );
}
