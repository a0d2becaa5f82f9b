/*
 * Spoils the database, its log or its copies and checks what comes back, what the user is told and
 * when a start is refused. Before each test, InitializeAsync leaves a copy that is older than the
 * teacher's password, so signing in with OwnPassword shows that later changes survived too. Most
 * tests do their damage in the callback of Restart or RestartInHurry, while no backend has the
 * files open. SpoilInUse does it beneath a running one instead.
 */
using System.Net;
using System.Text;

namespace Tembra.Server.Tests;

/// <summary>What happens to a school's records when their file, or the disk beneath it, fails.</summary>
public sealed class DamagedDatabaseTests : BackendTest
{
    private const string OwnPassword = "no longer the one in the documents";
    /// <summary>
    /// This has to equal the page size of the database, since places in the file are worked out
    /// from it.
    /// </summary>
    private const int Page = 4096;

    /// <summary>Those with a number are wrong in one byte, at that place in the file's header.</summary>
    public enum Damage
    {
        Gone,
        Emptied,
        CutInHalf,
        OnePageOfNoise,
        OneWrongLetterInAnIndex,
        OneWrongLetterInATable,
        OneWrongByteInTheSchoolsId,
        GoneButForTheLog,
        EmptiedButForTheLog,
        KilledWhileRestoring,
        /// <summary>
        /// From here on the value is itself the offset that Spoil overwrites. The members above
        /// count from 0 to 9 and need a case of their own there. SQLite keeps the write version in
        /// byte 18, and a value above 2 makes the file read-only.
        /// </summary>
        MarkedReadOnly = 18,
        /// <summary>
        /// The last byte of SQLite's four-byte schema format number, which begins at 44.
        /// </summary>
        OfAnUnknownFormat = 47,
        /// <summary>
        /// The first and highest byte of the big-endian user version. A 99 here reads as 99 ×
        /// 16,777,216 = 1,660,944,384, which is expected to count as damage, whereas a plain 99 is
        /// refused as a newer version.
        /// </summary>
        OfAnUnknownVersion = 60,
    }

    /// <summary>
    /// SQLite names its write-ahead log after the database, with this ending.
    /// </summary>
    private string Log => DatabaseFile + "-wal";

