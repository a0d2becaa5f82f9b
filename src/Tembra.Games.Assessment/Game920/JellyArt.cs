/*
 * Draws the pieces from which the scene puts together its jellyfish and diver. Eyes, the diver and
 * their like are fixed sprites, while Bell and Tentacles take a hue, which also goes into the
 * drawing's name. The eye labels come from JellyFishEyeBlink, which switches between them.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game920;

/// <summary>The jellyfish and the diver.</summary>
internal static class JellyArt
{
    public static readonly SpriteLibrary Eyes = new SpriteLibrary()
        .Add(
            JellyFishEyeBlink.Eyes,
            JellyFishEyeBlink.Open,
            Drawn.Sprite(
                "open eyes",
                s =>
                {
                    s.Flat(Oval(30, 0, 8, 10).Paired, Ink.Dusk);
                    // The glints are not mirrored like the eyes: both sit 2 left of their eye's
                    // middle, at -32 and 28, as if lit from one side.
                    s.Flat(Disc(-32, -4, 3) + Disc(28, -4, 3), Ink.White);
                }
            )
        )
        .Add(
            JellyFishEyeBlink.Eyes,
            JellyFishEyeBlink.Close,
            Drawn.Sprite("shut eyes", s => s.Line("M-39 0Q-30 8-21 0M21 0Q30 8 39 0", Ink.Dusk, 4))
        );

    /// <summary>A fish in a bubble, facing right. A submarine would be one more vehicle when those are asked for.</summary>
    public static readonly Sprite Diver = Composed.Painted(
        "diver",
        150,
        150,
        canvas =>
        {
            new Sketch(canvas).Bold(Disc(0, 0, 70), 0xD8F3FF, 2);
            // Flips only what is drawn after it, so the bubble is unaffected and the fish turns
            // round.
            canvas.Scale(-1, 1);
            canvas.DrawFitted(Pictures.Fish, Composed.Around(0, 0, 106, 106));
        }
    );

    public static Holder Bell(Hue hue) =>
        new(
            $"{hue} jellyfish",
            240,
            220,
            Composed.Around(0, -24, 108, 108),
            s =>
            {
                var ink = new Ink(hue.Color).Light(0.45f);
                s.Bold(
                    Arch(0, 84, 220, 188) + Puffs(-84, 80, 25, -42, 82, 25, 0, 82, 25, 42, 82, 25, 84, 80, 25),
                    ink,
                    8
                );
                // Shares its centre, (0, -24), with the area for the carried thing, which so lies
                // on a pale ground.
                s.Flat(Disc(0, -24, 68), Ink.White.Alpha(0.85f));
                s.Line("M-11 74Q0 86 11 74", Ink.Dusk, 4);
            }
        );

    public static Sprite Tentacles(Hue hue) =>
        Drawn.Sprite(
            $"{hue} tentacles",
            s =>
            {
                // Four tentacles, at -66, -22, 22 and 66.
                for (var x = -66; x <= 66; x += 44)
                    s.Bold(Tube($"M{x} 0q-16 22 0 44t0 44", 14), new Ink(hue.Color).Light(0.25f), 0);
            }
        );
}
