using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Tembra.Desktop.Display;

namespace Tembra.Desktop.Devices;

/// <summary>The system's file dialog, which answers on a thread of its own.</summary>
internal sealed class PictureChooser(Window window) : IPictureChooser
{
    public void Choose(Action<string?> chosen, Action failed) =>
        Routine.Start(async () =>
        {
            var (opened, file) = await Background.Track(Ask());
            if (opened)
                chosen(file);
            else
                failed();
        });

    private unsafe Task<(bool Opened, string? File)> Ask()
    {
        var answer = new TaskCompletionSource<(bool, string?)>();
        var handle = new GCHandle<TaskCompletionSource<(bool, string?)>>(answer);
        SDL_ShowOpenFileDialog(
            &Answer,
            GCHandle<TaskCompletionSource<(bool, string?)>>.ToIntPtr(handle),
            window.Handle,
            Filter.Pictures,
            1,
            (byte*)null,
            false
        );
        return answer.Task;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe void Answer(nint waiting, byte** files, int filter)
    {
        using var answer = GCHandle<TaskCompletionSource<(bool, string?)>>.FromIntPtr(waiting);
        if (files is null)
            Log.Warning($"The file dialog could not be opened: {SDL_GetError()}");

        // A dialog that was cancelled gives no file, or one without a name.
        var file = files is null ? null : PtrToStringUTF8(files[0]);
        answer.Target.SetResult((files is not null, file is "" ? null : file));
    }

    /// <summary>The dialog reads its filter for as long as it is open, so the one filter is never freed.</summary>
    private static unsafe class Filter
    {
        public static readonly SDL_DialogFileFilter* Pictures = Create("Pictures", "png;jpg;jpeg;webp");

        private static SDL_DialogFileFilter* Create(string name, string extensions)
        {
            var filter = (SDL_DialogFileFilter*)NativeMemory.Alloc((nuint)sizeof(SDL_DialogFileFilter));
            filter->name = (byte*)Marshal.StringToCoTaskMemUTF8(name);
            filter->pattern = (byte*)Marshal.StringToCoTaskMemUTF8(extensions);
            return filter;
        }
    }
}
