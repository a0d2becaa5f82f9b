using System.Text;

namespace Tembra.Server.Tests;

/// <summary>What comes back of the results that came in after the last copy, when the database is damaged.</summary>
public sealed class NewerResultsTests : BackendTest
{
    private const int Results = 200;
    private const int NewChild = 99;
    private const string NewTeacher = "ana@hillside.example";
    private const int Page = 4096;

    /// <summary>The fields that say how a database has to be read, among them the one that makes it read-only.</summary>
    private const int Header = 100;

    public enum Place
    {
        AmongTheResults,
        Header,
        FirstPage,
        TopOfTheResults,
    }

    /// <summary>Only what lay in the damaged bytes themselves is gone. The school, its teacher and the child too have been added since the copy.</summary>
    [Theory]
    [InlineData(Place.AmongTheResults)]
    [InlineData(Place.Header)]
    [InlineData(Place.FirstPage)]
    [InlineData(Place.TopOfTheResults)]
    public async Task Every_result_that_is_whole_comes_back_once_after_damage_to(Place place)
    {
        await Restart();
        var putCopiesBack = RememberCopies();
        AddChildWithResults();
        var top = Backend.Database.Number($"SELECT rootpage FROM sqlite_schema WHERE name = 'sessions'");
        var lost = "";

        await Restart(() =>
        {
            putCopiesBack();
            var bytes = File.ReadAllBytes(DatabaseFile);
            var (start, length) = place switch
            {
                Place.Header => (0, Header),
                Place.FirstPage => (0, Page),
                Place.TopOfTheResults => ((top - 1) * Page, Page),
                _ => (bytes.AsSpan().IndexOf(Encoding.ASCII.GetBytes(Mark(Results / 2))) / Page * Page, Page),
            };
            if (place == Place.AmongTheResults)
                lost = Encoding.Latin1.GetString(bytes, start, length);
            new Random(1).NextBytes(bytes.AsSpan(start, length));
            File.WriteAllBytes(DatabaseFile, bytes);
        });

        Assert.Contains("records were damaged", Assert.Single(Notices));
        var saved = Backend.Database.Query($"SELECT raw_data FROM sessions WHERE child_id = {NewChild} ORDER BY id");
        Assert.Equal(
            Enumerable.Range(0, Results).Where(result => !lost.Contains(Mark(result))).Select(Record),
            saved.Select(row => row.Text("raw_data"))
        );
        await Send("POST user/sendotp", $$"""{"emailormobile":"{{NewTeacher}}"}""");
        Assert.Contains(Directory.GetFiles(Backend.Outbox), mail => File.ReadAllText(mail).Contains(NewTeacher));
    }

    private static string Mark(int result) => $"result {result:000} ";

    /// <summary>The longer ones have no room on one page.</summary>
    private static string Record(int result) => Mark(result) + string.Join(' ', Enumerable.Range(0, 10 * result));

    private void AddChildWithResults()
    {
        var db = Backend.Database;
        db.Execute($"INSERT INTO schools VALUES (7, 1, 'Hillside Preschool', 1)");
        db.Execute(
            $"INSERT INTO users (id, role, first_name, last_name, email, organization_id, school_id) VALUES (98, 'Teacher', 'Ana', 'New', {NewTeacher}, 1, 7)"
        );
        db.Execute($"INSERT INTO classrooms VALUES (9, 98, 7, 'Bees', 1, 1, 6)");
        db.Execute(
            $"INSERT INTO users (id, role, first_name, last_name, organization_id, school_id, classroom_id) VALUES ({NewChild}, 'Child', 'Ada', 'New', 1, 7, 9)"
        );
        for (var i = 0; i < Results; i++)
            db.Execute(
                $"""
                INSERT INTO sessions (child_id, user_id, game_id, session_type, language, start_date, end_date, duration, percent, passed, raw_data)
                VALUES ({NewChild}, 98, 1, 0, 1, {$"{i}"}, 'today', 60, 100, 1, {Record(i)})
                """
            );
    }
}
