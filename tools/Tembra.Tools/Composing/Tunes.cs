/*
 * Holds the music as data: each property builds a Tune from its chords, its tempo and a list of
 * players. Melodies name their notes, while backings give numbers that Player resolves against the
 * chord of the bar, so a changed chord moves the accompaniment but not the melody. MidiFile
 * repeats each pattern to the end of the tune, which its number of tokens must therefore divide.
 * The order of the players sets their MIDI channels.
 */
using Tembra.Art.Sound;
using static Tembra.Tools.Composing.Instrument;
using static Tembra.Tools.Composing.Player;

namespace Tembra.Tools.Composing;

/// <summary>The scores of the title's and the worlds' loops: sixteen bars each.</summary>
public static class Tunes
{
    /// <summary>
    /// The lowest keys a chord's root may take. Roots fall within the octave from there, 36 to 47
    /// or 52 to 63, so a C chord starts at 36 in the bass and at 60 in the middle.
    /// </summary>
    private const int Low = 36,
        Middle = 52;

    /// <summary>
    /// MusicCommand renders just the tunes listed here, so a new one must be added. Each name comes
    /// from a member of Music and decides where the loop is saved.
    /// </summary>
    public static Tune[] All => [Title, TreeHouse, Beach, Farm, City, MagicalForest, LunarWorkshop];

    /// <summary>
    /// Lasts 128 / 2 * 60 / 120 = 32 seconds. The flute rests for four bars, then joins the
    /// glockenspiel, which from bar 9 has only short answers until its last four notes lead back to
    /// the opening E5. Bar lines are dropped when a pattern is split, so a token missing from one
    /// bar shifts all that follow.
    /// </summary>
    private static Tune Title =>
        new(
            nameof(Music.Title),
            120,
            "C F C G C F G C F G Em Am F Dm G G",
            Melody(
                Glockenspiel,
                70,
                """
                E5 - G5 E5 C6 - G5 - | A5 - C6 A5 F5 - A5 - | G5 E5 . G5 - E5 C5 E5 | D5 - G5 - B4 - . .
                E5 - G5 E5 C6 - E6 - | D6 C6 A5 - F5 - A5 C6 | B5 - G5 A5 B5 - D6 - | C6 - - - . . . .
                . . . . . . A5 C6 | D6 - . . . . . . | . . . . . . G5 B5 | C6 - . . . . . .
                . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . G5 F5 E5 D5
                """
            ),
            Melody(
                Flute,
                72,
                """
                . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
                C5 - - - E5 - G5 - | F5 - - - C5 - F5 - | D5 - - - G5 - F5 - | E5 - - - . . C5 E5
                F5 - - A5 - F5 C5 - | D5 - - G5 - D5 B4 - | E5 - - G5 - B5 G5 - | A5 - E5 - C5 - - .
                A4 C5 F5 - A5 - F5 - | D5 F5 A5 - F5 - D5 - | B4 - D5 - G5 - A5 - | B5 - - - . . . .
                """
            ),
            Backing(Marimba, 66, Middle, "1 . 234 3 . 234 . 3"),
            Backing(UprightBass, 84, Low, "1 - . 1 3 - 4 ."),
            Beat(Drum.Kick, 52, "x . . . x . . ."),
            Beat(Drum.Tambourine, 42, ". . x . . . x .")
        );

    /// <summary>
    /// Lasts 40 seconds. The guitar's numbers above 3 go on into the next octave: over G, tones 1,
    /// 3, 4 and 5 are keys 55, 62, 67 and 71. The swing delays every second eighth by 12 of its 60
    /// ticks, about 63 ms at this tempo.
    /// </summary>
    private static Tune TreeHouse =>
        new(
            nameof(Music.TreeHouse),
            96,
            "G Em C D G Em D G C G Am D C G Am D",
            Melody(
                Clarinet,
                66,
                """
                B4 - D5 - G5 - D5 B4 | E5 - - G5 E5 - B4 - | C5 E5 G5 - E5 - C5 - | D5 - - - A4 - . .
                B4 - D5 - G5 - A5 B5 | G5 - - E5 B4 - E5 - | F#5 - D5 - A4 B4 C5 A4 | G4 - - - . . . .
                E5 - - D5 C5 - E5 - | D5 - B4 - G4 - . B4 | C5 - E5 - A5 - G5 E5 | F#5 - - - D5 - . .
                G5 - - E5 C5 - G5 - | B5 - G5 - D5 - . . | E5 D5 C5 - A4 - C5 - | A4 - - - . . . .
                """
            ),
            Backing(NylonGuitar, 66, Middle, "1 3 4 5 4 3 2 3"),
            Backing(UprightBass, 76, Low, "1 - - . 3 - - ."),
            Beat(Drum.Maracas, 38, ". . x x . . x .")
        )
        {
            Swing = 0.2,
        };

