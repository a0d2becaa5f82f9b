using System.IO.Compression;
using System.Text;

namespace Tembra.Server.Tests;

/// <summary>A school with more records than can be read through while somebody waits for the first page.</summary>
public sealed class LargeSchoolTests : BackendTest
{
    private const int Results = 1000;
    private const int Page = 4096;

    private static readonly string Result =
        $$"""{"child_user_id":{{DemoSchool.EnglishChildId}},"game_id":1,"game_language":1,"start_date":"2026-05-04 09:00:00","end_date":"2026-05-04 09:01:00"}""";

    /// <summary>
    /// An earlier version keeps as text what a result holds beyond its columns, also when it is used again.
    /// </summary>
    [Fact]
    public async Task Results_of_an_earlier_version_are_packed_in_use_even_if_that_is_broken_off()
    {
        Options = Options with { Time = new HastyClock() };
        await Restart();
        Await(() => Backend.Database.Exists($"SELECT 1 FROM sqlite_schema WHERE name = 'results_of_child'"));
        AddResults("Niño's result ");

        await Restart();
        await Restart();
        Await(() => !Backend.Database.Exists($"SELECT 1 FROM sessions WHERE typeof(raw_data) = 'text'"));

        var packed = Backend.Database.Query($"SELECT raw_data FROM sessions ORDER BY id");
        Assert.Equal(
            Enumerable.Range(1, Results).Select(place => $"Niño's result {place}"),
            packed.Select(row => Unpack((byte[])row["raw_data"]!))
        );
    }

    /// <summary>The first two are met by the start, the others by whoever signs in or saves a result.</summary>
    [Theory]
    [InlineData("users")]
    [InlineData("sqlite_autoindex_pictures_1")]
    [InlineData("sessions")]
    [InlineData("sqlite_autoindex_sessions_1")]
    public async Task A_damaged_page_is_mended_before_anybody_notices_in(string place)
    {
        var token = await SpoilAndRestart(place);

        Assert.Equal(200, await Status("POST session/sessionsave", Result, token));
        await SignIn(DemoSchool.TeacherEmail);
        Assert.Contains("records were damaged", Assert.Single(Notices));
        Assert.Equal(2 * Results + 1, Backend.Database.Number($"SELECT COUNT(*) FROM sessions"));
    }

    [Fact]
    public async Task A_damaged_page_that_nobody_needs_is_mended_with_the_next_copy()
    {
        Options = Options with { Time = new HastyClock() };
        await SpoilAndRestart("drawings");

        Await(() => Notices.Count > 0);
        Assert.Contains("records were damaged", Assert.Single(Notices));
        Assert.Equal(2 * Results, Backend.Database.Number($"SELECT COUNT(*) FROM sessions"));
    }

    /// <summary>The next run takes it at once: the results of an earlier version are in no journal.</summary>
    [Fact]
    public async Task Whoever_cannot_wait_for_the_last_copy_loses_nothing()
    {
        await Restart();
        var before = Directory.GetFiles(Copies, "*.sqlite");
        AddResults("");

        Options = Options with { Time = new EndlessClock() };
        await Restart(() => Assert.Equal(before, Directory.GetFiles(Copies, "*.sqlite")), hurry: new(canceled: true));
        Await(() => !Directory.GetFiles(Copies, "*.sqlite").SequenceEqual(before));
        Assert.Equal(Results, Backend.Database.Number($"SELECT COUNT(*) FROM sessions"));
    }

    /// <summary>A hole in the file makes it seem larger than the disk.</summary>
    [Fact]
    public async Task Without_room_for_another_copy_only_the_last_stays_and_the_user_is_told()
    {
        await Restart();
        var copy = Directory.GetFiles(Copies, "*.sqlite").Single();

        Options = Options with { Time = new HastyClock() };
        await RestartInHurry(() =>
        {
            File.Copy(copy, Path.Combine(Copies, "tembra-2020-01-01.sqlite"));
            using var file = File.OpenWrite(DatabaseFile);
            file.SetLength(new DriveInfo(Options.Folder).AvailableFreeSpace / 2);
        });

        Await(() => Notices.Count > 0);
        Assert.Contains("too little room", Assert.Single(Notices));
        Assert.Equal(copy, Assert.Single(Directory.GetFiles(Copies, "*.sqlite")));
    }

    private static string Unpack(byte[] packed)
    {
        using var reader = new StreamReader(new BrotliStream(new MemoryStream(packed), CompressionMode.Decompress));
        return reader.ReadToEnd();
    }

    private static void Await(Func<bool> condition) =>
        Assert.True(SpinWait.SpinUntil(condition, TimeSpan.FromMinutes(1)));

    /// <summary>Half of the results, and the teacher's sign-in, are newer than the last copy.</summary>
    /// <param name="place">A table or an index, which loses its first page.</param>
    /// <returns>The teacher's token.</returns>
    private async Task<string> SpoilAndRestart(string place)
    {
        AddResults(new string('x', 40_000));
        await Restart();
        AddResults("new", day: "tomorrow");
        var token = await SignIn(DemoSchool.TeacherEmail);
        var top = Backend.Database.Number($"SELECT rootpage FROM sqlite_schema WHERE name = {place}");

        await RestartInHurry(() =>
        {
            using var file = File.OpenWrite(DatabaseFile);
            file.Position = (top - 1) * Page;
            file.Write(Encoding.ASCII.GetBytes(new string('?', Page)));
        });
        return token;
    }

    private void AddResults(string record, string day = "today") =>
        Backend.Database.Execute(
            $"""
            WITH RECURSIVE places (place) AS (SELECT 1 UNION ALL SELECT place + 1 FROM places WHERE place < {Results})
            INSERT INTO sessions (child_id, user_id, game_id, session_type, language, start_date, end_date, duration, percent, passed, raw_data)
            SELECT {DemoSchool.EnglishChildId}, {DemoSchool.TeacherId}, place, 0, 1, {day}, {day}, 60, 100, 1, {record} || place FROM places
            """
        );

    /// <summary>What is to come in a while comes at once.</summary>
    private sealed class HastyClock : TimeProvider
    {
        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
            base.CreateTimer(callback, state, TimeSpan.Zero, period);
    }

    /// <summary>What is to come in a while never does.</summary>
    private sealed class EndlessClock : TimeProvider
    {
        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
            base.CreateTimer(callback, state, dueTime > TimeSpan.Zero ? Timeout.InfiniteTimeSpan : dueTime, period);
    }
}
