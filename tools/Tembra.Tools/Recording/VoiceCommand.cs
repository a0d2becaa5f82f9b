using System.Collections.Concurrent;
using System.CommandLine;
using System.IO.Enumeration;
using Spectre.Console;
using Tembra.Art.Speech;
using Tembra.Testing.App;

namespace Tembra.Tools.Recording;

/// <summary>Records the phrases that have no clip yet, lists the files of each downloadable scene, and can drop the clips that nothing says.</summary>
public sealed class VoiceCommand : Command
{
    public VoiceCommand()
        : base("voice", "Record the spoken lines that have no clip yet, and list the files of each scene.")
    {
        var scenes = new Argument<string[]>("SCENE")
        {
            Description = "Look only in these scenes, and in static lines; * matches anything.",
        };
        var prune = new Option<bool>("--prune") { Description = "Also delete the clips that nothing says." };
        Arguments.Add(scenes);
        Options.Add(prune);
        SetAction(line => Run(line.GetValue(scenes) ?? [], line.GetValue(prune)));
    }

    private static int Run(string[] patterns, bool prune)
    {
        var scenes = SceneCatalog
            .Discover(SpokenLines.Assemblies)
            .Where(scene =>
                patterns.Length == 0
                || patterns.Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, scene.Name))
            )
            .ToList();
        if (patterns.Length > 0 && (prune || scenes.Count == 0))
        {
            Console.Error.WriteLine(prune ? "--prune has to look in every scene." : "No scene matches.");
            return 1;
        }

        var problems = new ConcurrentQueue<string>();
        var phrases = SpokenLines.Declared().ToHashSet();
        WithProgress(
            "Reading scenes",
            scenes.Count,
            step =>
                scenes.ForEach(scene =>
                {
                    var (spoken, error) = SpokenLines.Of(scene, said => SceneLists.Save(scene, said));
                    phrases.UnionWith(spoken);
                    if (error is not null)
                        problems.Enqueue($"{scene.Name} may hold more lines, but failed: {error}");
                    step();
                })
        );

        var missing = phrases.Where(phrase => !Assets.Exists(phrase.AssetPath)).ToList();
        WithProgress("Recording", missing.Count, step => Booths.Record(missing, problems.Enqueue, step));
        Console.WriteLine(
            $"{phrases.Count} phrases, {missing.Count(phrase => Assets.Exists(phrase.AssetPath))} newly recorded."
        );

        foreach (var problem in problems.Distinct())
            Console.Error.WriteLine(problem);
        if (prune)
            Console.WriteLine(problems.IsEmpty ? $"{Prune(phrases)} unused clips deleted." : "Nothing deleted.");
        return problems.IsEmpty ? 0 : 1;
    }

    private static int Prune(HashSet<Phrase> phrases)
    {
        var unused = Directory
            .GetFiles(ContentFolder.PathOf(Phrase.Folder), "*.opus", SearchOption.AllDirectories)
            .Except(phrases.Select(phrase => ContentFolder.PathOf(phrase.AssetPath)))
            .ToList();
        unused.ForEach(File.Delete);
        return unused.Count;
    }

    private static void WithProgress(string title, int steps, Action<Action> work)
    {
        if (steps > 0)
            AnsiConsole
                .Progress()
                .Start(progress =>
                {
                    var task = progress.AddTask(title, maxValue: steps);
                    work(() => task.Increment(1));
                });
    }
}
