/*
 * Draws the branch and the rope, both centred on x 0 and running from -660 to 660, with the middle
 * stretch almost level and the ends raised.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Kit.Options;

/// <summary>What options hang from. Each reaches right across the stage.</summary>
internal static class Supports
{
    public static readonly Sprite Branch = Drawn.Sprite(
        "branch",
        s =>
        {
            s.Line("M-660-22Q-480 4-300-4T0-2T300-5T660-26", new Ink(Palette.Brown).Dark(0.2f), 26);
            s.Line("M-660-26Q-480 0-300-8T0-6T300-9T660-30", new Ink(Palette.Brown), 16);
            // Sixteen leaves, 80 apart, tilt to alternate sides. They rise with the branch: at x
            // 600 the lift is 12, at 40 the whole-number division makes it 0.
            for (var (x, side) = (-600, 1); x <= 600; (x, side) = (x + 80, -side))
                s.Solid(
                    Forms.Oval(0, 0, 30, 13).Turned(side * 35).Moved(x, -26 - Math.Abs(x) / 50),
                    new Ink(Palette.Green)
                );
        }
    );

    public static readonly Sprite Rope = Drawn.Sprite(
        "rope",
        s =>
        {
            s.Line("M-660-40Q-480 0-300 0H300Q480 0 660-40", new Ink(Palette.Brown), 9);
            s.Line("M-660-41Q-480-1-300-1H300Q480-1 660-41", new Ink(Palette.Paper), 4);
        }
    );
}
