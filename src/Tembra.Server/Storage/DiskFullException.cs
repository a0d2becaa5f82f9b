using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>There is no room to write to. Nothing of what was to be written has been.</summary>
internal sealed class DiskFullException(Exception cause)
    : IOException("The disk is full. Please make room on it, and try again.", cause)
{
    private const int Full = 13;
    private const int NoRoomForIndexOfLog = 4874;

    /// <summary>Does the work, and says in plain words when there was no room for it.</summary>
    public static void Watch(Action work)
    {
        try
        {
            work();
        }
        catch (SqliteException error)
            when (error.SqliteErrorCode == Full || error.SqliteExtendedErrorCode == NoRoomForIndexOfLog)
        {
            throw new DiskFullException(error);
        }
    }
}
