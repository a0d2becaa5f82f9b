using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using Microsoft.Data.Sqlite;
using Microsoft.Win32.SafeHandles;

namespace Tembra.Server.Storage;

/// <summary>
/// Finds in a damaged database what has been added since its last copy. Each page is read by itself, as if it were the
/// whole table, so that only what lies in the damaged parts is lost, and not what is reached through them.
/// </summary>
internal sealed class Salvage : IDisposable
{
    private const int PageSize = 4096;

    /// <summary>The least that a row takes is six bytes.</summary>
    private const int MostRowsInPage = PageSize / 6;

    /// <summary>
    /// The results, and what they refer to, which comes first. So the users come twice: a class refers to its teacher, and
    /// a child to the class.
    /// </summary>
    private static readonly string[] Tables = ["schools", "users", "classrooms", "users", "pictures", "sessions"];

    private readonly List<(int Page, int Rows)> found = [];
    private readonly SqliteFile pages;

    /// <param name="copy">Shows which pages are new, and how the tables are made.</param>
    /// <param name="path">Where to put the pages for reading.</param>
    public Salvage(string damaged, string copy, string path)
    {
        CopyPages(damaged, copy, path);
        pages = new SqliteFile(path);
        pages.First($"PRAGMA journal_mode = OFF");
        pages.Execute($"PRAGMA synchronous = OFF");
    }

    /// <summary>Adds each row that the restored database lacks. Those that it has stay as they are.</summary>
    public void AddTo(Database restored) =>
        restored.InTransaction(() =>
        {
            foreach (var table in Tables)
                Add(table, restored);

            // A new adult's password stays behind. This lets them ask for another.
            restored.Execute(
                $"""
                INSERT INTO credentials (user_id, password_hash)
                SELECT id, '' FROM users WHERE email <> '' AND id NOT IN (SELECT user_id FROM credentials)
                """
            );
        });

    public void Dispose() => pages.Dispose();

    private void Add(string table, Database restored)
    {
        var columns = restored.Query($"SELECT name, type FROM pragma_table_info({table})");
        var places = string.Join(", ", columns.Select((_, place) => $"{{{place}}}"));
        var making = restored.First($"SELECT sql FROM sqlite_schema WHERE name = {table}")!.Text("sql");
        foreach (var row in Rows(table, making))
        {
            object?[] values = [.. columns.Select(column => row[column.Text("name")])];
            if (!columns.Zip(values).All(pair => Fits(pair.Second, pair.First.Text("type"))))
                continue;
            try
            {
                restored.Execute(
                    FormattableStringFactory.Create($"INSERT OR IGNORE INTO {table} VALUES ({places})", values)
                );
            }
            catch (SqliteException error) when (error.SqliteErrorCode == Database.Constraint)
            {
                // It refers to something that is gone.
            }
        }
    }

    private IEnumerable<Row> Rows(string table, string making)
    {
        foreach (var (page, rows) in found)
        {
            pages.Execute($"PRAGMA writable_schema = ON");
            pages.Execute($"DELETE FROM sqlite_schema");
            pages.Execute($"INSERT INTO sqlite_schema VALUES ('table', {table}, {table}, {page}, {making})");
            pages.Execute($"PRAGMA writable_schema = RESET");
            for (var place = 0; place < rows; place++)
                if (Read(table, place) is { } row)
                    yield return row;
        }
    }

    private Row? Read(string table, int place)
    {
        try
        {
            return pages.First(FormattableStringFactory.Create($"SELECT * FROM {table} LIMIT 1 OFFSET {{0}}", place));
        }
        catch (SqliteException)
        {
            return null;
        }
    }

    /// <summary>
    /// SQLite keeps any value in any column. One of another type comes from another table, or is damaged. Text may be packed.
    /// </summary>
    private static bool Fits(object? value, string type) =>
        value is null
        || type switch
        {
            "INTEGER" => value is >= (long)int.MinValue and <= (long)int.MaxValue,
            "BOOLEAN" => value is bool,
            "TEXT" => value is string or byte[],
            _ => value is byte[],
        };

    /// <summary>Leaves out those with nothing but known rows, and notes which hold others. The first gets a sound header and no tables.</summary>
    private void CopyPages(string damaged, string copy, string path)
    {
        const byte holdsRows = 13;
        using var source = File.OpenHandle(damaged);
        using var known = File.OpenHandle(copy);
        using var target = File.OpenHandle(path, FileMode.Create, FileAccess.Write);
        var (page, old) = (new byte[PageSize], new byte[PageSize]);
        RandomAccess.Read(known, page, 0);
        RandomAccess.Write(target, WithoutTables(page), 0);
        for (var number = 2; number <= RandomAccess.GetLength(source) / PageSize; number++)
        {
            var place = (number - 1L) * PageSize;
            if (!TryRead(damaged, source, page, place))
                continue;
            var rows = page[0] == holdsRows ? BinaryPrimitives.ReadUInt16BigEndian(page.AsSpan(3)) : 0;
            if (rows > 0 && RandomAccess.Read(known, old, place) == PageSize && page.SequenceEqual(old))
                continue;
            RandomAccess.Write(target, page, place);
            if (rows is > 0 and <= MostRowsInPage)
                found.Add((number, rows));
        }
    }

    /// <summary>A disk that fails does so in places.</summary>
    private static bool TryRead(string path, SafeFileHandle file, byte[] page, long place)
    {
        try
        {
            return RandomAccess.Read(file, page, place) == PageSize;
        }
        catch (IOException)
        {
            Examination.RuleOutDisk(path);
            return false;
        }
    }

    /// <summary>With a page count of 0, SQLite goes by the length of the file.</summary>
    private static byte[] WithoutTables(byte[] firstPage)
    {
        const int pageCount = 28;
        const int freePages = 32;
        const int tables = 100;
        firstPage.AsSpan(pageCount, 4).Clear();
        firstPage.AsSpan(freePages, 8).Clear();
        ((ReadOnlySpan<byte>)[13, 0, 0, 0, 0, PageSize >> 8, 0, 0]).CopyTo(firstPage.AsSpan(tables));
        return firstPage;
    }
}
