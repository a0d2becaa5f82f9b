using static Tembra.Art.Sound.Synth;
using static Tembra.Art.Sound.Timbre;

namespace Tembra.Art.Sound;

/// <summary>The sound effects. All are synthesised, and the tuneful ones share the key of C.</summary>
public static class Sounds
{
    // Answers and rewards
    public static AudioClip Right { get; } = Effect(0.85, s => s.Notes(Chime, 0.085, 0.6, [12, 16, 19, 24]));
    public static AudioClip Wrong { get; } = Effect(0.6, s => s.Notes(Marimba, 0.17, 0.42, [4, 0]), 0.8);
    public static AudioClip Sparkle { get; } =
        Effect(0.8, s => s.Notes(Chime, 0.05, 0.4, [31, 36, 33, 40, 36, 43, 38, 45]), 0.55);
    public static AudioClip Star { get; } =
        Effect(1.1, s => s.Notes(Chime, 0.07, 0.95, [19, 24, 31]).Notes(Pure, 0.06, 0.3, [36, 40, 43], 0.25, 0.25));
    public static AudioClip Fanfare { get; } =
        Effect(
            1.5,
            s =>
                s.Notes(Brass, 0.13, 0.14, [7, 7, 12, 16])
                    .Notes(Brass, 0, 0.9, [12, 16, 19], 0.55, 0.6)
                    .Notes(Chime, 0.06, 0.6, [24, 28, 31, 36], 0.6, 0.5)
        );
    public static AudioClip Magic { get; } =
        Effect(1.3, s => s.Notes(Chime, 0.055, 0.7, [12, 14, 16, 19, 21, 24, 26, 28, 31, 33, 36]), 0.8);
    public static AudioClip Applause { get; } =
        Effect(
            1.9,
            s =>
                s.Times(
                    110,
                    0.016,
                    (i, t) =>
                        s.Noise(t + s.Between(0, 0.03), 0.05, s.Between(900, 2400), level: Math.Sin(Math.PI * i / 110))
                ),
            0.8
        );

    // Touch
    public static AudioClip Tap { get; } = Effect(0.12, s => s.Tone(Marimba, 0, 0.12, Note(19)), 0.7);
    public static AudioClip Click { get; } = Effect(0.05, s => s.Tone(Wood, 0, 0.05, 1400), 0.5);
    public static AudioClip PickUp { get; } = Effect(0.15, s => s.Tone(Pure, 0, 0.15, 420, 1100), 0.8);
    public static AudioClip Drop { get; } =
        Effect(0.2, s => s.Tone(Pure, 0, 0.14, 620, 260).Tone(Wood, 0.06, 0.14, 260, level: 0.7), 0.8);
    public static AudioClip Snap { get; } =
        Effect(0.14, s => s.Tone(Wood, 0, 0.05, 900).Tone(Wood, 0.05, 0.09, 1350), 0.8);
    public static AudioClip Pop { get; } =
        Effect(0.1, s => s.Tone(Pure, 0, 0.08, 330, 1500).Noise(0, 0.025, 2200, level: 0.4));

    // Movement
    public static AudioClip Whoosh { get; } =
        Effect(0.45, s => s.Noise(0, 0.45, 400, 2800, attack: 0.3, decay: 3), 0.6);
    public static AudioClip Poof { get; } =
        Effect(0.45, s => s.Noise(0, 0.45, 1500, 250, attack: 0.02).Tone(Pure, 0, 0.15, 220, 110, 0.5), 0.7);
    public static AudioClip Boing { get; } = Effect(0.6, s => s.Tone(Chime, 0, 0.6, 160, 380, wobble: (15, 0.16)));
    public static AudioClip Hop { get; } = Effect(0.2, s => s.Tone(Flute, 0, 0.18, 300, 750), 0.7);
    public static AudioClip SlideUp { get; } =
        Effect(0.55, s => s.Tone(Flute, 0, 0.55, 480, 1450, wobble: (7, 0.015)), 0.6);
    public static AudioClip SlideDown { get; } =
        Effect(0.55, s => s.Tone(Flute, 0, 0.55, 1450, 440, wobble: (7, 0.015)), 0.6);
    public static AudioClip Thud { get; } =
        Effect(0.25, s => s.Tone(Marimba, 0, 0.25, 170, 80).Noise(0, 0.08, 400, level: 0.4));
    public static AudioClip Steps { get; } =
        Effect(0.8, s => s.Times(4, 0.2, (i, t) => s.Tone(Wood, t, 0.12, i % 2 == 0 ? 420 : 340)), 0.7);
    public static AudioClip Spin { get; } =
        Effect(1.3, s => s.Times(15, 1, (i, _) => s.Tone(Wood, 0.035 * i + 0.0037 * i * i, 0.04, 1100)), 0.6);
    public static AudioClip PageTurn { get; } =
        Effect(0.35, s => s.Noise(0, 0.25, 1800, 4200, attack: 0.15, decay: 2).Noise(0.24, 0.1, 1200), 0.4);
    public static AudioClip Scribble { get; } =
        Effect(
            0.5,
            s => s.Times(4, 0.12, (i, t) => s.Noise(t, 0.12, i % 2 == 0 ? 2400 : 3200, attack: 0.05, decay: 1.5)),
            0.3
        );

