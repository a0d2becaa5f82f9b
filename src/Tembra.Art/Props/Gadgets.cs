/*
 * Draws a radio, a pocket watch, a television and a camera on a tripod from simple shapes. Each
 * recipe is a lambda that paints onto a Sketch in order, so a later shape covers an earlier one,
 * and parts that join overlap with the hidden end painted first. The three fixed sprites are
 * static fields, while Camera calls Drawn.Sprite for the hue it is given. TelevisionGlass is
 * public as well as used in the recipe, so other code can fit a picture to the screen.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Things with knobs and screens.</summary>
public static class Gadgets
{
    /// <summary>Where the television shows its picture.</summary>
    public static readonly Form TelevisionGlass = Box(-250, -200, 500, 400, 46);

    public static readonly Sprite Radio = Drawn.Sprite(
        "space radio",
        s =>
        {
            s.Shadow(0, 0, 190);
            // The mast starts at -200, six units under the radio's top edge at -206, so the case
            // painted later hides its foot.
            s.Line("M-40-200L0-340L40-200M-29-240H29M-17-282H17", Linen, 10);
            s.Bold(Disc(0, -344, 20), Cherry, 3);
            s.Bold(Box(-170, -206, 340, 206, 28), Tangerine, 8);
            s.Flat(Box(-146, -182, 200, 152, 18), Linen);
            s.Bold(Disc(110, -146, 26), Cobalt, 3);
            s.Line("M84-88H136M84-66H136M84-44H136", Tangerine.Dark(0.4f), 8);
        }
    );

    public static readonly Sprite PocketWatch = Drawn.Sprite(
        "pocket watch",
        s =>
        {
            s.Line("M0-222V-300", Lemon.Dark(0.3f), 7);
            s.Edge(Disc(0, -208, 20), Lemon.Dark(0.15f), 9);
            s.Bold(Box(-20, -196, 40, 26, 6), Lemon, 3);
            s.Bold(Disc(0, 0, 180), Lemon, 6);
        }
    );

    public static readonly Sprite Television = Drawn.Sprite(
        "television",
        s =>
        {
            // The cabinet runs from -284 to 384, so the shadow and legs are centred on x = 50 and
            // not on the pivot.
            s.Shadow(50, 306, 340);
            s.Bold(Tube("M-190 230L-222 298M290 230L322 298", 22), Bark, 4);
            s.Line("M50-240L-50-312M50-240L160-306", Steel, 7);
            s.Bold(Puffs(-50, -312, 11, 160, -306, 11), Cherry, 3);
            s.Bold(Oval(50, -232, 52, 28), Steel, 5);
            s.Bold(Box(-284, -232, 668, 468, 48), Tangerine, 12);
            s.Edge(TelevisionGlass, Ink.Dusk.Light(0.15f), 18);
            s.Flat(TelevisionGlass, Ink.Dusk.Light(0.25f));
            s.Solid(Box(276, -200, 88, 400, 24), Linen, 5);
            s.Flat(Box(288, -184, 62, 78, 12), Mint.Light(0.6f));
            // Six slots, at y = 50, 74, 98, 122, 146 and 170; the next, 194, fails the test.
            for (var y = 50; y < 180; y += 24)
                s.Line($"M296 {y}H342", Timber, 9);
        }
    );

    public static Sprite Camera(Hue hue) =>
        Drawn.Sprite(
            $"{hue} camera on a tripod",
            s =>
            {
                s.Shadow(0, 218, 100);
                s.Line("M0 110L-76 214M0 110V222M0 110L76 214", Ink.Dusk.Light(0.2f), 11);
                s.Bold(Box(96, -140, 44, 24, 8), new Ink(Palette.Red), 3);
                s.Bold(Box(-172, -124, 344, 248, 30) + Box(-50, -152, 100, 40, 12), new Ink(hue.Color), 8);
                s.Flat(Box(-110, -102, 220, 200, 20), Ink.Dusk);
                s.Flat(Disc(143, -50, 12) + Disc(143, -10, 12), Ink.White);
            }
        );
}
