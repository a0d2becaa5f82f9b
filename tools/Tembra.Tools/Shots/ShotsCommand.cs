using System.CommandLine;

namespace Tembra.Tools.Shots;

/// <summary>Saves screenshots, a folder for each source, with contact sheets beside the folders.</summary>
public sealed class ShotsCommand : Command
{
    private readonly Argument<DirectoryInfo> folder = new("DIR") { Description = "Where the pictures go." };
    private readonly Argument<string[]> names = new("NAME")
    {
        Description = "A source, a shot, or source/shot; * matches anything. Without names, everything.",
    };
    private readonly Option<DirectoryInfo?> against = new("--against")
    {
        Description = "The DIR of an earlier run. Names the shots that have changed since, and draws old above new.",
    };
    private readonly Option<int?> sample = new("--sample")
    {
        Description = "Instead, this many random rounds, each with the words that the child has heard.",
    };
    private readonly Option<int> seed = new("--seed")
    {
        Description = "Another random sample.",
        DefaultValueFactory = _ => 1,
    };
    private readonly Option<bool> helps = new(Assistants.Option) { Hidden = true };

    public ShotsCommand()
        : base("shots", "Save screenshots and contact sheets.")
    {
        Add(folder);
        Add(names);
        Add(against);
        Add(sample);
        Add(seed);
        Add(helps);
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
        var path = line.GetRequiredValue(folder).FullName;
        var albums = sources
            .Where(source => filters.Exists(filter => filter.Wants(source)))
            .Select(source => new Album(source, filters.FindAll(filter => filter.Wants(source)), path))
            .ToList();

        var shared = albums.Where(album => album.IsShared).SelectMany(album => album.Tasks()).ToList();
        if (line.GetValue(helps))
            return Assistants.Help(shared);

        var failed = albums.Where(album => !album.IsShared).Sum(album => album.Tasks().Count(save => !save()));
        failed += Assistants.Share(shared);
        if (albums.Sum(album => album.Finish()) == 0)
        {
            Console.Error.WriteLine(
                failed > 0 ? "No picture could be taken."
                : albums.Exists(album => album.HasShots) ? "What matches has no picture: no such moment comes about."
                : $"No shot matches. The sources are: {string.Join(", ", sources.Select(s => s.Name))}."
            );
            return 1;
        }
        if (line.GetValue(against) is { } earlier)
            foreach (var album in albums)
                album.Compare(earlier.FullName);
        return failed == 0 ? 0 : 1;
    }
}
