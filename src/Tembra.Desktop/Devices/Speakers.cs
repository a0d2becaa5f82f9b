using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tembra.Desktop.Devices;

/// <summary>The sound device, which draws on the mixer from a thread of its own.</summary>
internal sealed unsafe class Speakers : IDisposable
{
    private const int SamplesAtOnce = 1024;

    private readonly SDL_AudioStream* stream;
    private GCHandle<AudioMixer> mixer;

    private Speakers(AudioMixer source)
    {
        mixer = new GCHandle<AudioMixer>(source);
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
    }

    /// <summary>Null where there is no sound device: the application then runs silently.</summary>
    public static Speakers? TryOpen(AudioMixer mixer)
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;

        var speakers = new Speakers(mixer);
        if (speakers.stream is null)
        {
            speakers.Dispose();
            return null;
        }
        mixer.Connect();
        SDL_ResumeAudioStreamDevice(speakers.stream);
        return speakers;
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        mixer.Dispose();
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
