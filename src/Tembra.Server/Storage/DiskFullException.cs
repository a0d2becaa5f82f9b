using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Tembra.Server.Storage;

/// <summary>There is no room to write to. Nothing of what was to be written has been.</summary>
internal sealed class DiskFullException(Exception cause)
    : IOException("The disk is full. Please make room on it, and try again.", cause)
{
    /// <summary>What the system itself reports, on Windows and elsewhere.</summary>
    private static readonly int NoSpace = OperatingSystem.IsWindows() ? unchecked((int)0x80070070) : 28;

    public static bool IsMeantBy(Exception error) =>
        error is SqliteException database
            ? database.SqliteErrorCode == SQLITE_FULL || database.SqliteExtendedErrorCode == SQLITE_IOERR_SHMSIZE
            : error is IOException && error.HResult == NoSpace;
}