    /// <summary>
    /// The maracas' two tokens are not quite alike, since odd eighths are played softer: 40, then
    /// 30. Bass notes on tokens 0, 3 and 6 divide the bar into 3 + 3 + 2. A flat lowers the letter
    /// by one key, so Bb4 is 70.
    /// </summary>
    private static Tune Beach =>
        new(
            nameof(Music.Beach),
            108,
            "F Bb C F F Bb C F Bb F C Dm Bb F Gm C",
            Melody(
                SteelDrum,
                76,
                """
                A4 - . C5 - . F5 . | F5 D5 . Bb4 - . D5 . | E5 - . C5 - G4 C5 E5 | F5 - . C5 A4 - . .
                A4 C5 . F5 - . A5 . | Bb5 A5 . F5 - . D5 . | G5 - . E5 - C5 D5 E5 | F5 - - - . . . .
                . D5 F5 D5 Bb5 - F5 . | . C5 F5 C5 A5 - F5 . | G5 - . G5 - E5 C5 . | D5 - . F5 - . . .
                . D5 F5 D5 Bb5 - A5 G5 | A5 - . F5 - . C5 . | Bb4 D5 . G5 - . D5 . | E5 - . C5 - . . .
                """
            ),
            Backing(NylonGuitar, 58, Middle, ". 234 . 234 . 234 234 ."),
            Backing(FingerBass, 74, Low, "1 - . 2 - . 3 ."),
            Beat(Drum.Maracas, 40, "x x"),
            Beat(Drum.HighBongo, 48, ". . . x . . x ."),
            Beat(Drum.LowConga, 50, "x . . . . . . x")
        );

    /// <summary>
    /// A chord ending in "m" gets a minor third: over Bm the banjo's tones 1 to 4 are keys 59, 62,
    /// 66 and 71. The last of the wood block's three strokes falls on an odd eighth, so it comes 15
    /// ticks late and at velocity 30 instead of 40.
    /// </summary>
    private static Tune Farm =>
        new(
            nameof(Music.Farm),
            112,
            "D D G D D Bm A D G G D Bm G D A A",
            Melody(
                Harmonica,
                60,
                """
                A4 - F#4 A4 D5 - A4 . | F#5 E5 D5 - A4 - . . | B4 - G4 B4 D5 - B4 . | A4 - F#4 - D4 - . .
                A4 - F#4 A4 D5 - F#5 . | F#5 - D5 - B4 - D5 . | E5 - C#5 A4 B4 - C#5 - | D5 - - - . . . .
                G5 - - D5 B4 - D5 . | G5 F#5 E5 - D5 - . . | F#5 - - D5 A4 - D5 . | F#5 E5 D5 - B4 - . .
                B4 D5 G5 - D5 - B4 . | A4 D5 F#5 - D5 - A4 . | E5 - C#5 - A4 - C#5 - | E5 - - - . . . .
                """
            ),
            Backing(Banjo, 56, Middle, "1 3 4 2 3 4 2 3"),
            Backing(Tuba, 62, Low, "1 . . . 3 . . ."),
            Beat(Drum.WoodBlock, 40, ". . x . . . x x")
        )
        {
            Swing = 0.25,
        };

