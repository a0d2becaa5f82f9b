/*
 * Makes three building blocks as things with an English and a Spanish name, and a heap of the same
 * blocks. Both go through Draw, which puts a sign on a coloured box, so a block looks alike in the
 * heap and alone. The heap names hue and sign again, so a changed pairing has to be changed there
 * too.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Building blocks. Each colour bears a sign of its own, so that colour is never the only cue.</summary>
public static class ToyBlocks
{
    /// <summary>
    /// The signs have to stay above the blocks: static fields are set in the order written, and a
    /// block made earlier would receive a form without a path.
    /// </summary>
    private static readonly Form Dot = Disc(0, 0, 22);
    private static readonly Form Spark = Star(0, 2, 28);
    private static readonly Form Roof = Polygon(0, -24, 26, 20, -26, 20);

    public static readonly Thing Blue = Block(Hue.Blue, Dot);
    public static readonly Thing Yellow = Block(Hue.Yellow, Spark);
    public static readonly Thing Red = Block(Hue.Red, Roof);

    /// <summary>What is left of a tower that somebody has knocked down.</summary>
    public static Sprite ToppledTower =>
        Drawn.Sprite(
            "toppled tower",
            s =>
            {
                s.Flat(Oval(10, 82, 190, 14), Ink.Dusk.Alpha(0.16f));
                s.Put(block => Draw(block, Hue.Blue, Dot), -104, 41);
                s.Put(block => Draw(block, Hue.Yellow, Spark), -100, -38, 1, 5);
                s.Put(block => Draw(block, Hue.Red, Roof), -18, -98, 1, 38);
                s.Put(block => Draw(block, Hue.Blue, Dot), 62, -26, 1, 68);
                s.Put(block => Draw(block, Hue.Yellow, Spark), 22, 43, 1, 4);
                s.Put(block => Draw(block, Hue.Red, Roof), 136, 30, 1, 90);
            }
        );

    private static Thing Block(Hue hue, Form sign) =>
        new(
            Topic.Toys,
            $"{hue.English} block",
            $"el bloque {hue.Spanish}",
            Composed.Drawn($"{hue} building block", 104, 84, s => Draw(s, hue, sign))
        );

    private static void Draw(Sketch s, Hue hue, Form sign)
    {
        // The 98 by 78 of the box and its line of 6 make up the 104 by 84 that Block asks for.
        s.Bold(Box(-49, -39, 98, 78, 10), new Ink(hue.Color), 6);
        s.Bold(sign, Paints.Linen, 0);
    }
}
