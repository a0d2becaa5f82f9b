/*
 * Builds the bytes of a MIDI file from a tune's patterns, repeated for a number of passes. Events
 * turns each player's tokens into messages at absolute ticks, and Of merges them in order of time,
 * writes each as a distance from the one before, and puts the headers in front.
 */
namespace Tembra.Tools.Composing;

/// <summary>Writes a tune as a standard MIDI file of one track.</summary>
public static class MidiFile
{
    private const byte TicksPerEighth = 60;
    private const byte NoteOff = 0x80,
        NoteOn = 0x90,
        ProgramChange = 0xC0,
        PercussionChannel = 9;
    /// <summary>
    /// Ticks by which a note ends early, so that the same key can be struck again at the next
    /// token.
    /// </summary>
    private const int Breath = 4;
    private const int OffbeatSoftening = 10;

    public static byte[] Of(Tune tune, int passes)
    {
        var events = tune.Players.SelectMany((player, i) => Events(tune, player, i, passes)).OrderBy(e => e.Tick);
        // The tempo event holds microseconds to a quarter note in three bytes: 120 a minute gives
        // 500,000, or 07 A1 20.
        List<byte> track = [0, 0xFF, 0x51, 3, .. BigEndian(60_000_000 / tune.Tempo)[1..]];
        var now = 0;
        foreach (var (tick, message) in events)
        {
            track.AddRange([.. VariableLength(tick - now), .. message]);
            now = tick;
        }
        track.AddRange([.. VariableLength((tune.Eighths * passes + 1) * TicksPerEighth - now), 0xFF, 0x2F, 0]);
        return
        [
            .. "MThd"u8,
            0,
            0,
            0,
            6,
            0,
            0,
            0,
            1,
            0,
            TicksPerEighth * 2,
            .. "MTrk"u8,
            .. BigEndian(track.Count),
            .. track,
        ];
    }

    private static IEnumerable<(int Tick, byte[] Message)> Events(Tune tune, Player player, int index, int passes)
    {
        var (tokens, bars) = (player.Tokens, tune.Bars);
        if (tune.Eighths % tokens.Length != 0)
            throw new InvalidOperationException($"Player {index + 1} of {tune.Name} does not fit its bars.");

        var channel = player.Instrument is null ? PercussionChannel : index;
        yield return (0, [(byte)(ProgramChange | channel), (byte)(player.Instrument ?? 0)]);

        // Only odd eighths are delayed: with a swing of 0.2, eighth 1 falls on tick 72 instead of
        // 60.
        int TickOf(int eighth) => (int)((eighth + eighth % 2 * tune.Swing) * TicksPerEighth);
        for (var eighth = 0; eighth < tune.Eighths * passes; eighth++)
        {
            var at = eighth % tokens.Length;
            if (tokens[at] is "-" or ".")
                continue;
            // Counts the holds up to the end of the pattern, not into its next repeat. "C5 - - -"
            // at eighth 0 ends at 4, so its key is released at tick 236.
            var end = eighth + 1 + tokens.Skip(at + 1).TakeWhile(token => token == "-").Count();
            var velocity = (byte)(player.Velocity - eighth % 2 * OffbeatSoftening);
            foreach (var key in player.Keys(tokens[at], bars[eighth / tune.EighthsPerBar % bars.Length]))
            {
                yield return (TickOf(eighth), [(byte)(NoteOn | channel), (byte)key, velocity]);
                yield return (TickOf(end) - Breath, [(byte)(NoteOff | channel), (byte)key, 0]);
            }
        }
    }

    private static byte[] BigEndian(int value) =>
        [(byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value];

    /// <summary>
    /// Seven bits to a byte, the highest first, with the top bit set on all but the last: 200
    /// becomes 81 48.
    /// </summary>
    private static byte[] VariableLength(int value, int more = 0) =>
        [.. value > 0x7F ? VariableLength(value >> 7, 0x80) : [], (byte)(value & 0x7F | more)];
}
