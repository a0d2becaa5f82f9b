/*
 * Turns each tune into a score, has an external synthesizer render it to raw samples, and saves
 * them encoded as Opus under the tune's asset path. Run takes the tunes one by one; a
 * RecordingException ends it with exit code 1, and loops saved before that stay. Render passes the
 * score on in a temporary file, which it deletes even on failure.
 */
using System.CommandLine;
using System.Runtime.InteropServices;
using Tembra.Art.Sound;
using Tembra.Tools.Recording;

namespace Tembra.Tools.Composing;

/// <summary>Plays the scores through FluidSynth and saves them as loops.</summary>
public sealed class MusicCommand : Command
{
    private const string SoundFont = "/usr/share/sounds/sf3/FluidR3Mono_GM.sf3";
    private const int Bitrate = 40_000;
    private const double Level = 0.08;

    public MusicCommand()
        : base("music", "Render the music loops from their scores.") => SetAction(_ => Run());

    private static int Run()
    {
        try
        {
            foreach (var tune in Tunes.All)
            {
                ContentFolder.Save(
                    Music.AssetPath(tune.Name),
                    OpusCodec.Encode(Render(tune), Bitrate, isSpeech: false)
                );
                Console.WriteLine($"{tune.Name}: {tune.Seconds:0.0} s");
            }
            return 0;
        }
        catch (RecordingException failure)
        {
            Console.Error.WriteLine(failure.Message);
            return 1;
        }
    }

    /// <summary>
    /// The second of two passes, which begins with the echo of its own end and so loops without a seam.
    /// </summary>
    private static float[] Render(Tune tune)
    {
        if (!File.Exists(SoundFont))
            throw RecordingException.NotInstalled("The sound font");

        var score = Path.GetTempFileName();
        try
        {
            File.WriteAllBytes(score, MidiFile.Of(tune, passes: 2));
            var bytes = ExternalProgram.Output(
                "fluidsynth",
                ".raw",
                path =>
                    ["-niq", "-r", $"{AudioMixer.SampleRate}", "-T", "raw", "-O", "float", "-F", path, SoundFont, score]
            );
            var length = AudioMixer.ToSamples(tune.Seconds);
            // Each pair of floats, left and right, is one frame, so the length counts frames. A
            // tune of 32 seconds keeps seconds 32 to 64. Slice throws if the output is shorter
            // than two passes.
            var stereo = MemoryMarshal.Cast<byte, Vector2>(bytes).Slice(length, length).ToArray();
            // Both sides are added into one channel before the level is set.
            return new Take(Array.ConvertAll(stereo, frame => frame.X + frame.Y), []).AtLevel(Level).Samples;
        }
        finally
        {
            File.Delete(score);
        }
    }
}
