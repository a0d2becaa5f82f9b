using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>
/// The school's records, which mend themselves. They are closed at first, and after any trouble with their file.
/// Whoever needs them opens them, and what is opened has been examined, and mended if it was damaged.
/// </summary>
/// <param name="tell">Told what the user should know.</param>
internal sealed class Records(string path, DatabaseCopies copies, Action<string>? tell) : Database, IDisposable
{
    private readonly Lock gate = new();

    /// <summary>Null while the records are closed.</summary>
    private SqliteFile? open;
    private int changesUntilClosed;

    /// <summary>There may be none yet, but only at first. If they are gone later, so is the disk.</summary>
    private SqliteOpenMode mode = SqliteOpenMode.ReadWriteCreate;
    private bool areBeyondRepair;
    private bool haveEnded;

    /// <summary>Counts up with every row that is written, and when the records have been mended.</summary>
    public int Changes
    {
        get
        {
            lock (gate)
                return changesUntilClosed + (open?.Changes ?? 0);
        }
    }

    public void Open() => Use(_ => true);

    /// <summary>Reads them from end to end, and mends them if they are damaged.</summary>
    public void Mend()
    {
        lock (gate)
        {
            Close();
            open = OpenAfter(path => Examination.OfWhole(path));
        }
    }

    /// <summary>Closes them for good.</summary>
    public void Dispose()
    {
        lock (gate)
        {
            Close();
            haveEnded = true;
        }
    }

    /// <summary>
    /// Each use is one transaction. What fails because of the file is undone, and done again as a whole.
    /// </summary>
    private protected override T Use<T>(Func<SqliteConnection, T> work)
    {
        if (gate.IsHeldByCurrentThread)
            return work(open!.Connection);

        lock (gate)
        {
            try
            {
                return Do(work);
            }
            catch (SqliteException error) when (Examination.IsUnsafe(error))
            {
                // It is undone only until the records are opened anew, and must not be done again after that.
                return Do(work);
            }
            catch (SqliteException error) when (Examination.RaisesDoubt(error))
            {
                // To open them anew is enough when the disk was away for a moment.
                Close();
            }

            try
            {
                return Do(work);
            }
            catch (SqliteException error) when (Examination.RaisesDoubt(error))
            {
                Mend();
            }

            return Do(work);
        }
    }

    private T Do<T>(Func<SqliteConnection, T> work)
    {
        try
        {
            open ??= OpenAfter(Examination.InAMoment);
            using var transaction = open.Connection.BeginTransaction();
            var result = work(open.Connection);
            if (NotedChanges.Take(open) is var (number, sql))
                copies.Journal.Write(number, sql, transaction.Commit);
            else
                transaction.Commit();
            return result;
        }
        catch (Exception error) when (DiskFullException.IsMeantBy(error))
        {
            throw new DiskFullException(error);
        }
    }

    /// <summary>What is beyond repair is opened as it is: some of it can still be read.</summary>
    private SqliteFile OpenAfter(Func<string, Condition> examine)
    {
        ObjectDisposedException.ThrowIf(haveEnded, this);
        try
        {
            if (!areBeyondRepair && copies.RestoreIfDamaged(examine) is { } news)
            {
                changesUntilClosed++;
                tell?.Invoke(news);
            }
        }
        catch (BeyondRepairException problem)
        {
            areBeyondRepair = true;
            tell?.Invoke(problem.Message);
            throw;
        }
        var opened = SqliteFile.OpenForUse(path, mode);
        mode = SqliteOpenMode.ReadWrite;
        return opened;
    }

    private void Close()
    {
        changesUntilClosed = Changes;
        open?.Dispose();
        open = null;
    }
}
