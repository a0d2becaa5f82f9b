/*
 * Keeps the names in a list for their order and in a set for look-ups and to turn duplicates away,
 * so a change must reach both. ReadFileData fills them from the file, Append extends them and the
 * file, and Remove touches memory only. File work runs through Try, which logs a disk failure
 * instead of throwing, so memory can then differ from the file.
 */
namespace Tembra.App.Content;

/// <summary>The names of the cached games, oldest first, and the file that lists them one to a line.</summary>
internal sealed class CachedGameList
{
    private readonly List<string> cachedGames = [];
    private readonly HashSet<string> mapCachedGames = [];

    public IReadOnlyList<string> Names => cachedGames;

    private static string FilePath => Constants.appDataPath + "gameList.txt";

    public bool Contains(string name) => mapCachedGames.Contains(name);

    public void ReadFileData() =>
        Try(
            nameof(ReadFileData),
            "Reading finished",
            () =>
            {
                // Names already held are skipped, so a second read adds no duplicates. A missing
                // file is created empty through Clear.
                if (File.Exists(FilePath))
                    cachedGames.AddRange(
                        File.ReadLines(FilePath).Where(name => name != "" && mapCachedGames.Add(name))
                    );
                else
                    Clear();
            }
        );

    public void Append(IEnumerable<string> names)
    {
        // The filter fills the set as it runs, so ToList makes it run just once. With A cached,
        // appending A, B, B adds a single B to list and file.
        var added = names.Where(mapCachedGames.Add).ToList();
        cachedGames.AddRange(added);
        Try("WriteFileData", "Append Finished", () => File.AppendAllText(FilePath, Lines(added)));
    }

    /// <summary>The file follows at the next <see cref="Rewrite"/>.</summary>
    public void Remove(string name)
    {
        cachedGames.Remove(name);
        mapCachedGames.Remove(name);
    }

    public void Clear()
    {
        cachedGames.Clear();
        mapCachedGames.Clear();
        Rewrite();
    }

    public void Rewrite() =>
        Try("WriteFileData", "Rewrite Finished", () => AtomicFile.WriteText(FilePath, Lines(cachedGames)));

    /// <summary>
    /// The newline after the last name lets a later Append start on a fresh line.
    /// </summary>
    private static string Lines(List<string> names) => string.Concat(names.Select(name => name + "\n"));

    private void Try(string operation, string outcome, Action step)
    {
        try
        {
            step();
            CacheLog.Note($"{operation}|| {outcome} || count: {cachedGames.Count}");
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            CacheLog.Note($"{operation}|| Exception: {error.Message}");
        }
    }
}

internal static class CacheLog
{
    public static void Note(string text) => Settings.DebugLog("CACHECHECKER :: CacheManager || " + text);
}
