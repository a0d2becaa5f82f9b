namespace Tembra.Tools.Composing;

/// <summary>General MIDI's programs, counted from 0.</summary>
public enum Instrument
{
    ElectricPiano = 4,
    Celesta = 8,
    Glockenspiel = 9,
    Vibraphone = 11,
    Marimba = 12,
    Harmonica = 22,
    NylonGuitar = 24,
    UprightBass = 32,
    FingerBass = 33,
    Pizzicato = 45,
    Harp = 46,
    SoftStrings = 49,
    Tuba = 58,
    Clarinet = 71,
    Flute = 73,
    Ocarina = 79,
    WarmPad = 89,
    Banjo = 105,
    Kalimba = 108,
    SteelDrum = 114,
}

/// <summary>General MIDI's percussion keys.</summary>
public enum Drum
{
    Kick = 36,
    SideStick = 37,
    HiHat = 42,
    Tambourine = 54,
    HighBongo = 60,
    LowConga = 64,
    Maracas = 70,
    WoodBlock = 76,
    Triangle = 81,
}

/// <summary>One voice of a tune: a pattern that repeats to the tune's end.</summary>
/// <param name="Instrument">None for percussion.</param>
/// <param name="Keys">The MIDI keys of a token, given the chord of its bar.</param>
public sealed record Player(
    Instrument? Instrument,
    int Velocity,
    string Pattern,
    Func<string, string, IEnumerable<int>> Keys
)
{
    private const int Octave = 12;

    public string[] Tokens => Pattern.Split([' ', '|', '\n'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Plays notes by name, such as <c>C5</c> or <c>F#4</c>.</summary>
    public static Player Melody(Instrument instrument, int velocity, string notes) =>
        new(instrument, velocity, notes, (note, _) => [PitchClass(note) + Octave * (note[^1] - '0' + 1)]);

    /// <summary>
    /// Plays the chord's tones by number, from its root (1) upwards; <c>123</c> plays three together.
    /// </summary>
    public static Player Backing(Instrument instrument, int velocity, int lowestKey, string pattern) =>
        new(
            instrument,
            velocity,
            pattern,
            (tones, chord) => tones.Select(tone => ChordTone(chord, tone - '1', lowestKey))
        );

    public static Player Beat(Drum drum, int velocity, string pattern) =>
        new(null, velocity, pattern, (_, _) => [(int)drum]);

    private static int ChordTone(string chord, int tone, int lowestKey)
    {
        int[] triad = [0, chord.EndsWith('m') ? 3 : 4, 7];
        var root = lowestKey + (PitchClass(chord) - lowestKey % Octave + Octave) % Octave;
        return root + triad[tone % triad.Length] + Octave * (tone / triad.Length);
    }

    private static int PitchClass(string name) =>
        "C D EF G A B".IndexOf(name[0])
        + (
            name.Contains('#') ? 1
            : name.Contains('b') ? -1
            : 0
        );
}
