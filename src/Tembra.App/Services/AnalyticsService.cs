using static Tembra.App.Core.Settings;

namespace Tembra.App.Services;

/// <summary>Posts activity records. Nobody waits for the outcome, and nothing is sent again.</summary>
public sealed class AnalyticsService
{
    private const string EntryLine = "in TEMBRA INACTIVITY LOGS : ";

    public void LogInGameStopButton(InGameStopRequest request) => Post(request);

    public void LogActivity(InActivityData activity)
    {
        DebugLog(EntryLine + Json.Serialize(activity), DEBUG_INFO2);
        Post(activity);
    }

    private static void Post(object record) =>
        Routine.Start(async () =>
        {
            DebugLog(EntryLine + Constants.TEMBRA_INACTIVITY_URL, DEBUG_INFO2);
            var reply = await ApiRequest
                .Post(Constants.TEMBRA_INACTIVITY_URL, record)
                .Send<InGameStopResponse>("Exception in sending Tembra Inactivity logs.. Error Message : ");
            if (reply.success)
                DebugLog("in Then for log stop button in game evenet : " + reply.payload?.message, DEBUG_INFO3);
            else if (reply.payload is null)
                DebugLog("Error in stop button in game", DEBUG_INFO3);
        });
}
