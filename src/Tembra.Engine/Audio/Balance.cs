namespace Tembra.Engine.Audio;

/// <summary>
/// Lets the voice lead: other sounds step back while somebody speaks. Nothing else has to be turned down for it.
/// </summary>
internal sealed class Balance
{
    /// <summary>What is left of a sound's gain under a voice.</summary>
    private const float UnderVoice = 0.23f;

    /// <summary>The seconds in which others step back: a chime that a voice follows is heard first.</summary>
    private const float Fall = 0.1f;

    /// <summary>The seconds in which they come back: between two sentences music stays low.</summary>
    private const float Rise = 3;

    /// <summary>A clip that starts again within so many seconds is one sound, not a louder one.</summary>
    private const double Together = 0.05;

    /// <summary>
    /// What the voice leaves to others by now. A sound that begins after it has all its gain at once.
    /// </summary>
    private float room = 1;

    public void Apply(List<Playback> playbacks, float seconds)
    {
        // A voice that is held goes on before long, so nothing swells meanwhile.
        var growth = playbacks.Exists(Leads) ? 1 : MathF.Pow(UnderVoice, -seconds / Rise);
        room = playbacks.Exists(static one => Leads(one) && !one.IsHeld)
            ? Math.Max(room * MathF.Pow(UnderVoice, seconds / Fall), UnderVoice)
            : 1;

        for (var i = 0; i < playbacks.Count; i++)
        {
            var playback = playbacks[i];
            playback.IsDoubled = IsDoubled(playbacks, i);
            if (!playback.Clip.Leads)
                playback.Share = Math.Min(playback.Share * growth, room);
        }
    }

    private static bool Leads(Playback one) => one is { Clip.Leads: true, IsPaused: false, OwnGain: > 0 };

    private static bool IsDoubled(List<Playback> playbacks, int index)
    {
        var playback = playbacks[index];
        for (var i = 0; i < index; i++)
            if (
                playbacks[i] is { IsSilent: false } earlier
                && earlier.Clip == playback.Clip
                && earlier.OwnGain >= playback.OwnGain
                && Math.Abs(earlier.Time - playback.Time) < Together
            )
                return true;
        return false;
    }
}