    /// <summary>
    /// Bars 10 and 12 open with a hold, which carries on the last note of the bar before, as bar
    /// lines mean nothing to the player. The A5 that ends bar 9 starts at eighth 71 and lasts until
    /// 73. The hi-hat's four tokens fit twice into a bar.
    /// </summary>
    private static Tune City =>
        new(
            nameof(Music.City),
            116,
            "C Am Dm G C Am G C F F Em Am Dm G Em G",
            Melody(
                Vibraphone,
                80,
                """
                . E5 G5 A5 - G5 E5 . | C5 - . E5 - . . . | . D5 F5 A5 - G5 F5 . | D5 - . B4 - . . .
                . E5 G5 C6 - B5 G5 . | A5 - . E5 - . C5 . | D5 E5 . G5 - D#5 D5 . | C5 - - . . . . .
                A5 . A5 . C6 - . A5 | - G5 F5 - . . . . | G5 . G5 . B5 - . G5 | - E5 C5 - . . . .
                D5 F5 A5 C6 - A5 F5 . | B5 - . G5 - . D5 . | E5 G5 . B5 - G5 E5 . | D5 - - . . . . .
                """
            ),
            Backing(ElectricPiano, 54, Middle, "123 - . 234 . . . ."),
            Backing(UprightBass, 86, Low, "1 - 2 - 3 - 2 -"),
            Beat(Drum.HiHat, 42, "x . x x"),
            Beat(Drum.SideStick, 44, ". . . . . . x .")
        )
        {
            Swing = 0.3,
        };

    /// <summary>
    /// With six eighths to a bar the tune has 96, or 28.8 seconds. The patterns are written for
    /// that: at eight to a bar, the celesta's 96 tokens would not divide 128 and MidiFile would
    /// throw. The triangle's twelve tokens span two bars, so it sounds once in each pair.
    /// </summary>
    private static Tune MagicalForest =>
        new(
            nameof(Music.MagicalForest),
            100,
            "F Am Bb C F Dm C F Bb C Am Dm Gm Bb C C",
            Melody(
                Celesta,
                84,
                """
                C6 - A5 - F5 A5 | E6 - - - C6 - | D6 - Bb5 - F5 Bb5 | G5 - - - . .
                A5 - C6 - F6 - | F6 E6 D6 - A5 - | G5 - C6 - E6 - | F6 - - - . .
                D6 - - F6 D6 Bb5 | C6 - - E6 C6 G5 | A5 - C6 - E6 - | D6 - - - A5 -
                Bb5 - D6 - G6 - | F6 - D6 - Bb5 - | C6 - G5 - E5 - | G5 - - - . .
                """
            ),
            Backing(Harp, 66, Middle, "1 3 4 5 4 3"),
            Backing(SoftStrings, 40, Middle, "123 - - - - -"),
            Backing(Pizzicato, 60, Low, "1 - . . . ."),
            Beat(Drum.Triangle, 26, "x . . . . . . . . . . .")
        )
        {
            EighthsPerBar = 6,
        };

    /// <summary>
    /// The pad plays tones 1, 3 and 4, which are root, fifth and octave. Leaving out the third
    /// gives it the same shape over major and minor chords: C is 60, 67, 72 and Am is 57, 64, 69.
    /// Swing stays at 0, so the eighths are even.
    /// </summary>
    private static Tune LunarWorkshop =>
        new(
            nameof(Music.LunarWorkshop),
            100,
            "C D C D Am G F G Em F C G Am F D G",
            Melody(
                Ocarina,
                62,
                """
                G5 - - - E5 - C5 - | F#5 - - - A5 - - . | G5 - - - C6 - G5 E5 | F#5 - D5 - - - . .
                E5 - - A5 - - E5 - | D5 - - G5 - - B4 - | C5 - F5 - A5 - F5 - | G5 - - - . . . .
                B5 - G5 . E5 . G5 . | A5 - F5 . C5 - . . | E5 . G5 . C6 - G5 . | B5 - - - D5 - . .
                C6 - A5 . E5 . A5 . | A5 - - F5 C5 - . . | D5 . F#5 . A5 - F#5 . | G5 - - - . . . .
                """
            ),
            Backing(Kalimba, 66, Middle, "1 4 3 5 1 4 6 3"),
            Backing(WarmPad, 46, Middle, "134 - - - - - - -"),
            Backing(FingerBass, 66, Low, "1 . . 1 . . 3 ."),
            Beat(Drum.WoodBlock, 30, ". . x . . x . .")
        );
}
