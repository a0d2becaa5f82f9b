namespace Tembra.Hosting;

/// <summary>
/// What earlier runs have left in the data folder. Copied there as another user of the computer, it cannot be used,
/// which has to come out before anything depends on it.
/// </summary>
public static class EarlierRuns
{
    private const string Records = "tembradata";
    private static readonly string[] Files = ["preferences.json", "secrets.json"];
    private static readonly string[] Folders = ["keys", "tembra_games"];

    /// <summary>Puts aside what Tembra can do without: preferences, sign-ins and downloaded games.</summary>
    /// <returns>What to tell the user; null when all was well.</returns>
    /// <exception cref="UnauthorizedAccessException">Results could not be kept. The message names the
    /// place.</exception>
    public static string? PutAsideUnusable(string dataFolder)
    {
        Use(Path.Combine(dataFolder, Records), TryFolder);
        var notices = Files
            .Select(name => PutAside(Path.Combine(dataFolder, name), path => File.OpenRead(path).Dispose()))
            .Concat(Folders.Select(name => PutAside(Path.Combine(dataFolder, name), TryFolder)))
            .OfType<string>()
            .ToList();
        return notices.Count == 0 ? null : string.Join("\n\n", notices);
    }

    private static string? PutAside(string path, Action<string> attempt)
    {
        try
        {
            Use(path, attempt);
            return null;
        }
        catch (UnauthorizedAccessException problem)
        {
            var aside = Enumerable
                .Range(1, int.MaxValue)
                .Select(number => $"{path}.unreadable{number}")
                .First(name => !Path.Exists(name));
            Directory.Move(path, aside);
            return $"{problem.Message}\nTembra starts without it, and has kept it as\n{aside}";
        }
    }

    private static void Use(string path, Action<string> attempt)
    {
        if (Path.Exists(path))
            attempt(path);
    }

    private static void TryFolder(string path)
    {
        if (File.Exists(path))
            throw new UnauthorizedAccessException($"'{path}' is not a folder.");

        Directory.GetFileSystemEntries(path);
        var probe = Path.Combine(path, Path.GetRandomFileName());
        try
        {
            File.Create(probe).Dispose();
            File.Delete(probe);
        }
        catch (UnauthorizedAccessException)
        {
            throw new UnauthorizedAccessException($"Tembra may not write to '{path}'.");
        }
        catch (IOException)
        {
            // The disk is full, which is told elsewhere.
        }
    }
}
