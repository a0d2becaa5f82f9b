namespace Tembra.App.Services;

/// <summary>
/// Asks once more when a call made for a child gets no reply from the backend. One lost answer or one hiccup is soon
/// over, and she would otherwise have to fetch a grown-up.
/// </summary>
internal static class SecondTry
{
    private const double Pause = 5;

    /// <summary>A child waits no longer than this for a server that asks to be left alone.</summary>
    private const double LongestPause = 15;

    public static async Task<TReply> Of<TReply>(Func<Task<TReply>> call)
        where TReply : ApiResult
    {
        var answer = await call();
        if (answer.Undelivered is not { RetryAfter: <= LongestPause } failure)
            return answer;

        await Wait.RealSeconds(Math.Max(Pause, failure.RetryAfter));
        return await call();
    }
}
