using System.Runtime.InteropServices;

namespace Tembra.Desktop;

/// <summary>The C library's heap, in which Skia keeps its pictures.</summary>
internal static unsafe class NativeHeap
{
    private const int MapThresholdOption = -3;
    private const int LargeBlock = 128 << 10;

    /// <summary>Left alone, glibc learns to hold on to freed pictures. A fixed threshold makes it hand them back.</summary>
    public static void ReturnLargeBlocks()
    {
        if (
            NativeLibrary.TryLoad("libc.so.6", out var libc)
            && NativeLibrary.TryGetExport(libc, "mallopt", out var mallopt)
        )
            ((delegate* unmanaged<int, int, int>)mallopt)(MapThresholdOption, LargeBlock);
    }
}
