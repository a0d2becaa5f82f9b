/*
 * Draws the two backdrops of the star sequence in code: the plate behind the child's portrait and
 * slots, and the sky inside the closing wipe. Both are sketched around a centred origin, and later
 * shapes cover earlier ones, so the order of the calls is part of the picture.
 */
using Tembra.Art;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.App.Framework.Stars;

/// <summary>The pictures of the star sequence.</summary>
internal static class StarArt
{
    public const float PlateWidth = 216;
    public const float PlateHeight = 60;

    /// <summary>
    /// The canvas leaves 4 at each side and 5 above and below, so the shadow, moved by 3, still
    /// fits: 30 + 3 = 33 of 35.
    /// </summary>
    public static readonly Sprite Plate = Composed.Drawn(
        "star plate",
        PlateWidth + 8,
        PlateHeight + 10,
        s =>
        {
            var plate = Box(-PlateWidth / 2, -PlateHeight / 2, PlateWidth, PlateHeight, PlateHeight / 2);
            s.Flat(plate.Moved(0, 3), Ink.Dusk.Alpha(0.25f));
            s.Fade(plate, 0x6B4FC8, 0x4A3399);
            s.Edge(plate, Ink.White, 4);
            // Centred at x = -108 + 30 + 2 = -76, with a diameter of 48. StarView's Portrait
            // (-0.95) and PortraitSize (0.6) match this at 80 to 1, so change them together.
            s.Flat(Disc(-PlateWidth / 2 + PlateHeight / 2 + 2, 0, 24), new Ink(Palette.Sky).Light(0.5f));
        }
    );

    public static readonly Sprite NightSky = Composed.Drawn(
        "night sky",
        Screen.Width,
        Screen.Height,
        s =>
        {
            using var corner = s.At(-Screen.Width / 2f, -Screen.Height / 2f);
            s.Fade(Box(0, 0, Screen.Width, Screen.Height), 0x17103F, 0x32227A, 0x6A3FA8);
            s.Glow(640, 320, 380, new Ink(Palette.Gold).Alpha(0.22f));
            s.Glow(1120, 620, 340, new Ink(Palette.Pink).Alpha(0.2f));
            s.Glow(150, 560, 300, new Ink(Palette.Sky).Alpha(0.18f));
            // The fixed seed repeats the same scatter; another draw from the dice inside the loop
            // would rearrange it.
            var dice = new Random(3);
            for (int star = 0; star < 110; star++)
            {
                var (x, y) = (dice.Next(Screen.Width), dice.Next(Screen.Height));
                // Upper limits are exclusive: every sixth star has four points and a size of 8 to
                // 14, the others are discs of 1 to 3.
                s.Flat(
                    star % 6 == 0 ? Star(x, y, dice.Next(8, 15), points: 4, waist: 0.3f) : Disc(x, y, dice.Next(1, 4)),
                    Ink.White.Alpha(0.45f + dice.NextSingle() / 2)
                );
            }
            s.Glow(190, 170, 150, Ink.White.Alpha(0.25f));
            s.Solid(Disc(190, 170, 72) - Disc(226, 146, 62), 0xFFF1B8, 6);
            s.Put(RingedPlanet, 1080, 250, degrees: -16);
            s.Solid(Disc(300, 470, 28), new Ink(Palette.Teal), 7);
            s.Flat(
                Puffs(20, 830, 130, 190, 850, 120, 340, 880, 110, 940, 885, 110, 1090, 850, 125, 1260, 820, 135),
                Ink.White.Alpha(0.16f)
            );
        }
    );

    private static void RingedPlanet(Sketch s)
    {
        var ring = Oval(0, 0, 112, 28) - Oval(0, -2, 86, 17);
        s.Flat(ring, 0xFFD98A);
        s.Solid(Disc(0, 0, 60), new Ink(Palette.Orange), 12);
        // Repaints only the ring's front half over the planet; the box is wider and deeper than
        // the ring, so it cuts only at y = 0.
        using var front = s.Within(Box(-120, 0, 240, 40));
        s.Flat(ring, 0xFFE7AE);
    }
}