    /// <summary>The teacher has changed the password since the last copy.</summary>
    public override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        // Ending the first run takes the copy. The password is changed in the second run, so the
        // copy still holds the old one.
        await Restart();
        var change = $$"""{"Oldpassword":"{{Password}}","Newpassword":"{{OwnPassword}}"}""";
        await Send("POST user/changepassword", change, await SignIn(DemoSchool.TeacherEmail));
    }

    [Theory]
    [InlineData(Damage.Gone)]
    [InlineData(Damage.Emptied)]
    [InlineData(Damage.CutInHalf)]
    [InlineData(Damage.OnePageOfNoise)]
    [InlineData(Damage.OneWrongLetterInAnIndex)]
    [InlineData(Damage.OneWrongLetterInATable)]
    [InlineData(Damage.OneWrongByteInTheSchoolsId)]
    [InlineData(Damage.GoneButForTheLog)]
    [InlineData(Damage.EmptiedButForTheLog)]
    [InlineData(Damage.KilledWhileRestoring)]
    [InlineData(Damage.MarkedReadOnly)]
    [InlineData(Damage.OfAnUnknownFormat)]
    [InlineData(Damage.OfAnUnknownVersion)]
    public async Task The_newest_copy_takes_the_place_of_a_file_that_is(Damage damage)
    {
        // This row is also newer than the copy, so the single session counted at the end cannot
        // have come from there.
        Backend.Database.Execute(
            $"""
            INSERT INTO sessions (child_id, user_id, game_id, session_type, language, start_date, end_date, duration, percent, passed, raw_data)
            VALUES ({DemoSchool.EnglishChildId}, {DemoSchool.TeacherId}, 1, 0, 1, 'today', 'today', 60, 100, 1, '')
            """
        );
        var name = damage == Damage.OneWrongLetterInAnIndex ? "users_by_email" : "users";
        // SQLite counts pages from 1, so root page 5 begins at 5 × 4096 - 4096 = 16384. The name
        // stands without quotes because the database takes the holes of the string as values.
        var place = Backend.Database.Number($"SELECT rootpage FROM sqlite_schema WHERE name = {name}") * Page - Page;
        // Read while the backend runs, because SQLite normally removes the log when the last
        // connection closes.
        var log = File.ReadAllBytes(Log);

        // An ordinary restart would take a last copy, and nothing would then be newer than the
        // copy.
        await RestartInHurry(() => Spoil(damage, place, log));

        Assert.Contains("records were damaged", Assert.Single(Notices));
        Assert.Equal(12, Backend.Database.Number($"SELECT COUNT(*) FROM users WHERE role = 'Child'"));
        Assert.Equal(1, Backend.Database.Number($"SELECT COUNT(*) FROM sessions"));
        // The old password is refused and the new one accepted only if the change made after the
        // copy was brought back as well.
        Assert.Equal(401, await Status("POST signin", Login(Password)));
        Assert.Equal(200, await Status("POST signin", Login(OwnPassword)));

        // A second start without a notice shows that the restored file is itself found sound.
        await Restart();
        Assert.Empty(Notices);
    }

    /// <summary>SQLite would write its pages over those of the restored file.</summary>
    [Fact]
    public async Task The_log_of_an_unreadable_file_goes_with_it()
    {
        Backend.Database.Execute($"UPDATE users SET first_name = 'Nobody'");
        var log = File.ReadAllBytes(Log);

        await RestartInHurry(() =>
        {
            // The database is now unreadable, but the log beside it is a genuine one with pages of
            // the old file.
            File.WriteAllBytes(DatabaseFile, [.. Enumerable.Repeat((byte)7, 9999)]);
            File.WriteAllBytes(Log, log);
        });
        // One more stop and start gives a leftover log the chance to be written into the restored
        // file before the integrity check.
        await Restart();

        Assert.Equal("ok", Backend.Database.First($"PRAGMA integrity_check")!.Text("integrity_check"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Without_a_sound_copy_nothing_is_touched_and_no_school_is_made(bool hasCopy)
    {
        byte[] noise = [.. Enumerable.Repeat((byte)7, 9999)];

        // The exception comes from the start inside Restart, after the callback has spoilt both
        // the database and what it could be restored from.
        var refusal = await Assert.ThrowsAnyAsync<IOException>(() =>
            Restart(() =>
            {
                File.WriteAllBytes(DatabaseFile, noise);
                if (hasCopy)
                    File.WriteAllBytes(Directory.GetFiles(Copies, "*.sqlite")[0], noise);
                else
                    Directory.Delete(Copies, recursive: true);
            })
        );

        Assert.Contains(Options.Folder, refusal.Message);
        // The same noise is still there, so the refused start neither replaced nor repaired the
        // file.
        Assert.Equal(noise, File.ReadAllBytes(DatabaseFile));
    }

    /// <summary>
    /// An empty folder is left where a disk was, or the disk is there but fails. An administrator may write every file,
    /// so a folder stands for one that cannot be written.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Nothing_is_lost_or_told_when_the_disk_is_away_for_a_moment(bool leavesFolder)
    {
        // Either the whole folder is moved away and an empty one put in its place, or a folder
        // takes the path of the database plus ".probe", so that no file can be written under that
        // name.
        var (away, unwritable) = (Options.Folder + "-away", DatabaseFile + ".probe");
        var files = new[] { DatabaseFile, Log }.ToDictionary(file => file, ReadInUse);
        // The files are zeroed before the disk goes away, so the sign-in meets unreadable records
        // and a failing disk together.
        SpoilInUse();
        if (leavesFolder)
            Directory.Move(Options.Folder, away);
        Directory.CreateDirectory(leavesFolder ? Options.Folder : unwritable);
        await Assert.ThrowsAnyAsync<Exception>(() => SignIn(DemoSchool.TeacherEmail, OwnPassword));

        // The folder has to be back before the saved bytes can be written into it. There is no
        // restart: the same running backend must then sign the teacher in.
        Directory.Delete(leavesFolder ? Options.Folder : unwritable, recursive: true);
        if (leavesFolder)
            Directory.Move(away, Options.Folder);
        foreach (var (file, bytes) in files)
            File.WriteAllBytes(file, bytes);
        await SignIn(DemoSchool.TeacherEmail, OwnPassword);

        Assert.Empty(Notices);
    }

    [Fact]
    public async Task Damage_in_use_that_nothing_can_mend_is_told_once()
    {
        Directory.Delete(Copies, recursive: true);
        SpoilInUse();

        // Three calls fail, yet only one notice may result.
        for (var call = 0; call < 3; call++)
            await Assert.ThrowsAnyAsync<Exception>(() => SignIn(DemoSchool.TeacherEmail, OwnPassword));

        Assert.Contains("no sound copy", Assert.Single(Notices));
    }

    [Fact]
    public async Task Records_that_cannot_be_opened_for_writing_are_named()
    {
        var refusal = await Assert.ThrowsAsync<UnauthorizedAccessException>(() =>
            Restart(() =>
            {
                // A folder under the database's name exists but cannot be opened as a file.
                File.Delete(DatabaseFile);
                Directory.CreateDirectory(DatabaseFile);
            })
        );

        Assert.Contains(DatabaseFile, refusal.Message);
    }

    [Fact]
    public async Task A_new_school_is_copied_before_anything_else_can_happen_to_it()
    {
        // With the whole folder gone, the start has to make a new school.
        await Restart(() => Directory.Delete(Options.Folder, recursive: true));

        Assert.True(
            SpinWait.SpinUntil(
                () => Directory.Exists(Copies) && Directory.GetFiles(Copies, "*.sqlite").Length > 0,
                TimeSpan.FromMinutes(1)
            )
        );
    }

    [Fact]
    public async Task Records_of_a_newer_version_are_left_alone()
    {
        // The number is kept in the file, so the next start reads it.
        Backend.Database.Execute($"PRAGMA user_version = 99");
        var refusal = await Assert.ThrowsAnyAsync<IOException>(() => Restart());
        Assert.Contains("newer version", refusal.Message);
        Assert.Contains(DatabaseFile, refusal.Message);
    }

    [Fact]
    public async Task A_full_disk_is_named_and_what_could_not_be_written_can_be_sent_again()
    {
        var token = await SignIn(DemoSchool.TeacherEmail, OwnPassword);
        // SQLite does not go below the present size, so a limit of 1 means that the file cannot
        // grow. The photo of 200,000 bytes would need about 49 pages.
        Backend.Database.First($"PRAGMA max_page_count = 1");

        var refused = await Send("POST child/addimage", Photo(DemoSchool.EnglishChildId, bytes: 200_000), token);
        Backend.Database.First($"PRAGMA max_page_count = 100000");
        // The photo is built anew because Send has disposed of the first one.
        var accepted = await Send("POST child/addimage", Photo(DemoSchool.EnglishChildId, bytes: 200_000), token);

        Assert.Equal((int)HttpStatusCode.InsufficientStorage, (int)refused["statusCode"]!);
        Assert.Contains("disk is full", (string?)refused["error"]!["message"]);
        Assert.Equal(200, (int)accepted["statusCode"]!);
    }

    private static string Login(string password) =>
        $$"""{"email":"{{DemoSchool.TeacherEmail}}","password":"{{password}}"}""";

    /// <summary>
    /// Raises the first byte of each occurrence by one, so "password_hash TEXT" becomes
    /// "qassword_hash TEXT". The changed place no longer matches, which is what ends the loop, so
    /// the word must not be empty. The span is a window on the caller's array, which is changed in
    /// place.
    /// </summary>
    private static void Misspell(string word, Span<byte> bytes)
    {
        while (bytes.IndexOf(Encoding.UTF8.GetBytes(word)) is >= 0 and var place)
            bytes[place]++;
    }

    private static byte[] ReadInUse(string path)
    {
        // The running backend has the file open for writing, so the stream must allow others to
        // write.
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return bytes;
    }

    /// <summary>SQLite would go on with what it remembers of the file.</summary>
    private void SpoilInUse()
    {
        Backend.Database.Execute($"PRAGMA shrink_memory");
        // The log is zeroed too, since SQLite would otherwise still read newer pages from it. Both
        // files keep their length.
        foreach (var path in new[] { DatabaseFile, Log })
        {
            using var file = new FileStream(path, FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
            file.Write(new byte[file.Length]);
        }
    }

    /// <summary>
    /// Runs while the backend is stopped. The place is the start of the root page of the table or
    /// index concerned, and the log is the one saved while the backend ran.
    /// </summary>
    private void Spoil(Damage damage, int place, byte[] log)
    {
        var bytes = File.ReadAllBytes(DatabaseFile);
        switch (damage)
        {
            case Damage.Gone:
                File.Delete(DatabaseFile);
                break;
            case Damage.Emptied:
                File.WriteAllBytes(DatabaseFile, []);
                break;
            case Damage.CutInHalf:
                File.WriteAllBytes(DatabaseFile, bytes[..(bytes.Length / 2)]);
                break;
            case Damage.OnePageOfNoise:
                // The fixed seed gives the same noise in each run.
                new Random(1).NextBytes(bytes.AsSpan(place, Page));
                File.WriteAllBytes(DatabaseFile, bytes);
                break;
            case Damage.OneWrongLetterInAnIndex:
                // Only the index page is changed. The table keeps the right address, so the two
                // disagree.
                Misspell(DemoSchool.TeacherEmail, bytes.AsSpan(place, Page));
                File.WriteAllBytes(DatabaseFile, bytes);
                break;
            case Damage.OneWrongLetterInATable:
                // The whole file is searched here, as the words belong to the table's definition
                // and not to its rows.
                Misspell("password_hash TEXT", bytes);
                File.WriteAllBytes(DatabaseFile, bytes);
                break;
            case Damage.OneWrongByteInTheSchoolsId:
                const int fromIdToName = 6;
                // Changes the byte six places before the first "Maple Grove". If the name were
                // missing, IndexOf would give -1 and the index of -7 would throw.
                bytes[bytes.AsSpan().IndexOf("Maple Grove"u8) - fromIdToName] = 89;
                File.WriteAllBytes(DatabaseFile, bytes);
                break;
            case Damage.GoneButForTheLog:
                File.Delete(DatabaseFile);
                File.WriteAllBytes(Log, log);
                break;
            case Damage.EmptiedButForTheLog:
                File.WriteAllBytes(DatabaseFile, []);
                File.WriteAllBytes(Log, log);
                break;
            case Damage.KilledWhileRestoring:
                // The state after a kill halfway: nothing under the database's own name, the whole
                // file under ".restored", and only a first page under ".restoring".
                File.Move(DatabaseFile, DatabaseFile + ".restored");
                File.WriteAllBytes(Log, log);
                File.WriteAllBytes(DatabaseFile + ".restoring", bytes[..Page]);
                break;
            default:
                // The member's value is the offset, so MarkedReadOnly sets byte 18.
                bytes[(int)damage] = 99;
                File.WriteAllBytes(DatabaseFile, bytes);
                break;
        }
    }
}
