using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Sets.Penguins;

/// <summary>How penguins walk, and what they carry.</summary>
public static class PenguinArt
{
    /// <summary>How far behind a penguin's middle the pole rests on it.</summary>
    public const float Shoulder = 0.37f;

    public const string PoleName = "pole of a sign";

    public static readonly AnimationSet[] Gaits =
    [
        .. ((float[])[0.6f, 0.7f, 0.8f]).Select(step =>
            new AnimationSet(
                new AnimationClip("waddle", step, ClipEnd.Loop).Rotate("", (0, -6), (step / 2, 6), (step, -6))
            ).OnTrigger("celebrate", Motions.Hop)
        ),
    ];

    public static readonly Sprite SpeedLines = Drawn.Sprite(
        "speed lines",
        s => s.Line("M0-30H70M10 0H100M0 30H60", new Ink(Palette.Blue), 6)
    );

    /// <summary>The pole of a sign, and the wing that holds it.</summary>
    /// <param name="height">From the feet to where the pole begins, behind the middle of the sign.</param>
    public static Sprite Pole(float height)
    {
        const float Hand = 78;
        const float End = 34;
        var length = height * Screen.PixelsPerUnit;
        return Drawn.Sprite(
            PoleName,
            s =>
            {
                s.Bold(Forms.Box(-5, 0, 10, length - End, 4), new Ink(Palette.Wood), 0);
                s.Bold(Forms.Oval(-15, length - Hand, 31, 11).Turned(14), 0x4D4D4D, 0);
            }
        );
    }
}
