using System.Diagnostics;
using System.Globalization;
using Tembra.Engine.Net;

namespace Tembra.App.Device.Capture;

/// <summary>Sends half a megabyte for the backend to time, and times a download itself.</summary>
internal static class SpeedTest
{
    private const int UploadLetters = 524_288;
    private const double BytesPerKilobit = 125;

    /// <summary>Both speeds as text; empty when the backend did not take part.</summary>
    public static async Task<(string Up, string Down)> Run() => await OnNetSpeedResponse(await CallNetSpeedAPI());

    private static async Task<NetSpeedResponse> CallNetSpeedAPI()
    {
        var now = CommonUtils.GetCurrentTimeInUTC(dataController.time_zone_difference);
        var request = new NetSpeedRequest
        {
            upload_start_timestamp = now.ToBackendText() + ".000Z",
            upload_data = new string('A', UploadLetters),
        };
        var body = await Background.Run(() => new JsonBody(request));
        return await ApiRequest
            .Post(Constants.NET_SPEED_URL, body)
            .WhenUnbuildable("Did not get upload speed.")
            .Send<NetSpeedResponse>("CallNetSpeedAPI ex: ");
    }

    private static async Task<(string Up, string Down)> OnNetSpeedResponse(NetSpeedResponse reply)
    {
        Settings.DebugLog("OnNetSpeedResponse || " + Json.Serialize(reply));
        if (!reply.HasData)
            return ("", "");

        double.TryParse(reply.Data.upload_speed, CultureInfo.InvariantCulture, out var kilobitsPerSecond);
        return (
            Measures.BytesToBitPerSecondString((long)(kilobitsPerSecond * BytesPerKilobit), 1),
            await DownloadSpeed()
        );
    }

    private static async Task<string> DownloadSpeed()
    {
        var start = Stopwatch.GetTimestamp();
        var download = await Http.Send(WebCall.Download(Constants.net_speed_ping_url));
        return Measures.BytesToBitPerSecondString(download.Bytes.Length, Stopwatch.GetElapsedTime(start).TotalSeconds);
    }

    private sealed class NetSpeedRequest
    {
        public required string upload_start_timestamp;
        public required string upload_data;

        /// <summary>Counts two bytes to a letter.</summary>
        public string upload_data_size = $"{2 * UploadLetters}";
    }

    private sealed class NetSpeedResponse : ApiResult<NetSpeedDetails>;

    private sealed class NetSpeedDetails
    {
        /// <summary>In kilobits a second.</summary>
        public string upload_speed = "";
        public string download_data = "";
        public string download_start_timestamp = "";
    }
}
