using Tembra.App.Device.Capture;
using Tembra.App.Device.DataBank;

namespace Tembra.App.Device;

/// <summary>The five kinds of facts about the device together: captured, read back and sent to the backend.</summary>
public sealed class DeviceReport
{
    private readonly DeviceInfoService identity = new();
    private readonly DeviceUserService user = new();
    private readonly DeviceTelcoService telephony = new();
    private readonly DeviceSystemInfoService system = new();
    private readonly DeviceNetworkService network = new();

    /// <summary>Captures all but the network, which takes a speed test.</summary>
    public async Task CaptureLocalFacts()
    {
        await identity.CaptureAndSaveDeviceInfo();
        await user.CaptureAndSaveDeviceUserInfo();
        await telephony.CaptureAndSaveTelcoInfo();
        await system.CaptureAndSaveSystemInfo();
    }

    public Task CaptureNetwork() => network.CaptureAndSaveNeworkInfo();

    public async Task<DeviceInfoRequest> Read() =>
        new()
        {
            device_information = await identity.GetDeviceInfoFromDB(),
            device_user = await user.GetDeviceUserInfoFromDB(),
            device_network = await network.GetDeviceNetworkInfoFromDB(),
            device_telco = await telephony.GetDeviceTelcoInfoFromDB(),
            device_system = await system.GetDeviceSystemInfoFromDB(),
        };

    /// <summary>Sends all five rows when any is unsent, and marks them once the backend has them.</summary>
    /// <param name="logPrefix">Names the sender in the debug log.</param>
    /// <returns>Whether a request was made and the backend answered it, well or not.</returns>
    public async Task<bool> SendDeviceInfo(string logPrefix = "")
    {
        var request = await Read();
        if (request.SyncFlags.Contains(null))
        {
            AppLogs.Debug("Unable to send data using API");
            return false;
        }

        if (!request.SyncFlags.Contains("0"))
            return false;

        Settings.DebugLog(logPrefix + "SendDeviceInfo from Loacal Table ");
        var reply = await DeviceInfoSync(request);
        await OnDeviceInfoSyncResponse(reply, logPrefix + "OnDeviceInfoSyncResponse || ");
        return reply.success || reply.statusCode != 0;
    }

    private async Task OnDeviceInfoSyncResponse(DeviceInfoResponse reply, string logPrefix)
    {
        if (!reply.success)
        {
            Settings.DebugLog($"{logPrefix}Response Failed: {reply.getError()}");
            return;
        }

        var (now, fault) = (CommonUtils.GetCurrentTimeInUTC().ToBackendText(), logPrefix + "Exception Ex: ");
        await Task.WhenAll(
            identity.MarkSent(now, fault),
            network.MarkSent(now, fault),
            system.MarkSent(now, fault),
            telephony.MarkSent(now, fault),
            user.MarkSent(now, fault)
        );
        AppLogs.Debug("data sent successfully using API");
    }

    private static Task<DeviceInfoResponse> DeviceInfoSync(DeviceInfoRequest request)
    {
        Settings.DebugLog(nameof(DeviceInfoSync));
        Settings.DebugLog("in DeviceInfoSync Send:" + Json.Serialize(request));
        return ApiRequest
            .Post(Constants.DEVICE_INFO_URL, request)
            .Then("DeviceInfoSync result")
            .Send<DeviceInfoResponse>("DeviceInfoSync: ex: ");
    }

    private sealed class DeviceInfoResponse : WebBoolResponse;
}

/// <summary>The latest row of each fact table; null for a table without one.</summary>
public sealed class DeviceInfoRequest
{
    public DeviceInfoEntity? device_information;
    public DeviceUserEntity? device_user;
    public DeviceNetworkEntity? device_network;
    public DeviceTelcoEntity? device_telco;
    public DeviceSystemInfoEntity? device_system;

    public IEnumerable<string?> SyncFlags =>
        [
            device_information?._syncDone,
            device_user?._syncDone,
            device_network?._syncDone,
            device_telco?._syncDone,
            device_system?._syncDone,
        ];
}
