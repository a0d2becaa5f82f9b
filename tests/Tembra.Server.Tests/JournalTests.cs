using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Tembra.Server.Tests;

/// <summary>What has been changed since the last copy, when the database is gone.</summary>
public sealed class JournalTests : BackendTest
{
    private const int Child = DemoSchool.EnglishChildId;

    [Fact]
    public async Task Whatever_was_changed_comes_back_although_a_line_was_broken_off()
    {
        await Restart();
        var db = Backend.Database;
        var token = await SignIn(DemoSchool.TeacherEmail);
        await Send("POST child/addimage", Photo(Child), token);
        db.Execute($"INSERT INTO tracks VALUES (1, 'today', 'tomorrow'), (2, 'today', 'tomorrow')");
        db.Execute($"INSERT INTO track_topics VALUES (1, 2, 3), (2, 3, 4)");
        File.AppendAllText(Directory.GetFiles(Copies, "*.sql").Max()!, "\nDELETE FROM users");

        await Send("POST child/addimage", Photo(Child, bytes: 2), token);
        db.Execute($"DELETE FROM tracks WHERE class_id = 1");
        db.Execute($"INSERT INTO no_reward_events VALUES ({Child}, {"Niño's\r\n{0} -- ; day"})");
        await Send("POST logout", "", token);

        var before = Content();
        await RestartInHurry(() => File.Delete(DatabaseFile));
        Assert.Contains("records were damaged", Assert.Single(Notices));
        Assert.Equal(before, Content());
    }

    [Fact]
    public async Task Where_it_cannot_be_written_the_school_goes_on_without()
    {
        await RestartInHurry(() =>
        {
            Directory.Delete(Copies, recursive: true);
            File.WriteAllText(Copies, "");
        });

        await SignIn(DemoSchool.TeacherEmail);
    }

    private IEnumerable<string> Content() =>
        Backend
            .Database.Query($"SELECT name FROM sqlite_schema WHERE type = 'table' ORDER BY name")
            .Select(table => table.Text("name"))
            .Select(table =>
                table
                + JsonSerializer.Serialize(
                    Backend.Database.Query(FormattableStringFactory.Create($"SELECT rowid, * FROM {table}"))
                )
            )
            .ToList();
}
