using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Keepsakes;

/// <summary>A stall under a striped awning. Its pivot is on the ground, and its goods stand on its counter.</summary>
internal static class Stall
{
    /// <summary>How high the counter is, in units.</summary>
    public const float Counter = 1.25f;

    public static Sprite In(Hue hue) =>
        Drawn.Sprite(
            $"{hue} stall",
            s =>
            {
                const float Stripe = 80;
                var (wood, cloth) = (new Ink(Palette.Wood), new Ink(hue.Color));
                s.Shadow(0, 0, 380);
                s.Flat(Box(-336, -370, 672, 280), new Ink(Palette.Paper));
                s.Bold(Box(328, -370, 18, 370, 4).Paired, wood.Dark(0.2f), 4);
                s.Bold(Box(-350, -92, 700, 92, 8), cloth.Light(0.35f), 8);
                s.Bold(Box(-364, -100, 728, 22, 8), wood, 4);
                for (var stripe = 0; stripe < 9; stripe++)
                {
                    var left = (stripe - 4.5f) * Stripe;
                    s.Bold(
                        Box(left, -416, Stripe, 44) + Oval(left + Stripe / 2, -372, Stripe / 2, 22),
                        stripe % 2 == 0 ? cloth : Ink.White,
                        3
                    );
                }
            }
        );
}
