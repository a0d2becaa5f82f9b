using SkiaSharp;

namespace Tembra.Tools.Shots;

/// <summary>The wanted shots of one source, saved in a folder of its name.</summary>
internal sealed class Album(ShotSource source, IReadOnlyList<ShotFilter> filters, string folder)
{
    private readonly List<string> names = [];

    public bool IsShared => source.IsShared;

    public IEnumerable<Shot> Wanted => source.Shots().Where(shot => filters.Any(filter => filter.Wants(shot)));

    /// <summary>Takes every shot, or one process's share of them.</summary>
    /// <returns>How many failed.</returns>
    public int Take(int own = 0, int of = 1)
    {
        var failed = 0;
        foreach (var (index, shot) in Wanted.Index())
        {
            names.Add(shot.Name);
            if (index % of == own && !Save(shot))
                failed++;
        }
        return failed;
    }

    public int LeaveToOthers()
    {
        names.AddRange(Wanted.Select(shot => shot.Name));
        return 0;
    }

    /// <returns>How many pictures there are.</returns>
    public int MakeSheets()
    {
        using var sheets = new ContactSheets(Path.Combine(folder, source.Name));
        var found = names.FindAll(name => File.Exists(PathOf(name, ".png")));
        foreach (var name in found)
        {
            using var image = SKImage.FromEncodedData(PathOf(name, ".png"));
            sheets.Add(name, image);
        }
        return found.Count;
    }

    /// <summary>One game that fails does not keep the others from being seen.</summary>
    private bool Save(Shot shot)
    {
        try
        {
            using var image = shot.Render();
            if (image is null)
                return true;
            Png.Save(image, PathOf(shot.Name, ".png"));
            if (shot.Words?.Invoke() is { } words)
                File.WriteAllText(PathOf(shot.Name, ".txt"), words);
            return true;
        }
        catch (Exception failure)
        {
            Console.Error.WriteLine($"{source.Name}/{shot.Name}: {failure.Message.Split('\n')[0]}");
            return false;
        }
    }

    private string PathOf(string name, string extension) => Path.Combine(folder, source.Name, name + extension);
}
