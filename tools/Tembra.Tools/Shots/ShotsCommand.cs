using System.CommandLine;
using System.Diagnostics;

namespace Tembra.Tools.Shots;

/// <summary>Saves screenshots, a folder for each source, with contact sheets beside the folders.</summary>
public sealed class ShotsCommand : Command
{
    /// <summary>A process takes as long to start as this many shots of a game.</summary>
    private const int ShotsWorthAProcess = 3;

    private readonly Argument<DirectoryInfo> folder = new("DIR") { Description = "Where the pictures go." };
    private readonly Argument<string[]> names = new("NAME")
    {
        Description = "A source, a shot, or source/shot; * matches anything. Without names, everything.",
    };
    private readonly Option<int?> sample = new("--sample")
    {
        Description = "Instead, this many random rounds, each with the words that the child has heard",
    };
    private readonly Option<int> seed = new("--seed")
    {
        Description = "Another random sample",
        DefaultValueFactory = _ => 1,
    };
    private readonly Option<int[]> share = new("--share") { Hidden = true, Arity = new ArgumentArity(2, 2) };

    public ShotsCommand()
        : base("shots", "Save screenshots and contact sheets.")
    {
        Add(folder);
        Add(names);
        Add(sample);
        Add(seed);
        Add(share);
        SetAction(Run);
    }

    private int Run(ParseResult line)
    {
        List<ShotSource> sources = line.GetValue(sample) is { } count
            ? [new SampleShots(count, line.GetValue(seed))]
            : [.. Discovery.CreateAll<ShotSource>().OrderBy(source => source.Name)];
        var filters = (line.GetValue(names) ?? [])
            .Select(name => ShotFilter.Parse(name, sources))
            .DefaultIfEmpty(ShotFilter.All)
            .ToList();
        var albums = sources
            .Where(source => filters.Exists(filter => filter.Wants(source)))
            .Select(source => new Album(
                source,
                filters.FindAll(filter => filter.Wants(source)),
                line.GetRequiredValue(folder).FullName
            ))
            .ToList();

        if (line.GetValue(share) is [var own, var of])
            return albums.Where(album => album.IsShared).Sum(album => album.Take(own, of)) == 0 ? 0 : 1;

        var helpers = StartHelpers(albums.Where(album => album.IsShared).Sum(album => album.Wanted.Count()));
        var failed = albums.Sum(album => helpers.Count > 0 && album.IsShared ? album.LeaveToOthers() : album.Take());
        foreach (var helper in helpers)
        {
            helper.WaitForExit();
            failed += helper.ExitCode;
        }
        if (albums.Sum(album => album.MakeSheets()) > 0)
            return failed == 0 ? 0 : 1;
        Console.Error.WriteLine($"No shot matches. The sources are: {string.Join(", ", sources.Select(s => s.Name))}.");
        return 1;
    }

    /// <summary>A game lives in a static world, so only another process can play another one meanwhile.</summary>
    private static List<Process> StartHelpers(int shots)
    {
        var count = Math.Min(Environment.ProcessorCount, shots / ShotsWorthAProcess);
        if (count < 2)
            return [];
        var (program, arguments) = (typeof(ShotsCommand).Assembly.Location, Environment.GetCommandLineArgs()[1..]);
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(own =>
                    Process.Start("dotnet", [program, .. arguments, "--share", $"{own}", "--share", $"{count}"])
                ),
        ];
    }
}
