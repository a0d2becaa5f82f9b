using System.Runtime.InteropServices;

namespace Tembra.Hosting;

/// <summary>The C library's heap, in which Skia keeps its pictures.</summary>
public static class NativeHeap
{
    private const int MapThresholdOption = -3;
    private const int LargeBlock = 128 << 10;

    private delegate int SetOption(int option, int value);

    /// <summary>Left alone, glibc learns to hold on to freed pictures. A fixed threshold makes it hand them back.</summary>
    public static void ReturnLargeBlocks()
    {
        if (
            NativeLibrary.TryLoad("libc.so.6", out var libc)
            && NativeLibrary.TryGetExport(libc, "mallopt", out var mallopt)
        )
            Marshal.GetDelegateForFunctionPointer<SetOption>(mallopt)(MapThresholdOption, LargeBlock);
    }
}
