/*
 * Compares a new school's data folder with one filled with years of results. Both are prepared
 * through a local backend; then the sizes of the files are read, the application is started on
 * each folder, and the backend's calls are timed. Only one backend is opened at a time, and it is
 * closed before anything else uses its folder. The timed calls come last because they add results
 * to the old school.
 */
using Tembra.Hosting;
using Tembra.Server;

namespace Tembra.Tools.Benchmarks;

/// <summary>What a school in its third year waits for, and how much room its records take.</summary>
/// <remarks>It needs a display, the application built with -c Release, and 2 GB for temporary files.</remarks>
public sealed class SchoolBenchmark() : Benchmark("school")
{
    private const int Starts = 3;
    private const double LongestCall = 100;

    public override IEnumerable<Figure> Measure()
    {
        var (young, old) = (Directory.CreateTempSubdirectory().FullName, Directory.CreateTempSubdirectory().FullName);
        try
        {
            var records = PlayedGames.Records();
            // Starting and stopping the backend is enough to prepare a new school's folder.
            Use(young, (_, _) => { });
            Use(old, (backend, calls) => UsedSchool.Fill(backend.Database, Stored(records, backend, calls)));
            yield return new("what a game leaves behind, as text", records.Average(record => record.Length), "bytes");
            foreach (var figure in Sizes(old).Concat(Waits(young, old)))
                yield return figure;

            // The figures are gathered in a list because a lambda cannot yield them. AddRange also
            // makes the calls at once, while the backend is still running; the sequence itself
            // would make them only when read.
            List<Figure> times = [];
            Use(old, (_, calls) => times.AddRange(Times(calls)));
            foreach (var figure in times)
                yield return figure;
        }
        finally
        {
            // This also runs when the caller stops reading the figures early, since leaving a
            // foreach disposes of the iterator.
            Directory.Delete(young, recursive: true);
            Directory.Delete(old, recursive: true);
        }
    }

    private static void Use(string folder, Action<LocalBackend, BackendCalls> work)
    {
        var settings = HostSettings.Load(folder);
        var (backend, access) = LocalSchool.Start(() => LocalSchool.Options(folder, settings)).GetAwaiter().GetResult();
        using var calls = new BackendCalls(access, settings.demoPassword);
        work(backend, calls);
        // Waiting here frees the folder before the next step measures its files or starts the
        // application on it.
        backend.DisposeAsync().AsTask().GetAwaiter().GetResult();
    }

    /// <summary>Has the backend itself store what was played, so that it lies there as it always does.</summary>
    private static List<object> Stored(IEnumerable<string> records, LocalBackend backend, BackendCalls calls)
    {
        // Results are saved in a teacher's name, so signing in comes first. The place of each
        // record serves as its minute and keeps the results apart.
        calls.SignIn(DemoSchool.TeacherEmail);
        foreach (var (place, record) in records.Index())
            calls.SaveResult(DemoSchool.EnglishChildId, place, record);
        return backend.Database.Query($"SELECT raw_data FROM sessions").ConvertAll(row => row["raw_data"]!);
    }

    private static IEnumerable<Figure> Sizes(string folder)
    {
        // The search does not enter subfolders, so the copies are not counted among the records.
        // The largest database in each place is taken and its whole size shared out over the
        // results, with everything else that it holds.
        var records = Path.Combine(folder, "backend");
        foreach (
            var (what, place) in ((string, string)[])[("records", records), ("copy", Path.Combine(records, "copies"))]
        )
            yield return new(
                $"{what} on the disk, for each of {UsedSchool.Results:N0} results",
                Directory.GetFiles(place, "*.sqlite").Max(file => (double)new FileInfo(file).Length)
                    / UsedSchool.Results,
                "bytes"
            )
            {
                AtMost = 1000,
            };
    }

    private static IEnumerable<Figure> Waits(string young, string old)
    {
        List<double> first = [];
        List<double> later = [];
        // The two schools take turns, so that a slow spell of the computer touches both. The
        // shortest of the three starts is kept, as other work can only lengthen one.
        for (var start = 0; start < Starts; start++)
        {
            first.Add(FirstPage(young));
            later.Add(FirstPage(old));
        }
        yield return new("first page of a new school", first.Min(), "s");
        // The goal is relative to the new school on the same computer: if that takes 2 s, the old
        // one may take 3 s.
        yield return new("first page in the third year", later.Min(), "s") { AtMost = 1.5 * first.Min() };
        yield return new("from closing to the next start's window", Reopening(old), "s") { AtMost = 2 };
    }

    private static double FirstPage(string folder)
    {
        // Each start should read the records from the disk. Without this, the second and third
        // would find them in memory, and the minimum would hide the wait. Only files directly in
        // the folder are forgotten.
        DiskCache.Forget(Directory.GetFiles(Path.Combine(folder, "backend")));
        using var program = new RealProgram(folder);
        return program.Reach(RealProgram.FirstPage).TotalSeconds;
    }

    private static double Reopening(string folder)
    {
        using var last = new RealProgram(folder);
        last.Reach(RealProgram.FirstPage);
        // Closing does not wait for the program to end, so the next one may start while the last
        // is still finishing its work. That overlap is what is measured, and the time counts from
        // the start of the second program.
        last.Close();
        using var next = new RealProgram(folder);
        return next.Reach(RealProgram.Window).TotalSeconds;
    }

    private static IEnumerable<Figure> Times(BackendCalls calls)
    {
        // Saving counts on from here, so each repeated call stores a result with a minute of its
        // own: ten calls use this number and the nine after it.
        var results = UsedSchool.Results;
        (string, Action)[] all =
        [
            ("a new colleague signs in", () => calls.SignIn(UsedSchool.NewTeacher)),
            ("a teacher signs in", () => calls.SignIn(UsedSchool.UsualTeacher)),
            ("the dashboard", () => calls.Get("user/dashboard")),
            ("the next games of all children", () => calls.Get("session/getnextavailalblegames")),
            ("the games that no child needs", () => calls.Get("session/getleastavailablegames")),
            ("a result is saved", () => calls.SaveResult(UsedSchool.FirstChild, results++, "{}")),
        ];
        // The order matters: each sign-in replaces the token, so the dashboard and all calls after
        // it are made as the usual teacher.
        foreach (var (what, call) in all)
            yield return new(what, BackendCalls.Time(call), "ms") { AtMost = LongestCall };
    }
}
