using System.CommandLine;

namespace Tembra.Tools.Shots;

/// <summary>Saves screenshots, a folder for each source, with contact sheets beside the folders.</summary>
public sealed class ShotsCommand : Command
{
    public ShotsCommand()
        : base("shots", "Save screenshots and contact sheets.")
    {
        var folder = new Argument<DirectoryInfo>("DIR") { Description = "Where the pictures go." };
        var names = new Argument<string[]>("NAME")
        {
            Description = "A source, a shot, or source/shot; * matches anything. Without names, everything.",
        };
        Arguments.Add(folder);
        Arguments.Add(names);
        SetAction(line => Run(line.GetRequiredValue(folder).FullName, line.GetValue(names) ?? []));
    }

    private static int Run(string folder, string[] names)
    {
        var sources = Discovery.CreateAll<ShotSource>().OrderBy(source => source.Name).ToList();
        var filters = names.Select(name => ShotFilter.Parse(name, sources)).DefaultIfEmpty(ShotFilter.All).ToList();
        var taken = sources.Sum(source => Take(source, filters.FindAll(filter => filter.Wants(source)), folder));
        if (taken > 0)
            return 0;
        Console.Error.WriteLine($"No shot matches. The sources are: {string.Join(", ", sources.Select(s => s.Name))}.");
        return 1;
    }

    private static int Take(ShotSource source, List<ShotFilter> filters, string folder)
    {
        if (filters.Count == 0)
            return 0;
        var taken = 0;
        using var sheets = new ContactSheets(Path.Combine(folder, source.Name));
        foreach (var shot in source.Shots().Where(shot => filters.Exists(filter => filter.Wants(shot))))
        {
            using var image = shot.Render();
            Png.Save(image, Path.Combine(folder, source.Name, shot.Name + ".png"));
            sheets.Add(shot.Name, image);
            taken++;
        }
        return taken;
    }
}
