namespace Tembra.Engine.Audio;

/// <summary>
/// One playing of a clip as the game sees it: its time follows the loop, whether or not a device listens.
/// </summary>
internal sealed class Playback(AudioSource source, AudioClip clip, float volume, bool isOneShot)
{
    public AudioSource Source => source;
    public AudioClip Clip => clip;
    public bool IsOneShot => isOneShot;
    public double Time { get; set; }
    public bool IsPaused { get; set; }

    /// <summary>Waits as if paused, but nobody who awaits its end may notice.</summary>
    public bool IsHeld { get; set; }

    public bool IsSilent => IsPaused || IsHeld;

    /// <summary>Its sound on the device, while there is one.</summary>
    public Channel? Channel { get; set; }

    public bool Loops => !isOneShot && source.Loop && clip.SampleCount > 0;

    /// <summary>The gain that the game has given it.</summary>
    public float OwnGain => source.Mute ? 0 : volume * source.Volume * (source.Group?.Volume ?? 1);

    /// <summary>The part of that gain which others leave it.</summary>
    public float Share { get; set; } = 1;

    /// <summary>Another playback already is this sound.</summary>
    public bool IsDoubled { get; set; }

    public float Gain => IsDoubled ? 0 : OwnGain * Share;
    public float Rate => Math.Clamp(source.Pitch * (source.Group?.Pitch ?? 1), 0, Channel.FastestRate);

    /// <returns>False once the clip has ended.</returns>
    public bool Advance(double seconds)
    {
        if (IsSilent)
            return true;
        Time += seconds * Rate;
        if (Loops)
            Time %= clip.Length;
        return Time < clip.Length;
    }
}
