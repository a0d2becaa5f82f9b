/*
 * Sends activity and game-stop records to one inactivity address through a shared Post, which
 * starts a routine and returns at once. The outcome reaches only the debug log.
 */
using static Tembra.App.Core.Settings;

namespace Tembra.App.Services;

/// <summary>Posts activity records. Nobody waits for the outcome, and nothing is sent again.</summary>
public sealed class AnalyticsService
{
    private const string EntryLine = "in TEMBRA INACTIVITY LOGS : ";

    public void LogInGameStopButton(InGameStopRequest request) => Post(request);

    public void LogActivity(InActivityData activity)
    {
        DebugLog(EntryLine + Json.Serialize(activity));
        Post(activity);
    }

    private static void Post(object record) =>
        Routine.Start(async () =>
        {
            DebugLog(EntryLine + Constants.TEMBRA_INACTIVITY_URL);
            var reply = await ApiRequest
                .Post(Constants.TEMBRA_INACTIVITY_URL, record)
                .Send<InGameStopResponse>("Exception in sending Tembra Inactivity logs.. Error Message : ");
            // A failed reply that still has a payload logs nothing here; only a missing payload is
            // reported as an error.
            if (reply.success)
                DebugLog("in Then for log stop button in game evenet : " + reply.payload?.message);
            else if (reply.payload is null)
                DebugLog("Error in stop button in game");
        });
}
