using Tembra.Headless;

namespace Tembra.App.Tests.Core;

public sealed class DebugLogTests : IDisposable
{
    private static readonly string Full = new('x', 2_000_000);

    private readonly TestHost host = new();

    public DebugLogTests() => Constants.Init();

    private static string Current => CommonUtils.ReadFile(Settings.LocalDataPath + "TA.log");

    private static IEnumerable<string?> Finished =>
        CommonUtils.GetFiles(Settings.DebugLogsPath).Select(Path.GetFileName);

    public void Dispose() => host.Dispose();

    [Fact]
    public void Nothing_is_written_until_more_than_ten_messages_wait()
    {
        Write("start");
        for (var i = 1; i <= 10; i++)
            Settings.DebugLog($"message {i}");
        Assert.DoesNotContain("message", Current);

        Settings.DebugLog("message 11");

        Assert.True(SpinWait.SpinUntil(() => Current.Contains("message 11"), TimeSpan.FromMinutes(1)));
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
    public void A_full_log_survives_two_more_starts()
    {
        Write(Full);
        Write(Full);
        Assert.Equal(["current_1.txt", "current_2.txt"], Finished);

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

    [Theory]
    [InlineData("""{"token": "s3cret","statusCode":200}""", "\"statusCode\":200")]
    [InlineData("""{"Newpassword":"a\"s3cret","id":7}""", "\"id\":7")]
    [InlineData("tembra://launch?code=s3cret&state=1", "&state=1")]
    public void Secrets_reach_neither_the_file_nor_the_console(string message, string kept)
    {
        Write(message);
        AppLogs.Debug(message);

        Assert.All(
            [Current, host.Logged.Entries.Last().Text],
            text => Assert.Equal((false, true), (text.Contains("s3cret"), text.Contains(kept)))
        );
    }

    private static void Write(string message, int level = Settings.DEBUG_INFO1)
    {
        Settings.DebugLog(message, level);
        Settings.Flush();
    }
}
