/*
 * Gathers the phrases that the chosen scenes and the static lines say, then records those whose
 * clip does not exist. Run goes through the scenes one by one, updating their file lists on the
 * way, and hands the missing phrases to Record, which shares one voice model among parallel
 * threads. Problems from both steps collect in one queue; they block pruning, are printed at the
 * end and decide the exit code.
 */
using System.Collections.Concurrent;
using System.CommandLine;
using System.IO.Enumeration;
using Tembra.Art.Speech;
using Tembra.Playtesting;

namespace Tembra.Tools.Recording;

/// <summary>
/// Records the phrases that have no clip yet, lists the files of each downloadable scene, and can drop the clips that
/// nothing says.
/// </summary>
public sealed class VoiceCommand : Command
{
    public VoiceCommand()
        : base("voice", "Record the spoken lines that have no clip yet, and list the files of each scene.")
    {
        var scenes = new Argument<string[]>("SCENE")
        {
            Description = "Look only in these scenes, and in static lines; * matches anything.",
        };
        var model = new Option<DirectoryInfo>("--model")
        {
            Description = "The folder of the voice model; see docs/voice.md. Needed only if a line has no clip.",
        };
        var take = new Option<int>("--take")
        {
            Description = $"Say the lines another way, from 1 to {Delivery.All.Count}, where the first is not clear.",
            DefaultValueFactory = _ => 1,
        };
        // Keeps the index into Delivery.All in range, as the action subtracts 1: --take 2 picks
        // the entry at index 1.
        take.AcceptOnlyFromAmong([.. Enumerable.Range(1, Delivery.All.Count).Select(number => $"{number}")]);
        var list = new Option<bool>("--list")
        {
            Description = "Record nothing, but print each clip's path and its text, with a tab between them.",
        };
        var prune = new Option<bool>("--prune") { Description = "Also delete the clips that nothing says." };
        Arguments.Add(scenes);
        Options.Add(model);
        Options.Add(take);
        Options.Add(list);
        Options.Add(prune);
        SetAction(line =>
            Run(
                line.GetValue(scenes) ?? [],
                line.GetValue(model),
                Delivery.All[line.GetValue(take) - 1],
                line.GetValue(list),
                line.GetValue(prune)
            )
        );
    }

    private static int Run(string[] patterns, DirectoryInfo? model, Delivery delivery, bool list, bool prune)
    {
        var scenes = SceneCatalog
            .Discover(SpokenLines.Assemblies)
            .Where(scene =>
                patterns.Length == 0
                || patterns.Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, scene.Name))
            )
            .ToList();
        // Pruning deletes whatever the gathered phrases do not use, so with only some scenes read
        // it would delete the clips of the others.
        if (patterns.Length > 0 && (prune || scenes.Count == 0))
        {
            Console.Error.WriteLine(prune ? "--prune has to look in every scene." : "No scene matches.");
            return 1;
        }

        // Has to be concurrent, since the threads in Record add to it at the same time.
        var problems = new ConcurrentQueue<string>();
        var phrases = SpokenLines.Declared().ToHashSet();
        Progress.Show(
            "Reading scenes",
            scenes.Count,
            step =>
                scenes.ForEach(scene =>
                {
                    // With --list no callback is passed, so the scenes' file lists are not
                    // updated.
                    var (spoken, error) = SpokenLines.Of(
                        scene,
                        list ? null : said => ScenesCommand.Update(scene, said)
                    );
                    // Phrases found before a scene failed are still kept and recorded.
                    phrases.UnionWith(spoken);
                    if (error is not null)
                        problems.Enqueue($"{scene.Name} may hold more lines, but failed: {error}");
                    step();
                })
        );

        // Returns before recording and pruning, so --list together with --prune deletes nothing.
        if (list)
        {
            foreach (var phrase in phrases)
                Console.WriteLine($"{ContentFolder.PathOf(phrase.AssetPath)}\t{phrase.Text}");
            return Complain(problems);
        }

        var missing = phrases.Where(phrase => !Assets.Exists(phrase.AssetPath)).ToList();
        if (missing.Count > 0)
            Record(missing, model, delivery, problems.Enqueue);
        // Looks for the missing clips again, because some of them may have failed to record.
        Console.WriteLine(
            $"{phrases.Count} phrases, {missing.Count(phrase => Assets.Exists(phrase.AssetPath))} newly recorded."
        );

        // A scene that failed may say lines that are not in the set, and their clips would look
        // unused. So any problem, even a failed recording, stops the deletion.
        if (prune)
            Console.WriteLine(problems.IsEmpty ? $"{Prune(phrases)} unused clips deleted." : "Nothing deleted.");
        return Complain(problems);
    }

    private static int Complain(IReadOnlyCollection<string> problems)
    {
        // Threads can report the same problem many times, such as a missing tool for each phrase;
        // it is printed once.
        foreach (var problem in problems.Distinct())
            Console.Error.WriteLine(problem);
        return problems.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// On every core. A clip is saved as soon as it is made, so an interrupted run can simply be run again.
    /// </summary>
    private static void Record(
        IReadOnlyCollection<Phrase> phrases,
        DirectoryInfo? folder,
        Delivery delivery,
        Action<string> complain
    )
    {
        // Without a model each missing line is reported, which also makes the command return 1.
        if (folder is null)
        {
            foreach (var phrase in phrases)
                complain($"No {phrase.Language} clip says \"{phrase.Text}\"");
            complain($"{phrases.Count} lines have no clip. Give --model to record them; see docs/voice.md.");
            return;
        }

        // The model runs each request on one core, so the speed comes from recording several
        // phrases at once. It must outlive the whole loop, as the studio uses it on each thread.
        using var model = new VoiceModel(folder.FullName);
        var studio = new Studio(model, delivery);
        Progress.Show(
            "Recording",
            phrases.Count,
            step =>
                Parallel.ForEach(
                    phrases,
                    new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount },
                    phrase =>
                    {
                        // A RecordingException costs only its own phrase, and the step is still
                        // counted. Other exceptions are not caught here.
                        try
                        {
                            ContentFolder.Save(phrase.AssetPath, studio.Record(phrase));
                        }
                        catch (RecordingException failure)
                        {
                            // A missing tool is reported without the phrase, so that the messages
                            // are equal and Complain can merge them.
                            complain(failure.IsMissingTool ? failure.Message : $"\"{phrase.Text}\": {failure.Message}");
                        }
                        step();
                    }
                )
        );
    }

    private static int Prune(HashSet<Phrase> phrases)
    {
        // Paths are compared as text, so both sides have to be built by ContentFolder.PathOf.
        var unused = Directory
            .GetFiles(ContentFolder.PathOf(Phrase.Folder), "*.opus", SearchOption.AllDirectories)
            .Except(phrases.Select(phrase => ContentFolder.PathOf(phrase.AssetPath)))
            .ToList();
        unused.ForEach(File.Delete);
        return unused.Count;
    }
}