    // Water, weather and food
    public static AudioClip Splash { get; } =
        Effect(
            0.8,
            s =>
                s.Noise(0, 0.7, 2800, 900, attack: 0.015)
                    .Times(7, 0.08, (_, t) => s.Tone(Pure, t + 0.05, 0.08, s.Between(450, 800), 1400, 0.3))
        );
    public static AudioClip Bubbles { get; } =
        Effect(
            0.7,
            s => s.Times(7, 0.09, (_, t) => s.Tone(Pure, t, 0.09, s.Between(300, 650), s.Between(900, 1400))),
            0.7
        );
    public static AudioClip Drip { get; } = Effect(0.14, s => s.Tone(Pure, 0, 0.14, 750, 2000), 0.7);
    public static AudioClip Wave { get; } = Effect(2, s => s.Noise(0, 2, 500, 2200, attack: 0.9, decay: 3.5), 0.5);
    public static AudioClip Wind { get; } =
        Effect(1.8, s => s.Noise(0, 1.1, 350, 800, attack: 0.7, decay: 2).Noise(0.6, 1.2, 800, 300, attack: 0.5), 0.5);
    public static AudioClip Rain { get; } =
        Effect(
            1.6,
            s =>
                s.Times(
                    90,
                    0.017,
                    (_, t) => s.Noise(t + s.Between(0, 0.03), 0.03, s.Between(2500, 5500), level: s.Between(0.2, 1))
                ),
            0.4
        );
    public static AudioClip Rustle { get; } =
        Effect(0.6, s => s.Times(9, 0.055, (_, t) => s.Noise(t, 0.12, s.Between(2500, 5000), attack: 0.02)), 0.4);
    public static AudioClip Munch { get; } =
        Effect(
            0.6,
            s => s.Times(3, 0.19, (_, t) => s.Noise(t, 0.13, 1900, 700).Tone(Pure, t, 0.08, 190, 130, 0.5)),
            0.8
        );

    // Things and machines
    public static AudioClip Bell { get; } = Effect(1.4, s => s.Tone(Timbre.Bell, 0, 1.4, Note(19)));
    public static AudioClip Ding { get; } = Effect(0.7, s => s.Tone(Chime, 0, 0.7, Note(28)), 0.8);
    public static AudioClip Coin { get; } = Effect(0.5, s => s.Notes(Chime, 0.07, 0.42, [23, 28]), 0.8);
    public static AudioClip Knock { get; } =
        Effect(0.45, s => s.Times(2, 0.2, (_, t) => s.Tone(Wood, t, 0.15, 230).Noise(t, 0.03, 900, level: 0.5)));
    public static AudioClip Drum { get; } =
        Effect(0.35, s => s.Tone(Marimba, 0, 0.35, 200, 110).Noise(0, 0.12, 1800, level: 0.3));
    public static AudioClip Clap { get; } =
        Effect(0.16, s => s.Times(3, 0.009, (_, t) => s.Noise(t, 0.13, 1400, decay: 7)));
    public static AudioClip Shutter { get; } = Effect(0.2, s => s.Noise(0, 0.05, 3500).Noise(0.09, 0.09, 2200), 0.7);
    public static AudioClip Horn { get; } =
        Effect(0.6, s => s.Times(2, 0.26, (i, t) => s.Notes(Brass, 0, 0.17 + 0.14 * i, [5, 9], t)), 0.8);
    public static AudioClip ShipHorn { get; } = Effect(1.1, s => s.Notes(Brass, 0, 1.1, [-12, -5]), 0.9);
    public static AudioClip TrainWhistle { get; } =
        Effect(
            1.1,
            s =>
                s.Times(
                    2,
                    0.4,
                    (i, t) =>
                        s.Notes(Flute, 0, 0.28 + 0.4 * i, [12, 16, 21], t)
                            .Noise(t, 0.28 + 0.4 * i, 2500, level: 0.3, attack: 0.03, decay: 1)
                ),
            0.8
        );
    public static AudioClip Chug { get; } =
        Effect(1.4, s => s.Times(8, 0.17, (i, t) => s.Noise(t, 0.16, i % 2 == 0 ? 700 : 1300, attack: 0.02)), 0.6);
    public static AudioClip Engine { get; } =
        Effect(
            1.1,
            s => s.Tone(Buzz, 0, 1.1, 65, 135, wobble: (22, 0.15)).Noise(0, 1.1, 250, 500, attack: 0.2, decay: 1),
            0.7
        );

