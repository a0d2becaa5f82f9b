/*
 * Draws a candy machine and its gumballs in the hue the caller asks for. Both methods paint from
 * back to front about their own (0, 0), and return a new object at each call.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Candy, and the machines that give it.</summary>
public static class Sweets
{
    public static Sprite GlobeMachine(Hue hue) =>
        Drawn.Sprite(
            $"{hue} candy machine",
            s =>
            {
                var paint = new Ink(hue.Color);
                s.Shadow(0, 0, 120);
                s.Bold(Disc(0, -384, 162), 0xE8F8FF, 10);
                s.Bold(Polygon(-80, -226, 80, -226, 104, 0, -104, 0).Rounded(12), paint, 10);
                // The collar, from -244 to -214, covers the seam where the globe, which reaches
                // down to -384 + 162 = -222, runs behind the base.
                s.Bold(Box(-96, -244, 192, 30, 12) + Box(-60, -562, 120, 26, 13), paint.Dark(0.15f), 4);
                s.Flat(Arch(0, -12, 92, 76), Ink.Dusk);
            }
        );

    public static Holder Gumball(Hue hue) =>
        new(
            $"{hue} gumball",
            160,
            160,
            Composed.Around(0, 0, 104, 96),
            s =>
            {
                s.Bold(Disc(0, 0, 76), new Ink(hue.Color).Light(0.55f), 5);
                s.Flat(Oval(0, 0, 16, 8).Turned(-40).Moved(-42, -48), Ink.White.Alpha(0.8f));
            }
        );
}
