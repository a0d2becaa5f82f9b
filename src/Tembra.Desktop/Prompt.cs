using System.Runtime.InteropServices;

namespace Tembra.Desktop;

/// <summary>
/// The prompt at which Tembra was started. A program with a window gets none from Windows unless it asks.
/// </summary>
internal static partial class Prompt
{
    private const uint OfParent = uint.MaxValue;
    private const int HasOneAlready = 5;
    private const uint DiskFile = 1;
    private const uint Pipe = 3;

    private static readonly int[] OutputAndErrors = [-11, -12];

    /// <summary>Shows there what is written to the console. False if nobody can read that.</summary>
    public static bool Join()
    {
        if (!OperatingSystem.IsWindows())
            return true;

        // Joining would also take what "tembra --help > file" sends elsewhere.
        var redirected = OutputAndErrors
            .Select(id => (Id: id, Target: GetStdHandle(id)))
            .Where(stream => GetFileType(stream.Target) is DiskFile or Pipe)
            .ToList();
        var hasJoined = AttachConsole(OfParent) || Marshal.GetLastPInvokeError() == HasOneAlready;
        foreach (var (id, target) in redirected)
            SetStdHandle(id, target);
        return hasJoined || redirected.Count > 0;
    }

    /// <summary>
    /// From now on the prompt's window can be closed, by hand or at the end of a script, and Tembra goes on.
    /// </summary>
    public static void Leave()
    {
        if (!OperatingSystem.IsWindows())
            return;
        if (!Console.IsErrorRedirected)
            Console.SetError(TextWriter.Null);
        FreeConsole();
    }

    [LibraryImport("kernel32", SetLastError = true)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(uint process);

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool FreeConsole();

    [LibraryImport("kernel32")]
    private static partial nint GetStdHandle(int id);

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool SetStdHandle(int id, nint target);

    [LibraryImport("kernel32")]
    private static partial uint GetFileType(nint target);
}
