/*
 * Checks that changes made after the last copy come back from the .sql files kept beside the
 * copies. The usual course is a Restart, which takes a copy, then a change, then RestartInHurry,
 * which takes none and damages or deletes the database. Content is compared before and after,
 * table by table. The theory goes further and has a second process write until it is killed.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Tembra.Server.Tests;

/// <summary>What has been changed since the last copy, when the database is damaged.</summary>
public sealed class JournalTests : BackendTest
{
    private const int Page = 4096;

    public enum Damage
    {
        Deleted,
        Emptied,
        Halved,
        OnePageOfNoise,
    }

    [Theory]
    [InlineData(Damage.Deleted)]
    [InlineData(Damage.Emptied)]
    [InlineData(Damage.Halved)]
    [InlineData(Damage.OnePageOfNoise)]
    public async Task Every_table_is_as_it_was_when_a_killed_backend_finds_its_file(Damage damage)
    {
        // Asked now because no backend runs inside the callback. Pages count from 1, hence the
        // page taken off.
        var place =
            Backend.Database.Number($"SELECT rootpage FROM sqlite_schema WHERE name = 'messages'") * Page - Page;
        var (before, confirmed) = (Array.Empty<byte>(), 0);
        await Restart(() =>
        {
            // The order matters: the clean file is saved first, then the other process changes it,
            // and only then is it damaged.
            before = File.ReadAllBytes(DatabaseFile);
            confirmed = ChangeUntilKilled();
            Spoil(damage, place);
        });
        Assert.Contains("records were damaged", Assert.Single(Notices));
        var restored = Content();
        // Each change leaves its number in this column, and adding 0 turns it into a number.
        var changes = Backend.Database.Number($"SELECT password_hash + 0 FROM credentials");
        // The process may be killed after committing a change but before reporting it, so 50
        // confirmed changes allow for 50 or 51.
        Assert.InRange(changes, confirmed, confirmed + 1);

        // The same changes are made again on the undamaged file, which gives the content that the
        // restored one must equal.
        await RestartInHurry(() => File.WriteAllBytes(DatabaseFile, before));
        for (var change = 1; change <= changes; change++)
            WritingBackend.Change(Backend.Database, change);
        Assert.Equal(Content(), restored);
    }

    /// <summary>Of a row that has been changed, the journal holds only what has been changed in it.</summary>
    [Fact]
    public async Task What_was_damaged_unseen_comes_from_the_copy()
    {
        await Restart();
        Backend.Database.Execute($"UPDATE users SET first_name = 'Ada' WHERE id = {DemoSchool.EnglishChildId}");
        var before = Content();
        // Goes past the backend, over a connection of its own. None of this may come back, neither
        // the names nor the addresses.
        Run("UPDATE users SET first_name = '???', email = id", DatabaseFile);
        // The row is now wrong in its address too, but this change touches only the name, so the
        // address has to come from the copy.
        Backend.Database.Execute($"UPDATE users SET first_name = 'Ada' WHERE id = {DemoSchool.EnglishChildId}");

        await RestartInHurry(() => File.Delete(DatabaseFile));

        Assert.Equal(before, Content());
    }

    /// <summary>A line that was broken off, or whose change was never committed, is followed by others.</summary>
    [Fact]
    public async Task Only_what_came_true_comes_back()
    {
        await Restart();
        var saved = File.ReadAllBytes(DatabaseFile);
        Backend.Database.Execute($"UPDATE users SET last_name = 'Nobody'");
        await RestartInHurry(() =>
        {
            // With the older file back, the change to the last names is one that the journal knows
            // but the database never kept.
            File.WriteAllBytes(DatabaseFile, saved);
            // The greatest name is the latest journal. The added line has no line end, as if
            // writing had stopped there, and the next change has to be readable after it.
            File.AppendAllText(Directory.GetFiles(Copies, "*.sql").Max()!, "\nDELETE FROM users");
        });
        Backend.Database.Execute($"UPDATE users SET first_name = 'Ada'");
        var before = Content();

        await RestartInHurry(() => File.Delete(DatabaseFile));

        Assert.Equal(before, Content());
    }

    [Fact]
    public async Task What_came_after_the_copy_of_an_earlier_version_is_added_to_it()
    {
        await Restart();
        Backend.Database.Execute($"UPDATE users SET first_name = 'Ada'");
        var before = Content();

        await RestartInHurry(() =>
        {
            // Without this table the copies look like those of an earlier version.
            foreach (var copy in Directory.GetFiles(Copies, "*.sqlite"))
                Run("DROP TABLE journal", copy);
            File.Delete(DatabaseFile);
        });

        Assert.Equal(before, Content());
    }

    /// <summary>It has restored them without the journal, whose lines would undo what was changed since.</summary>
    [Fact]
    public async Task Records_that_an_earlier_version_has_restored_and_copied_stay_as_they_are()
    {
        await Restart();
        // Taken before the change, unlike in the tests above, because here the change must not
        // come back.
        var before = Content();
        Backend.Database.Execute($"UPDATE users SET first_name = 'Nobody'");

        await RestartInHurry(() =>
        {
            // The new name no longer matches the journal's and sorts after it. Single also makes
            // sure that there is just this one copy.
            File.Move(
                Directory.GetFiles(Copies, "*.sqlite").Single(),
                Path.Combine(Copies, "tembra-2030-01-01-9.sqlite")
            );
            File.Delete(DatabaseFile);
        });

        Assert.Equal(before, Content());
    }

    /// <summary>
    /// The link gives the error of a failing disk. The table is somebody's own, and newer than the copy.
    /// </summary>
    [Fact]
    public async Task What_cannot_be_read_or_run_does_not_stop_the_rest()
    {
        await Restart();
        // The table is made after the copy was taken, so the insert below cannot be run on the
        // restored copy.
        await RestartInHurry(() => Run("CREATE TABLE later (id)", DatabaseFile));
        Backend.Database.Execute($"INSERT INTO later VALUES (1)");
        Backend.Database.Execute($"UPDATE users SET first_name = 'Ada'");

        await RestartInHurry(() =>
        {
            // "x.sql" gives "x.0.sql", which sorts before it, so the unreadable file comes ahead
            // of the one that is needed.
            File.CreateSymbolicLink(
                Directory.GetFiles(Copies, "*.sql").Max()!.Replace(".sql", ".0.sql"),
                "/proc/self/mem"
            );
            File.Delete(DatabaseFile);
        });

        Assert.False(Backend.Database.Exists($"SELECT 1 FROM users WHERE first_name <> 'Ada'"));
    }

    [Fact]
    public async Task Where_it_cannot_be_written_the_school_goes_on_without()
    {
        await RestartInHurry(() =>
        {
            Directory.Delete(Copies, recursive: true);
            // A plain file under this name prevents a folder from being made there.
            File.WriteAllText(Copies, "");
        });

        // An answer without a payload makes SignIn throw, so the call is itself the check.
        await SignIn(DemoSchool.TeacherEmail);
    }

    private static void Run(string sql, string file)
    {
        // Without pooling the file is closed on return, so that it can be deleted or opened by the
        // backend.
        using var database = new SqliteConnection($"Data Source={file};Pooling=false");
        database.Open();
        new SqliteCommand(sql, database).ExecuteNonQuery();
    }

    /// <returns>How many changes have been confirmed.</returns>
    private int ChangeUntilKilled()
    {
        const int enough = 50;
        using var process = Process.Start(
            new ProcessStartInfo("dotnet", [typeof(WritingBackend).Assembly.Location, Options.Folder])
            {
                RedirectStandardOutput = true,
            }
        )!;
        for (var change = 0; change < enough; change++)
            process.StandardOutput.ReadLine();
        process.Kill();
        // Lines may have been printed before the kill but not yet read: three of them give 53.
        // Counting line ends leaves out a line that was cut short.
        return enough + process.StandardOutput.ReadToEnd().Count(letter => letter == '\n');
    }

    /// <summary>
    /// Touches only the database file, so whatever the killed process left beside it stays. The
    /// noise is written before the cut, and a halved file may therefore contain some of it.
    /// </summary>
    private void Spoil(Damage damage, int place)
    {
        var bytes = File.ReadAllBytes(DatabaseFile);
        File.Delete(DatabaseFile);
        if (damage == Damage.Deleted)
            return;
        new Random(1).NextBytes(bytes.AsSpan(place, Page));
        var length = damage switch
        {
            Damage.Emptied => 0,
            Damage.Halved => bytes.Length / 2,
            _ => bytes.Length,
        };
        File.WriteAllBytes(DatabaseFile, bytes[..length]);
    }

    /// <summary>
    /// Gives one string for each table: its name and its rows as JSON, with their rowid. The
    /// journal table is left out of the comparison. A table name cannot be passed as a value, so
    /// the factory makes a query whose text already contains it.
    /// </summary>
    private List<string> Content() =>
        Backend
            .Database.Query($"SELECT name FROM sqlite_schema WHERE type = 'table' AND name <> 'journal' ORDER BY name")
            .ConvertAll(table =>
                table.Text("name")
                + JsonSerializer.Serialize(
                    Backend.Database.Query(
                        FormattableStringFactory.Create($"SELECT rowid, * FROM {table.Text("name")}")
                    )
                )
            );
}
