using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>There is no room to write to. Nothing of what was to be written has been.</summary>
internal sealed class DiskFullException(Exception cause)
    : IOException("The disk is full. Please make room on it, and try again.", cause)
{
    private const int Full = 13;
    private const int NoRoomForIndexOfLog = 4874;

    public static bool Explains(SqliteException error) =>
        error.SqliteErrorCode == Full || error.SqliteExtendedErrorCode == NoRoomForIndexOfLog;
}
