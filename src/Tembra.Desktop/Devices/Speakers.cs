using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tembra.Desktop.Devices;

/// <summary>
/// The sound device, which draws on the mixer from a thread of its own. Without one the application runs silently.
/// </summary>
internal sealed unsafe class Speakers(AudioMixer source) : IDisposable
{
    private const int SamplesAtOnce = 1024;

    /// <summary>Where there is no sound to be had, each try costs some frames, so they grow rarer.</summary>
    private static readonly TimeSpan ShortestPause = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan LongestPause = TimeSpan.FromMinutes(1);

    private SDL_AudioStream* stream;
    private GCHandle<AudioMixer> mixer = new(source);
    private long lastTry;
    private TimeSpan pause = ShortestPause;

    /// <summary>
    /// Once a device is open, SDL itself goes on to the next that is plugged in, for as long as there is any.
    /// </summary>
    public void Open()
    {
        if (!TryOpen())
            Log.Warning($"There is no sound: {SDL_GetError()}");
    }

    /// <summary>
    /// The first device to be plugged in may not be the system's usual one yet, and is then opened a little later. What
    /// is found at each start counts as added too, and is no news.
    /// </summary>
    public void OnDeviceAdded()
    {
        if (stream is null && !TryConnect() && Stopwatch.GetElapsedTime(lastTry) > ShortestPause / 2)
            (lastTry, pause) = (Stopwatch.GetTimestamp(), ShortestPause);
    }

    public void OnDeviceRemoved()
    {
        using var left = SDL_GetAudioPlaybackDevices();
        if (stream is null || left is { Count: > 0 })
            return;
        Log.Warning("The sound device is gone.");
        Close();
        (lastTry, pause) = (Stopwatch.GetTimestamp(), ShortestPause);
    }

    /// <summary>
    /// SDL does not notice that a sound server has come back, or has only now started, unless its audio starts anew.
    /// </summary>
    public void Recover()
    {
        if (stream is not null || Stopwatch.GetElapsedTime(lastTry) < pause)
            return;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        TryOpen();
        pause = TimeSpan.FromTicks(Math.Min(2 * pause.Ticks, LongestPause.Ticks));
    }

    public void Dispose()
    {
        Close();
        mixer.Dispose();
    }

    private void Close()
    {
        SDL_DestroyAudioStream(stream);
        stream = null;
    }

    private bool TryOpen()
    {
        lastTry = Stopwatch.GetTimestamp();
        return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && TryConnect();
    }

    /// <summary>Never by its own number, or SDL would not go on from it to another.</summary>
    private bool TryConnect()
    {
        var mono = new SDL_AudioSpec
        {
            format = SDL_AUDIO_F32,
            channels = 1,
            freq = AudioMixer.SampleRate,
        };
        stream = SDL_OpenAudioDeviceStream(
            SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK,
            &mono,
            &Feed,
            GCHandle<AudioMixer>.ToIntPtr(mixer)
        );
        if (stream is null)
            return false;
        source.Connect();
        return SDL_ResumeAudioStreamDevice(stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint mixer, SDL_AudioStream* stream, int bytesWanted, int bytesInAll)
    {
        var samples = stackalloc float[SamplesAtOnce];
        try
        {
            for (var left = bytesWanted / sizeof(float); left > 0; left -= SamplesAtOnce)
            {
                var count = Math.Min(left, SamplesAtOnce);
                GCHandle<AudioMixer>.FromIntPtr(mixer).Target.Mix(new Span<float>(samples, count));
                SDL_PutAudioStreamData(stream, (nint)samples, count * sizeof(float));
            }
        }
        catch (Exception exception)
        {
            // An exception that reached SDL would end the process.
            Log.Exception(exception);
        }
    }
}
