namespace Tembra.App.Teachers;

/// <summary>How the grown-ups' screens wait for the backend, and what they make of its refusals.</summary>
internal static class Answers
{
    private const string NoReason = "Please contact administrator.";

    /// <summary>Blocks the screen until the answer is there, so that nothing is sent twice.</summary>
    public static async Task<TAnswer> Awaited<TAnswer>(this Task<TAnswer> call)
    {
        using var wait = overlayController!.ShowWaiting(OverlayController.Dimmed);
        return await call;
    }

    public static string Reason(this ApiResult answer) =>
        answer.getError() is { Length: > 0 } reason ? reason : NoReason;

    /// <summary>Without any answer the no-internet screen follows. A refusal is shown, and the screen stays.</summary>
    public static void ReportFailure(
        this ApiResult answer,
        string heading = Prompts.ErrorHeading,
        string button = "Okay"
    )
    {
        Settings.DebugLog("************** Error : " + answer.getError(), Settings.DEBUG_ERROR);
        if (answer is { success: false, statusCode: 0 })
            uiController?.GoToNoInternetState(NoInternetState.UserType.Adult);
        else
            Prompts.Tell(heading, answer.success ? NoReason : answer.Reason(), button);
    }
}
