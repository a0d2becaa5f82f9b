/*
 * Checks when the debug log reaches the disk, how full logs are renamed and dropped over several
 * starts, and what is kept out of them. Messages wait in a queue, so the tests go through Write,
 * which flushes, before they read Current or Finished. Constants.Init stands for a start of the
 * app: the constructor calls it once, and tests call it again to age the logs.
 */
using Tembra.Headless;

namespace Tembra.App.Tests.Core;

public sealed class DebugLogTests : IDisposable
{
    /// <summary>
    /// A single message of this size fills a log, so writing it moves the current file to the
    /// finished ones.
    /// </summary>
    private static readonly string Full = new('x', 2_000_000);

    private readonly TestHost host = new();

    public DebugLogTests() => Constants.Init();

    private static string Current => CommonUtils.ReadFile(Settings.LocalDataPath + "TA.log");

    /// <summary>
    /// Evaluated anew at each use, so it shows the folder as it is at that moment.
    /// </summary>
    private static IEnumerable<string?> Finished =>
        CommonUtils.GetFiles(Settings.DebugLogsPath).Select(Path.GetFileName);

    public void Dispose() => host.Dispose();

    [Fact]
    public void Nothing_is_written_until_more_than_ten_messages_wait()
    {
        // Flushed, so the queue is empty and the ten messages that follow are the only ones
        // waiting.
        Write("start");
        for (var i = 1; i <= 10; i++)
            Settings.DebugLog($"message {i}");
        Assert.DoesNotContain("message", Current);

        Settings.DebugLog("message 11");

        // The eleventh message starts a write that need not be done when DebugLog returns, hence
        // the polling.
        Assert.True(SpinWait.SpinUntil(() => Current.Contains("message 11"), TimeSpan.FromMinutes(1)));
    }

    [Fact]
    public void What_goes_wrong_in_every_frame_is_written_once_and_lines_for_the_console_are_not()
    {
        host.ExpectError("broken");
        var fault = new InvalidOperationException("broken");
        for (var frame = 0; frame < 3; frame++)
            Log.Exception(fault);
        AppLogs.Warning("for the console");
        Settings.Flush();

        // Split returns one piece more than there are matches, so 2 means the fault was written
        // exactly once in three frames.
        Assert.Equal(2, Current.Split("|| Error:  || System.InvalidOperationException: broken").Length);
        Assert.DoesNotContain("for the console", Current);
    }

    [Theory]
    [InlineData(true, "|| Error:  || broken")]
    [InlineData(false, "|| DebugLog || broken")]
    public void Level_one_counts_as_an_error_only_in_logs_for_upload(bool logToFile, string line)
    {
        Constants.logToFile = logToFile;

        Write("broken", Settings.DEBUG_ERROR);

        Assert.EndsWith(line + "\n", Current);
    }

    [Fact]
    public void Each_file_begins_with_the_build()
    {
        // The first message finishes its file and the second opens a new one, which gives two
        // files to compare. The build stands on the second line of each.
        Write(Full);
        Write("next");

        Assert.All(
            [File.ReadAllText(Settings.DebugLogsPath + Finished.Single()), Current],
            log => Assert.EndsWith($"|| Tembra {TembraApp.Build}", log.Split('\n')[1])
        );
    }

    [Fact]
    public void A_full_log_survives_two_more_starts()
    {
        Write(Full);
        Write(Full);
        Assert.Equal(["current_1.txt", "current_2.txt"], Finished);

        // Each start ages the finished logs by one step, from current to prev to prev_plus, and
        // those already at prev_plus go. The two full logs are therefore prev_plus after two
        // starts, and the third start replaces them with the log that was prev_1.
        Constants.Init();
        Write(Full);
        Constants.Init();
        Assert.Equal(["prev_1.txt", "prev_plus_1.txt", "prev_plus_2.txt"], Finished);

        Constants.Init();
        Assert.Equal(["prev_plus_1.txt"], Finished);
    }

    [Fact]
    public void A_log_for_upload_is_finished_by_the_first_write_after_fifteen_minutes()
    {
        Constants.logToFile = true;
        // Taken before the clock moves, because the file keeps the time at which it was begun.
        // Exactly fifteen minutes is not yet too old; one second more is, and the write that finds
        // this out still lands in the same file.
        var name = $"TMBLOG_{Clock.UtcNow:yyyyMMdd_HHmmss}.txt";
        Write("first");
        host.WallClock.Advance(TimeSpan.FromMinutes(15));
        Write("second");
        Assert.Empty(Finished);

        host.WallClock.Advance(TimeSpan.FromSeconds(1));
        Write("third");
        Constants.Init();

        Assert.Contains("third", File.ReadAllText(Settings.DebugLogsPath + name));
    }

    /// <summary>
    /// The second value is text that must survive, so that masking does not swallow the
    /// neighbouring fields. The password row hides its secret behind an escaped quote, and "name"
    /// is masked beside a classroom_id but kept beside a key.
    /// </summary>
    [Theory]
    [InlineData("""{"token": "s3cret","statusCode":200}""", "\"statusCode\":200")]
    [InlineData("""{"Newpassword":"a\"s3cret","id":7}""", "\"id\":7")]
    [InlineData("""{"IFSP_id":987654,"main_ethnicity":987654,"grade":7}""", "\"grade\":7")]
    [InlineData("""{"picture_path":"https://school.example/s3cret.jpeg","id":7}""", "\"id\":7")]
    [InlineData("""{"id":7,"first_name":"s3cret","last_name":"s3cret","email":"s3cret@school.example"}""", "\"id\":7")]
    [InlineData("""{"classroom_id": 7, "name": "s3cret"}""", "\"classroom_id\": 7")]
    [InlineData("""{"key":7,"name":"kept"}""", "kept")]
    [InlineData("Child Pic already exist 11_photo_s3cret.jpeg", "11_***.jpeg")]
    [InlineData("tembra://launch?code=s3cret&state=1", "&state=1")]
    public void Secrets_reach_neither_the_file_nor_the_console(string message, string kept)
    {
        Write(message);
        // The file and the console are reached by separate calls, so each has to mask the message
        // itself.
        AppLogs.Debug(message);

        Assert.All(
            [Current, host.Logged.Entries.Last().Text],
            text =>
            {
                Assert.DoesNotMatch("s3cret|987654", text);
                Assert.Contains(kept, text);
            }
        );
    }

    private static void Write(string message, int level = Settings.DEBUG_INFO1)
    {
        Settings.DebugLog(message, level);
        Settings.Flush();
    }
}
