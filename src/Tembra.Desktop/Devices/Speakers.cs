using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tembra.Desktop.Devices;

/// <summary>The sound device, which draws on the mixer from a thread of its own. Without one the application runs silently.</summary>
internal sealed unsafe class Speakers(AudioMixer source) : IDisposable
{
    private const int SamplesAtOnce = 1024;

    private SDL_AudioStream* stream;
    private GCHandle<AudioMixer> mixer = new(source);

    /// <summary>Once a device is open, SDL itself goes on to the next that is plugged in.</summary>
    public void Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) || !TryConnect(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK))
            Log.Warning($"There is no sound: {SDL_GetError()}");
    }

    /// <summary>The first device to be plugged in may not be the system's usual one yet.</summary>
    public void OpenAdded(SDL_AudioDeviceID added)
    {
        if (stream is null && !TryConnect(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK) && !TryConnect(added))
            Log.Warning($"There is still no sound: {SDL_GetError()}");
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        mixer.Dispose();
    }

    private bool TryConnect(SDL_AudioDeviceID device)
    {
        var mono = new SDL_AudioSpec
        {
            format = SDL_AUDIO_F32,
            channels = 1,
            freq = AudioMixer.SampleRate,
        };
        stream = SDL_OpenAudioDeviceStream(device, &mono, &Feed, GCHandle<AudioMixer>.ToIntPtr(mixer));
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
