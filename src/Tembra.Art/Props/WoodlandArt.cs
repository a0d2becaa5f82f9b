/*
 * Draws a tree, a knot and a lily pad as three separate sprites, so that they can be placed apart.
 * The tree is painted from the ground up: shadow, trunk, lines in the bark, then the crown.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>An old tree with room for a face, and a leaf of the pond beside it.</summary>
public static class WoodlandArt
{
    public static readonly Sprite OldTree = Drawn.Sprite(
        "old tree",
        s =>
        {
            s.Shadow(0, 214, 166);
            s.Bold(
                Curve("M-140-170H140Q122 20 130 150Q134 196 152 216H-152Q-134 196-130 150Q-122 20-140-170Z"),
                Paints.Bark.Light(0.1f),
                10
            );
            s.Line(
                "M-118-96Q-110 30-118 150M118-80Q110 40 116 160M-60 178Q-66 194-84 204M60 178Q66 194 84 204",
                Paints.Bark,
                6
            );
            // Drawn after the trunk, because the crown has to hide its flat top at -170; the
            // middle disc reaches down to -190 + 82 = -108.
            s.Bold(Puffs(-130, -190, 78, -60, -270, 88, 60, -270, 88, 130, -190, 78, 0, -190, 82), Paints.Leaves, 12);
            s.Flat(Puffs(-92, -286, 40, -40, -306, 44, 52, -300, 36), Paints.Leaves.Light(0.2f));
            // Four arcs, each 36 wide. The q commands are relative, so an arc moves as a whole
            // when its M is changed.
            s.Line(
                "M-176-176q18 18 36 0M-20-214q18 18 36 0M110-236q18 18 36 0M-64-146q18 18 36 0",
                Paints.Leaves.Dark(0.2f),
                6
            );
        }
    );

    public static readonly Sprite Knot = Drawn.Sprite(
        "knot in the bark",
        s => s.Solid(Box(-96, -104, 192, 208, 66), Paints.Timber.Light(0.4f))
    );

    public static readonly Sprite LilyPad = Drawn.Sprite(
        "flat lily pad",
        s => s.Bold(Oval(0, 0, 74, 22), new Ink(Palette.Green), 4),
        Posture.Floats
    );
}
