using System.Runtime.InteropServices;

namespace Tembra.Hosting;

/// <summary>
/// The C library's heap, in which Skia keeps its pictures. Left alone, glibc holds on to what is freed.
/// </summary>
public static unsafe class NativeHeap
{
    private const int MapThresholdOption = -3;
    private const int LargeBlock = 128 << 10;

    /// <summary>Has large blocks handed back at once, and the rest whenever the managed heap is tidied.</summary>
    public static void ReturnFreedMemory()
    {
        if (
            !NativeLibrary.TryLoad("libc.so.6", out var libc)
            || !NativeLibrary.TryGetExport(libc, "mallopt", out var mallopt)
            || !NativeLibrary.TryGetExport(libc, "malloc_trim", out var trim)
        )
            return;

        ((delegate* unmanaged<int, int, int>)mallopt)(MapThresholdOption, LargeBlock);
        Memory.Tidied += () => ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
