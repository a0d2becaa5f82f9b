/*
 * On start this puts four sample rows into the device log, waits two seconds, then has select add
 * one more blank row and print the id and type of each row that the log returns as unsynced. All
 * database work goes through DeviceLogsService, with the same fault prefix handed to each change
 * and read.
 */
using Tembra.App.Device;
using Tembra.App.Device.DataBank;

namespace Tembra.App.Spares;

/// <summary>For a developer's test scene: puts sample rows into the device log, and prints the unsent ones.</summary>
public sealed class DbTestBehaviourScript : Component
{
    private const string FaultPrefix = "|| Exception handled";
    private const double SelectAfterSeconds = 2;

    private static readonly DeviceLogsEntity[] Samples =
    [
        Sample("1", "Ada", "M"),
        Sample("2", "Ben", "M"),
        Sample("3", "Cleo", "M"),
        Sample("3", "Dev", "s"),
    ];

    protected override void OnStart() =>
        Run(async () =>
        {
            await DeviceLogsService.Change(FaultPrefix, table => Array.ForEach(Samples, table.addData));
            await Delay(SelectAfterSeconds);
            await select();
        });

    /// <summary>
    /// The mark fills both date and time, so samples are told apart by type and description; Cleo
    /// and Dev share mark 3.
    /// </summary>
    private static DeviceLogsEntity Sample(string mark, string type, string description) =>
        new()
        {
            date = mark,
            time = mark,
            type = type,
            event_desc = description,
        };

    private static async Task select()
    {
        AppLogs.Debug("select: 1");
        await DeviceLogsService.GetDeviceLogsFromDB();
        await DeviceLogsService.Change(FaultPrefix, table => table.addDataWithId(new()));

        // A read that gives null counts as no rows, so the loop below prints nothing.
        var unsent = await DeviceLogsService.Read(FaultPrefix, table => table.getUnsyncedEntries()) ?? [];
        AppLogs.Debug("select: 2");
        unsent.ForEach(row => AppLogs.Debug($"id: {row.event_id} , Type = {row.type}\n"));
    }
}
