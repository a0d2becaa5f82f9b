/*
 * Builds an old database from the embedded script before the backend first starts, so that this
 * start has to bring the old records up to date. The tests then read them through the API and
 * count the teachers in the table.
 */
using Microsoft.Data.Sqlite;

namespace Tembra.Server.Tests;

/// <summary>
/// Starts on a small school as the first version of the records held it. The teacher whom the settings name has changed
/// her address since.
/// </summary>
public sealed class FirstVersionTests : BackendTest
{
    /// <summary>
    /// The settings give this address, while the teacher signs in with the other one.
    /// </summary>
    private const string Named = "ana@hillside.example";
    private const string Own = "ana.ruiz@hillside.example";

    private int Teachers => Backend.Database.Number($"SELECT COUNT(*) FROM users WHERE role = 'Teacher'");

    public override async Task InitializeAsync()
    {
        var outbox = Directory.CreateDirectory(Path.Combine(Options.Folder, "outbox")).FullName;
        File.WriteAllText(Path.Combine(outbox, "first.txt"), $"From: x\nTo: {Named}\nSubject: x\n\nx\n");
        using var script = new StreamReader(GetType().Assembly.GetManifestResourceStream("FirstVersion.sql")!);
        // Without pooling, the end of this block really closes the file before the backend opens
        // it.
        using (var file = new SqliteConnection($"Data Source={DatabaseFile};Pooling=false"))
        {
            file.Open();
            new SqliteCommand(await script.ReadToEndAsync(), file).ExecuteNonQuery();
        }
        Options = Options with { School = new NewSchool("Hillside Preschool", Named) };
        await base.InitializeAsync();
    }

    [Fact]
    public async Task It_keeps_its_records_and_gets_new_accounts_only_for_new_teachers()
    {
        var school = (await Send("GET user/dashboard", "", await SignIn(Own)))["payload"]!["user"]!["classrooms"]![0]!;
        Assert.Equal(
            ("Leo", 60),
            ((string)school["childs"]![0]!["first_name"]!, (int)school["childs"]![0]!["play_time"]!)
        );
        // The settings still name her former address, and that must not create a second teacher.
        // An address not known before does, below.
        Assert.Equal(1, Teachers);

        Options = Options with { School = new NewSchool("Hillside Preschool", "ben@hillside.example") };
        await Restart();
        Assert.Equal(2, Teachers);
    }
}
