using System.Globalization;
using Tembra.App.Device.DataBank;

namespace Tembra.App.Device;

/// <summary>Keeps the application's events in the device log, and sends them to the backend.</summary>
public static class DeviceLogsService
{
    /// <summary>Adds an event, without holding up the frame.</summary>
    public static void Record(string eventType, string description)
    {
        var now = CommonUtils.GetCurrentTimeInUTC(dataController.time_zone_difference);
        var entry = new DeviceLogsEntity
        {
            date = now.ToString("MM/dd/yyyy", CultureInfo.InvariantCulture),
            time = now.ToString("hh:mm tt", CultureInfo.InvariantCulture),
            type = eventType,
            event_desc = description,
        };
        Routine.Start(() => Change("CaptureAppLogEvent:DeviceLogsTable ex: ", table => table.addData(entry)));
    }

    /// <summary>The events of the last thirty days that have any, newest first; none when the database fails.</summary>
    public static async Task<List<DeviceLogsEntity>> GetDeviceLogsFromDB() =>
        await Read("GetAndDisplayDeviceLogs || Exception Ex: ", table => table.getLastThirtyDaysEntries()) ?? [];

    /// <summary>Sends the unsent events, and marks those that the backend confirms.</summary>
    /// <param name="prune">Whether old days are deleted after a confirmed upload.</param>
    /// <param name="logPrefix">Names the sender in the debug log.</param>
    public static async Task SendDeviceLogs(bool prune, string logPrefix = "")
    {
        var unsent =
            await Read(logPrefix + "SendDeviceLogs || Exception Ex: ", table => table.getUnsyncedEntries()) ?? [];
        Settings.DebugLog($"{logPrefix}SendDeviceLogs || deviceLogsRequest.device_logs : {unsent.Count}");
        if (unsent.Count == 0)
            return;

        var reply = await DeviceLogsSync(new DeviceLogsRequest { device_logs = unsent });
        await OnDeviceLogsSyncResponse(reply, prune, logPrefix + "OnDeviceLogsSyncResponse || ");
    }

    private static async Task OnDeviceLogsSyncResponse(DeviceLogsResponse reply, bool prune, string logPrefix)
    {
        if (!reply.HasData)
        {
            Settings.DebugLog($"{logPrefix}Response Failed:  errorcode :{reply.statusCode}");
            Settings.DebugLog($"{logPrefix}Response Failed:  msg :{reply.error.message}");
            return;
        }
        if (reply.Data.Count == 0)
            return;

        var now = CommonUtils.GetCurrentTimeInUTC().ToBackendText();
        await Change(
            logPrefix + "Exception Ex: ",
            table =>
            {
                table.updateSyncStatusToDoneByEventID(reply.Data, now);
                if (prune)
                    table.deleteOldEntries();
            }
        );
    }

    private static Task<DeviceLogsResponse> DeviceLogsSync(DeviceLogsRequest request)
    {
        Settings.DebugLog(nameof(DeviceLogsSync));
        Settings.DebugLog("in DeviceLogsSync Send:" + Json.Serialize(request));
        return ApiRequest
            .Post(Constants.DEVICE_LOGS_URL, request)
            .Then("DeviceLogsSync result")
            .Send<DeviceLogsResponse>("DeviceLogsSync: ex: ");
    }

    internal static Task Change(string faultPrefix, Action<DeviceLogsTable> change) =>
        Read(
            faultPrefix,
            table =>
            {
                change(table);
                return table;
            }
        );

    internal static Task<T?> Read<T>(string faultPrefix, Func<DeviceLogsTable, T> job)
        where T : class
    {
        var device = DeviceFacts.UniqueId;
        return DeviceDatabase.Read(
            faultPrefix,
            path =>
            {
                using var table = new DeviceLogsTable(path, device);
                return job(table);
            }
        );
    }

    private sealed class DeviceLogsRequest
    {
        public required List<DeviceLogsEntity> device_logs;
    }

    private sealed class DeviceLogsResponse : ApiResult<List<string>>;
}
