/*
 * Checks how EarlierRuns.PutAsideUnusable treats a data folder in which entries have the wrong
 * type. Dispensable ones must be moved out of the way and named in the notice it returns, while an
 * unusable tembradata must raise an exception. Each test works in a temporary folder of its own.
 */
namespace Tembra.Hosting.Tests;

/// <summary>
/// An administrator may open every file, so a folder stands for a file that cannot be read, and a file for a folder.
/// </summary>
public sealed class EarlierRunsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("tembra-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_Tembra_can_do_without_is_put_aside_and_named()
    {
        var (preferences, games, secrets) = (In("preferences.json"), In("tembra_games"), In("secrets.json"));
        File.WriteAllText(secrets, "{}");
        // The second round shows that an entry put aside earlier does not block another of the
        // same name.
        for (var time = 0; time < 2; time++)
        {
            Directory.CreateDirectory(preferences);
            File.WriteAllText(games, "");

            var notice = EarlierRuns.PutAsideUnusable(folder);

            Assert.Contains(preferences, notice);
            Assert.Contains(games, notice);
            Assert.DoesNotContain(secrets, notice);
            Assert.False(Path.Exists(preferences) || Path.Exists(games));
        }

        // That is secrets.json and two put-aside entries from each of two rounds, 1 + 2 × 2, so
        // nothing was deleted or overwritten.
        Assert.Equal(5, Directory.GetFileSystemEntries(folder).Length);
        Assert.Null(EarlierRuns.PutAsideUnusable(folder));
    }

    [Fact]
    public void Where_results_could_not_be_kept_nothing_starts()
    {
        File.WriteAllText(In("tembradata"), "");

        var refusal = Assert.Throws<UnauthorizedAccessException>(() => EarlierRuns.PutAsideUnusable(folder));

        Assert.Contains(In("tembradata"), refusal.Message);
    }

    private string In(string name) => Path.Combine(folder, name);
}
