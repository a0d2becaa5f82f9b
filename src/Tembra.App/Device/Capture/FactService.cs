using Tembra.App.Device.DataBank;

namespace Tembra.App.Device.Capture;

/// <summary>Captures one kind of facts about the device into its table, and reads them back.</summary>
public abstract class FactService<TEntity>(Func<string, FactTable<TEntity>> openTable)
    where TEntity : class, new()
{
    private const string Fault = "******* GetAndSetDeviceInfo Exception==== Ex = ";

    /// <summary>Asks the hardware off the main thread.</summary>
    protected static Task<T> Ask<T>(Func<IHardware, T> question)
    {
        var hardware =
            Host.Current.Find<IHardware>()
            ?? throw new InvalidOperationException("The host provides no hardware facts.");
        return Background.Run(() => question(hardware));
    }

    protected Task SaveToDB(TEntity entity) => Use(Fault, table => table.addData(entity));

    protected Task<TEntity?> Latest() =>
        DeviceDatabase.Read(
            Fault,
            path =>
            {
                using var table = openTable(path);
                return table.getTheLatestEntry();
            }
        );

    internal Task MarkSent(string now, string faultPrefix) =>
        Use(faultPrefix, table => table.updateAllSyncStatusToDone(now));

    private Task Use(string faultPrefix, Action<FactTable<TEntity>> change) =>
        DeviceDatabase.Change(
            faultPrefix,
            path =>
            {
                using var table = openTable(path);
                change(table);
            }
        );
}
