/*
 * Writes log entries to one current file and moves it into a folder once it is full. Write redacts
 * each message, then follows logToFile: files for upload are finished by size or age under a UTC
 * time stamp, others by size alone under a running number. createdUtc ties the steps together:
 * Append sets it with a file's first entry and Finish clears it. RenameFilesInLogsDirectory
 * belongs before the first Write, since it deletes the current file without clearing createdUtc.
 */
using System.Globalization;

namespace Tembra.App.Core;

/// <summary>The current log file and the folder of finished ones.</summary>
internal sealed class DebugLogFiles(string dataFolder)
{
    public const string FileName = "TA.log";
    public const string FolderName = "DebugLogs";

    private const long MaxBytes = 2_000_000;
    private static readonly TimeSpan MaxAgeForUpload = TimeSpan.FromMinutes(15);

    private readonly string current = Path.Combine(dataFolder, FileName);
    private readonly string folder = Path.Combine(dataFolder, FolderName);

    // Not every file system records when a file was made.
    private DateTime? createdUtc;

    private string UploadName =>
        string.Create(CultureInfo.InvariantCulture, $"TMBLOG_{createdUtc:yyyyMMdd_HHmmss}.txt");

    public void Write(DebugLogEntry entry)
    {
        var message = Redaction.Apply(entry.Message?.ToString());
        if (Constants.logToFile)
            WriteForUpload(entry, message);
        else if (Append(Clock.Now, entry.IsError, message) > MaxBytes)
            Finish($"current_{GetPrefix()}.txt");
    }

    /// <summary>A full log is "current" in its own run, then "prev", then "prev_plus", and then it is gone.</summary>
    public void RenameFilesInLogsDirectory()
    {
        Try(() => File.Delete(current));
        Try(() => Directory.CreateDirectory(folder));
        // The oldest go first and the order matters: renaming "current" before "prev" would move
        // those files two stages at once. So current_3.txt becomes prev_3.txt, then
        // prev_plus_3.txt.
        ForEachNamed("plus", name => File.Delete(Path.Combine(folder, name)));
        Rename("prev", "prev_plus");
        Rename("current", "prev");
    }

    public void FinishForUpload()
    {
        if (createdUtc is not null)
            Try(() => Finish(UploadName));
    }

    private void WriteForUpload(DebugLogEntry entry, string message)
    {
        var size = Append(entry.Time, entry.IsError || entry.Level == Settings.DEBUG_ERROR, message);
        // Age is checked only when an entry is written, so a quiet log stays open beyond 15
        // minutes until the next entry or FinishForUpload.
        if (size > MaxBytes || Clock.UtcNow - createdUtc > MaxAgeForUpload)
            Finish(UploadName);
    }

    /// <summary>Each file begins with the build, since it may be all that a report brings along.</summary>
    /// <returns>The file's size afterwards.</returns>
    private long Append(DateTime time, bool isError, string message)
    {
        if (createdUtc is null)
        {
            // Set before the call below, which would otherwise recurse without end.
            createdUtc = Clock.UtcNow;
            Append(time, isError: false, $"{TembraApp.Name} {TembraApp.Build}");
        }
        File.AppendAllText(current, $"\n{time} || {(isError ? "Error: " : "DebugLog")} || {message}\n");
        return new FileInfo(current).Length;
    }

    private void Finish(string name)
    {
        var target = Path.Combine(Directory.CreateDirectory(folder).FullName, name);
        if (File.Exists(target))
            return;

        File.Move(current, target);
        // Reached only after a successful move; otherwise the same file goes on being filled.
        createdUtc = null;
    }

    /// <summary>
    /// One above the highest number in use: current_2.txt splits into "current", "2" and "txt",
    /// giving 0, 2, 0 and so 3. With no such file it is 1.
    /// </summary>
    private int GetPrefix() =>
        1
        + Named("current")
            .SelectMany(name => name.Split('_', '.'))
            .Select(part => int.TryParse(part, out var number) ? number : 0)
            .DefaultIfEmpty()
            .Max();

    private void Rename(string from, string to) =>
        ForEachNamed(from, name => File.Move(Path.Combine(folder, name), Path.Combine(folder, name.Replace(from, to))));

    private void ForEachNamed(string word, Action<string> step) => Named(word).ForEach(name => Try(() => step(name)));

    /// <summary>
    /// The names are collected into a list first, so renaming does not disturb the enumeration.
    /// </summary>
    private List<string> Named(string word) =>
        Directory.Exists(folder)
            ?
            [
                .. new DirectoryInfo(folder)
                    .EnumerateFiles()
                    .Select(file => file.Name)
                    .Where(name => name.Contains(word)),
            ]
            : [];

    private static void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog("|| Exception handled" + error, Settings.DEBUG_ERROR);
        }
    }
}
