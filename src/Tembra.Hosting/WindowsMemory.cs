using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tembra.Hosting;

/// <summary>How much memory a Windows computer has, and how much of it is free.</summary>
internal static partial class WindowsMemory
{
    /// <summary>Zeros if Windows does not tell.</summary>
    public static (long Total, long Free) Read()
    {
        var size = Unsafe.SizeOf<PsApiPerformanceInformation>();
        return GetPerformanceInfo(out var pages, size)
            ? (pages.PhysicalTotal * pages.PageSize, pages.PhysicalAvailable * pages.PageSize)
            : (0, 0);
    }

    [LibraryImport("psapi.dll")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool GetPerformanceInfo(out PsApiPerformanceInformation information, int size);

    /// <summary>Filled by Windows. Memory is counted in pages.</summary>
    private struct PsApiPerformanceInformation
    {
        public int Size;
        public nint CommitTotal;
        public nint CommitLimit;
        public nint CommitPeak;
        public nint PhysicalTotal;
        public nint PhysicalAvailable;
        public nint SystemCache;
        public nint KernelTotal;
        public nint KernelPaged;
        public nint KernelNonPaged;
        public nint PageSize;
        public int HandlesCount;
        public int ProcessCount;
        public int ThreadCount;
    }
}
