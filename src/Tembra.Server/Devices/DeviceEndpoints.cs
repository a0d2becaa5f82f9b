/*
 * Stores what devices report and measures their upload speed. Facts and events go to their own
 * tables, while the speed is only worked out from the length of the text and the time its reading
 * took: 100,000 characters in 400 ms are 800,000 bits, so 2000.
 */
using System.Globalization;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Devices;

/// <summary>
/// What devices report of themselves: their facts, their event logs and the speed of their connection.
/// </summary>
internal sealed class DeviceEndpoints(Database db, TimeProvider time) : IEndpoints
{
    public void Map(Api api)
    {
        api.Post("device/adddeviceinfo", SaveFacts);
        api.Post("device/adddevicelogs", call => call.Body.List("device_logs").ConvertAll(SaveEvent));
        api.PostOpen("device/netspeed", MeasureUpload);
    }

    private object SaveFacts(Call call)
    {
        // The identifier is read from the nested object, but the whole body is stored. A new
        // report replaces the device's earlier one, including its user.
        var device = call.Body.Object("device_information").Name("device_uid", "device identifier");
        db.Execute(
            $"INSERT OR REPLACE INTO devices (device_uid, user_id, json) VALUES ({device}, {call.Caller.Id}, {call.Body.Json})"
        );
        return true;
    }

    /// <summary>
    /// An event that conflicts with a stored one is skipped without an error, yet its id is
    /// returned too, so sending a log again gets the same answer.
    /// </summary>
    private string SaveEvent(Fields entry)
    {
        db.Execute(
            $"""
            INSERT OR IGNORE INTO device_logs (device_uid, event_id, date, time, type, event_desc)
            VALUES ({entry.Name("device_uid", "device identifier")}, {entry.Int("event_id")}, {entry.Text("date")},
                    {entry.Text("time")}, {entry.Text("type")}, {entry.Text("event_desc")})
            """
        );
        return entry.Int("event_id").ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>The speed is in kilobits a second, which is bits a millisecond.</summary>
    private object MeasureUpload(Call call) =>
        new
        {
            upload_speed = (call.Body.Text("upload_data").Length * 8 / call.ReadingTime.TotalMilliseconds).ToString(
                "0.#",
                CultureInfo.InvariantCulture
            ),
            download_start_timestamp = time.GetUtcNow(),
        };
}
