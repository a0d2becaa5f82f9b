using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A flying saucer, and the aliens who sit under its dome.</summary>
public static class SaucerArt
{
    private static readonly Ink[] Skins = [Paints.Grass, Paints.Water, Paints.Rose];

    public static readonly Sprite Hull = Composed.Drawn(
        "saucer with a dome",
        250,
        200,
        s =>
        {
            s.Flat(Arch(0, 34, 140, 126), Ink.White.Alpha(0.25f));
            s.Edge(Arch(0, 34, 140, 126), Ink.White.Alpha(0.7f), 4);
            s.Bold(Oval(0, 70, 56, 22), Paints.Steel, 3);
            s.Bold(Oval(0, 48, 118, 30), Paints.Lilac, 7);
            s.Flat(Disc(72, 46, 9).Paired + Disc(26, 54, 9).Paired, Paints.Lemon);
        }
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
                    var x = 27 * (eye - (eyes - 1) / 2f);
                    s.Flat(Disc(x, -18, 12), Ink.White);
                    s.Flat(Disc(x, -16, 6), Ink.Dusk);
                }
                s.Line("M-14 3Q0 15 14 3", Ink.Dusk, 4);
            }
        );
}
