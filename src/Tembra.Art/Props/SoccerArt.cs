/*
 * Draws a soccer goal from back to front: shadow, pale netting, then the frame, which covers the
 * ends of the strings.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

public static class SoccerArt
{
    public static readonly Sprite Goal = Drawn.Sprite(
        "soccer goal",
        s =>
        {
            s.Shadow(0, 0, 130);
            s.Flat(Box(-110, -150, 220, 146), Ink.White.Alpha(0.3f));
            for (var x = -88; x <= 88; x += 22)
                s.Line($"M{x}-150V-4", Ink.White, 2);
            // Strings run from 18 to 128 above the ground; the next would fall on the crossbar at
            // 150.
            for (var y = 18; y < 150; y += 22)
                s.Line($"M-110-{y}H110", Ink.White, 2);
            s.Bold(Tube("M-110 0V-150H110V0", 12), Ink.White, 2);
        }
    );
}
