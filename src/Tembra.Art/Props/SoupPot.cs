using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A pot of soup without its lid, in which something can float.</summary>
public static class SoupPot
{
    /// <summary>Its pivot is the middle of the soup.</summary>
    public static readonly Sprite Picture = Drawn.Sprite(
        "pot of soup",
        s =>
        {
            s.Bold(Box(-192, 44, 50, 34, 12).Paired, Ink.Dusk, 4);
            s.Bold(Curve("M-160 0V150Q-160 196-112 196H112Q160 196 160 150V0Z"), Paints.Cherry, 12);
            s.Bold(Oval(0, 0, 166, 62), 0xC9CFDC, 5);
            s.Flat(Oval(0, 2, 148, 51), 0xF7A93B);
            s.Flat(Oval(-20, -4, 108, 34), 0xFBC05E);
        }
    );
}
