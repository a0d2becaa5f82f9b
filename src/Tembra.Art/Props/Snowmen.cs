using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A snowman in pieces. All of them are drawn about his foot.</summary>
public static class Snowmen
{
    private static readonly Ink Snow = 0xF4FAFF;

    /// <summary>
    /// In the order of building. He is a snowman from the first, since a single ball could be anything.
    /// </summary>
    private static readonly Action<Sketch>[] Pieces =
    [
        s =>
        {
            s.Shadow(0, 0, 90);
            Base(s);
            Belly(s);
            Head(s);
        },
        s =>
        {
            Arms(s);
            Buttons(s);
        },
        Nose,
        Scarf,
        Hat,
    ];

    public static readonly Sprite Whole = Drawn.Sprite("whole snowman", s => Array.ForEach(Pieces, piece => piece(s)));

    /// <summary>Shows where he is to stand.</summary>
    public static readonly Sprite Plan = Drawn.Sprite(
        "plan of a snowman",
        s => s.Flat(Disc(0, -62, 70) + Disc(0, -150, 52) + Disc(0, -226, 42), 0xEAF4FE)
    );

    /// <summary>One of five.</summary>
    public static Sprite Piece(int piece) => Drawn.Sprite($"snowman piece {piece + 1}", Pieces[piece]);

    private static void Base(Sketch s) => s.Bold(Disc(0, -62, 70), Snow, 12);

    private static void Belly(Sketch s) => s.Bold(Disc(0, -150, 52), Snow, 10);

    private static void Arms(Sketch s) =>
        s.Line("M48-160L104-190M84-180L88-204M-48-160L-104-190M-84-180L-88-204", Bark, 7);

    private static void Buttons(Sketch s) => s.Flat(Disc(0, -152, 6) + Disc(0, -128, 6), Ink.Dusk);

    private static void Nose(Sketch s) => s.Bold(Polygon(-4, -230, 34, -220, -4, -216), Tangerine, 1);

    private static void Scarf(Sketch s) => s.Bold(Tube("M-38-190Q0-174 38-190M26-184L34-144", 15), Cherry, 3);

    private static void Hat(Sketch s)
    {
        s.Bold(Box(-28, -310, 56, 50, 6) + Box(-46, -266, 92, 12, 6), Steel, 4);
        s.Flat(Box(-28, -276, 56, 9), Cherry);
    }

    private static void Head(Sketch s)
    {
        s.Bold(Disc(0, -226, 42), Snow, 8);
        s.Flat(Disc(15, -238, 5).Paired, Ink.Dusk);
        s.Line("M-16-208Q0-196 16-208", Ink.Dusk, 4);
    }
}
