/*
 * Draws a domed saucer and its pilots, both at 250 by 200. Hull hands its measures to the shared
 * Saucer drawing, while Pilot builds a face from one number.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A flying saucer, and the aliens who sit under its dome.</summary>
public static class SaucerArt
{
    /// <summary>
    /// The length limits Pilot to 0, 1 and 2. Any other number throws when its drawing runs.
    /// </summary>
    private static readonly Ink[] Skins = [Paints.Grass, Paints.Water, Paints.Rose];

    public static readonly Sprite Hull = Composed.Drawn(
        "saucer with a dome",
        250,
        200,
        s => s.Saucer(0, 48, 236, 140, 126, Paints.Lilac)
    );

    /// <summary>Green, blue or pink, from 0. Each has one eye more than the last.</summary>
    public static Sprite Pilot(int alien) =>
        Composed.Drawn(
            $"alien {alien}",
            250,
            200,
            s =>
            {
                var (skin, eyes) = (Skins[alien], alien + 1);
                s.Line("M-16-44L-26-66M16-44L26-66", skin, 6);
                s.Bold(Disc(26, -68, 8).Paired, Paints.Lemon, 1);
                s.Bold(Arch(0, 36, 96, 88), skin, 4);
                for (var eye = 0; eye < eyes; eye++)
                {
                    // Centres the row, 27 apart: three eyes land at -27, 0 and 27, two at -13.5
                    // and 13.5. Dividing by 2f keeps the half.
                    var x = 27 * (eye - (eyes - 1) / 2f);
                    s.Flat(Disc(x, -18, 12), Ink.White);
                    s.Flat(Disc(x, -16, 6), Ink.Dusk);
                }
                s.Line("M-14 3Q0 15 14 3", Ink.Dusk, 4);
            }
        );
}
