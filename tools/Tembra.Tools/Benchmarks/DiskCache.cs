using System.Diagnostics;

namespace Tembra.Tools.Benchmarks;

/// <summary>What the system keeps of files in memory, so that reading them again costs nothing.</summary>
internal static class DiskCache
{
    /// <summary>
    /// The next to read them waits for the disk, as on the first start of a day. Only Linux offers that.
    /// </summary>
    public static void Forget(IEnumerable<string> files)
    {
        if (OperatingSystem.IsLinux())
            foreach (var file in files)
                Process.Start("dd", [$"if={file}", "iflag=nocache", "count=0", "status=none"]).WaitForExit();
    }
}
