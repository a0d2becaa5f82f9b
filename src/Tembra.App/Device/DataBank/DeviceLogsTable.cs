using System.Globalization;

namespace Tembra.App.Device.DataBank;

/// <summary>The application's own log of sign-ins, exits, downloads and syncs.</summary>
public sealed class DeviceLogsTable : SqliteHelper
{
    /// <summary>The id of an empty row that makes real events count on from a million.</summary>
    internal const int SeedId = 999_999;

    private const int DaysShown = 30;
    private const int DaysKept = 31;

    /// <summary>Dates are stored month first, so the year is put in front to rank them by the calendar.</summary>
    private const string LatestDates =
        "SELECT DISTINCT date FROM device_logs WHERE date <> '' ORDER BY substr(date, 7) || date DESC LIMIT @0";

    /// <summary>Events of earlier versions named people, where today's have their ids.</summary>
    private const string ForgetNames = """
        DELETE FROM device_logs WHERE event_desc LIKE 'user %' OR event_desc LIKE 'Teacher %'
            OR event_desc LIKE 'Avatar picture of %' OR event_desc LIKE 'Classroom %';
        PRAGMA user_version = 1;
        """;

    public DeviceLogsTable(string path, string deviceUid)
        : base(
            path,
            "device_logs",
            "event_id INTEGER PRIMARY KEY, device_uid TEXT, date TEXT, time TEXT, type TEXT, event_desc TEXT"
        )
    {
        DeviceUid = deviceUid;
        addDataWithId(new DeviceLogsEntity());
        if (Query("PRAGMA user_version") is [["0"]])
            Execute(ForgetNames);
    }

    private string DeviceUid { get; }

    public void addData(DeviceLogsEntity entry) =>
        Execute(
            "INSERT INTO device_logs (device_uid, date, time, type, event_desc, sync_done) VALUES (@0, @1, @2, @3, @4, @5)",
            DeviceUid,
            entry.date,
            entry.time,
            entry.type,
            entry.event_desc,
            entry._syncDone
        );

    /// <summary>
    /// Adds an event under its own id, marked as sent. An id that is taken leaves the table as it is.
    /// </summary>
    public void addDataWithId(DeviceLogsEntity entry) =>
        Execute(
            "INSERT OR IGNORE INTO device_logs (event_id, device_uid, date, time, type, event_desc, sync_done) VALUES (@0, @1, @2, @3, @4, @5, '1')",
            entry.event_id,
            DeviceUid,
            entry.date,
            entry.time,
            entry.type,
            entry.event_desc
        );

    public List<DeviceLogsEntity> getUnsyncedEntries() =>
        Entries("SELECT * FROM device_logs WHERE sync_done = '0' ORDER BY event_id");

    /// <summary>The events of the last thirty days that have any, newest first.</summary>
    public List<DeviceLogsEntity> getLastThirtyDaysEntries() =>
        Entries($"SELECT * FROM device_logs WHERE date IN ({LatestDates}) ORDER BY event_id DESC", DaysShown);

    public void updateSyncStatusToDoneByEventID(IEnumerable<string> eventIds, string now) =>
        InTransaction(() =>
        {
            foreach (var id in eventIds)
                Execute("UPDATE device_logs SET sync_done = '1', updated_on = @0 WHERE event_id = @1", now, id.Trim());
        });

    public void deleteOldEntries()
    {
        Execute($"DELETE FROM device_logs WHERE event_id > @1 AND date NOT IN ({LatestDates})", DaysKept, SeedId);
        Settings.DebugLog("DeviceLogsTable || deleteOldEntries : success ");
    }

    private List<DeviceLogsEntity> Entries(string sql, params object[] values) =>
        Query(sql, values)
            .ConvertAll(row => new DeviceLogsEntity
            {
                event_id = int.Parse(row[0], CultureInfo.InvariantCulture),
                device_uid = DeviceUid,
                date = row[2],
                time = row[3],
                type = row[4],
                event_desc = row[5],
                _syncDone = row[6],
                _dateCreated = row[7],
                _dateUpdated = row[8],
            });
}
