using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>
/// The school's records, which mend themselves. They are closed at first, and again as soon as a call meets anything that
/// makes no sense or cannot be read. Whoever needs them then opens them, and only what has been examined, and mended if
/// it was damaged, is opened. While the disk is out of reach that fails, and they stay closed.
/// </summary>
/// <param name="tell">Told what the user should know.</param>
internal sealed class Records(string path, DatabaseCopies copies, Action<string>? tell) : Database, IDisposable
{
    /// <summary>Opening the records again is enough when the disk was away. If not, they are read from end to end.</summary>
    private const int Attempts = 3;

    private readonly Lock gate = new();
    private SqliteFile? open;
    private bool isBeyondRepair;
    private bool hasEnded;

    /// <summary>Counts up with every row that is written, from when the records were last opened.</summary>
    public int Changes => Number($"SELECT total_changes()");

    /// <summary>Reads them from end to end, and mends them if they are damaged.</summary>
    public void Mend()
    {
        lock (gate)
        {
            Close();
            open = Open(isHurried: false);
        }
    }

    /// <summary>Closes them for good.</summary>
    public void Dispose()
    {
        lock (gate)
        {
            Close();
            hasEnded = true;
        }
    }

    /// <summary>Work that fails because of the file is done again, as a whole, once the records have been opened anew.</summary>
    private protected override T Use<T>(Func<SqliteConnection, T> work)
    {
        if (gate.IsHeldByCurrentThread)
            return work(open!.Connection);

        lock (gate)
            for (var attempt = 1; ; attempt++)
                try
                {
                    open ??= Open(isHurried: attempt < Attempts);
                    return work(open.Connection);
                }
                catch (Exception error) when (DiskFullException.IsMeantBy(error))
                {
                    throw new DiskFullException(error);
                }
                catch (SqliteException error)
                    when (open is not null && attempt < Attempts && Examination.RaisesDoubt(error))
                {
                    Close();
                }
    }

    /// <summary>What is beyond repair is opened as it is: some of it can still be read.</summary>
    private SqliteFile Open(bool isHurried)
    {
        ObjectDisposedException.ThrowIf(hasEnded, this);
        try
        {
            if (!isBeyondRepair && copies.RestoreIfDamaged(isHurried) is { } news)
                tell?.Invoke(news);
        }
        catch (BeyondRepairException problem)
        {
            isBeyondRepair = true;
            tell?.Invoke(problem.Message);
            throw;
        }
        return SqliteFile.OpenForUse(path);
    }

    private void Close()
    {
        open?.Dispose();
        open = null;
    }
}
