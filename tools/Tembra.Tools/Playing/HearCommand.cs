/*
 * Plays the chosen games language by language and measures each spoken line against the other
 * sound. Lines below the limit are printed game by game, the least audible first, while the
 * verdict on a language rests on all its lines together. One language with faults makes the exit
 * code 1. With a folder, what the mixer plays is also collected frame by frame and saved as one
 * Opus file for each game.
 */
using System.CommandLine;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Playing;

/// <summary>
/// Lists the spoken lines that other sounds cover, and tells for each language whether enough of them are clear.
/// </summary>
public sealed class HearCommand : Command
{
    private const int BitsPerSecond = 96_000;

    private readonly GamesArgument games = new();
    private readonly Option<Style> style = new("--style") { Description = "How the games are played." };
    private readonly Option<double> below = new("--below")
    {
        Description = "List the lines that stand fewer decibels above the rest.",
        DefaultValueFactory = _ => 8,
    };
    private readonly Option<DirectoryInfo?> sounds = new("--sounds")
    {
        Description = "Where to save what is heard in each game.",
    };

    public HearCommand()
        : base("hear", "Measure how far spoken lines stand above all other sound, in decibels.")
    {
        Add(games);
        Add(style);
        Add(below);
        Add(sounds);
        SetAction(line => Run(games.In(line), line.GetValue(style), line.GetValue(below), line.GetValue(sounds)));
    }

    private static int Run(IEnumerable<GameRecipe> games, Style style, double below, DirectoryInfo? folder)
    {
        folder?.Create();
        var isClear = true;
        foreach (var language in games.GroupBy(game => game.Language))
        {
            List<HeardLine> lines = [];
            foreach (var game in language)
            {
                var heard = Play(game, style, folder);
                // The limit decides only what is listed. The verdict below gets every line, so
                // another limit leaves the exit code as it is.
                foreach (var line in heard.Where(line => line.Decibels < below).OrderBy(line => line.Decibels))
                    Console.WriteLine($"{line.Decibels:0.0}\t{game.Name}\t{line.Words}\t{line.Loudest}");
                lines.AddRange(heard);
            }
            var faults = Audibility.FaultsOf(lines).ToList();
            Console.WriteLine(
                $"{language.Key}: {lines.Count} lines, {(faults is [] ? "clear" : string.Join("; ", faults))}"
            );
            // Once false, this stays false, but the remaining languages are still played and
            // reported.
            isClear &= faults is [];
        }
        return isClear ? 0 : 1;
    }

    private static List<HeardLine> Play(GameRecipe game, Style style, DirectoryInfo? folder)
    {
        using var tester = new Playtester(game, style) { LooksClosely = false };
        // Must exist before play begins, since it gathers its lines from the host while the game
        // runs.
        var audibility = new Audibility(tester.Host);
        List<float> recording = [];
        if (folder is not null)
        {
            AudioMixer.Current.Connect();
            // Mixing is done once for each step, for just as much time as the step took, so that
            // the recording keeps pace with the game.
            tester.Host.Stepped += _ => Record(recording, tester.Host.FrameTime);
        }
        tester.PlayToEnd();
        if (folder is not null)
            File.WriteAllBytes(
                Path.Combine(folder.FullName, $"{game.Name}.opus"),
                OpusCodec.Encode([.. recording], BitsPerSecond, isSpeech: false)
            );
        return [.. audibility.Lines];
    }

    private static void Record(List<float> recording, double seconds)
    {
        // At 48,000 samples a second, for example, a frame of 1/30 s would need 1,600 samples.
        var frame = new float[AudioMixer.ToSamples(seconds)];
        AudioMixer.Current.Mix(frame);
        recording.AddRange(frame);
    }
}
