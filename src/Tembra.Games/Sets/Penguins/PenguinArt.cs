using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Penguins;

/// <summary>How penguins walk, and what they carry.</summary>
public static class PenguinArt
{
    /// <summary>How far behind a penguin's middle the pole rests on it.</summary>
    public const float Shoulder = 0.37f;

    public static readonly AnimationSet[] Gaits =
    [
        .. ((float[])[0.6f, 0.7f, 0.8f]).Select(step =>
            new AnimationSet(
                new AnimationClip("waddle", step, ClipEnd.Loop).Rotate("", (0, -6), (step / 2, 6), (step, -6))
            ).OnTrigger("celebrate", Motions.Hop)
        ),
    ];

    public static readonly Sprite Pole = Drawn.Sprite(
        "pole of a sign",
        s => s.Bold(Forms.Box(-5, 0, 10, 210, 4), new Ink(Palette.Wood), 0)
    );

    public static readonly Sprite SpeedLines = Drawn.Sprite(
        "speed lines",
        s => s.Line("M0-30H70M10 0H100M0 30H60", new Ink(Palette.Blue), 6)
    );
}