    // A steady engine, to be looped.
    public static AudioClip Motor { get; } =
        Effect(1, s => s.Times(20, 0.05, (_, t) => s.Tone(Buzz, t, 0.05, 110)), 0.5);
    public static AudioClip IdlingMotor { get; } =
        Effect(1, s => s.Times(8, 0.125, (_, t) => s.Tone(Buzz, t, 0.08, 70)), 0.3);

    public static AudioClip Screech { get; } =
        Effect(0.5, s => s.Tone(Flute, 0, 0.45, 1900, 1450, wobble: (38, 0.03)).Noise(0, 0.5, 2600, 1500), 0.6);
    public static AudioClip Rocket { get; } =
        Effect(1.8, s => s.Noise(0, 1.8, 150, 1100, attack: 0.5, decay: 3).Tone(Pure, 0.2, 1.6, 150, 900, 0.15), 0.9);
    public static AudioClip Beep { get; } = Effect(0.14, s => s.Tone(Beeper, 0, 0.14, Note(19)), 0.5);
    public static AudioClip Robot { get; } =
        Effect(0.55, s => s.Notes(Beeper, 0.09, 0.08, [19, 12, 24, 16, 21, 28]), 0.5);

    // Animals
    public static AudioClip Chirp { get; } =
        Effect(0.5, s => s.Times(3, 0.15, (_, t) => s.Tone(Flute, t, 0.09, 2300, 3500, wobble: (45, 0.04))), 0.5);
    public static AudioClip Hoot { get; } =
        Effect(0.95, s => s.Tone(Flute, 0, 0.22, 410, 380).Tone(Flute, 0.36, 0.55, 420, 350, wobble: (8, 0.015)), 0.8);
    public static AudioClip Quack { get; } =
        Effect(0.5, s => s.Times(2, 0.25, (_, t) => s.Tone(Nasal, t, 0.18, 310, 220, wobble: (70, 0.06))), 0.8);
    public static AudioClip Ribbit { get; } =
        Effect(
            0.5,
            s =>
                s.Times(
                    2,
                    0.24,
                    (i, t) => s.Times(6, 0.027, (_, pulse) => s.Tone(Nasal, t + pulse, 0.024, 170 + 70 * i))
                ),
            0.8
        );
    public static AudioClip Cluck { get; } =
        Effect(
            0.8,
            s => s.Times(3, 0.14, (_, t) => s.Tone(Nasal, t, 0.07, 420, 330)).Tone(Nasal, 0.46, 0.3, 520, 760),
            0.7
        );

    public static AudioClip Crow { get; } =
        Effect(
            1.4,
            s =>
                s.Times(3, 0.19, (i, t) => s.Tone(Nasal, t, 0.15, 480 + 90 * i, 540 + 90 * i))
                    .Tone(Nasal, 0.6, 0.75, 800, 620, wobble: (28, 0.02)),
            0.7
        );

    public static AudioClip Neigh { get; } =
        Effect(1.2, s => s.Tone(Nasal, 0, 0.9, 900, 330, wobble: (12, 0.13)).Noise(0.92, 0.25, 400, level: 0.8), 0.7);

    public static AudioClip Moo { get; } =
        Effect(1.2, s => s.Tone(Nasal, 0, 0.35, 120, 165).Tone(Brass, 0.28, 0.85, 165, 115, 1.4), 0.7);

    public static AudioClip Meow { get; } =
        Effect(0.75, s => s.Tone(Nasal, 0, 0.24, 520, 800).Tone(Brass, 0.2, 0.5, 800, 480, 1.4), 0.6);

    public static AudioClip Coo { get; } =
        Effect(0.7, s => s.Tone(Flute, 0, 0.25, 300, 400, wobble: (30, 0.08)).Tone(Flute, 0.28, 0.4, 420, 310), 0.7);

    public static AudioClip Giggle { get; } =
        Effect(0.75, s => s.Times(6, 0.115, (i, t) => s.Tone(Flute, t, 0.08, 1250 - 70 * i, 1050 - 70 * i)), 0.6);

    public static AudioClip Bee { get; } = Effect(0.9, s => s.Tone(Buzz, 0, 0.9, 200, 235, wobble: (4, 0.06)), 0.5);
    public static AudioClip Squeak { get; } =
        Effect(0.3, s => s.Times(2, 0.15, (_, t) => s.Tone(Flute, t, 0.11, 1500, 2300)), 0.5);

    private static readonly AudioClip[] Scale =
    [
        .. new[] { 0, 2, 4, 5, 7, 9, 11, 12, 14, 16, 17, 19 }.Select(ScaleNote),
    ];

    /// <summary>The note for the nth thing counted, from 1: each is a step higher than the last.</summary>
    public static AudioClip Count(int number) => Scale[Math.Clamp(number, 1, Scale.Length) - 1];

    private static AudioClip ScaleNote(int note) =>
        Effect(0.4, s => s.Tone(Marimba, 0, 0.4, Note(note + 12)), 0.8, $"Note{note}");
}
