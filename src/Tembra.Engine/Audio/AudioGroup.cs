namespace Tembra.Engine.Audio;

/// <summary>Sources whose volume and pitch change together.</summary>
public sealed class AudioGroup
{
    /// <summary>A factor on every source of the group.</summary>
    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    /// <summary>The "Volume" parameter at which the group neither lifts nor lowers its sources, in decibels.</summary>
    public float NeutralDecibels { get; init; }

    /// <summary>Sets "Pitch" (a factor) or "Volume" (decibels). False for any other name.</summary>
    public bool SetParameter(string parameter, float value)
    {
        if (parameter == nameof(Pitch))
            Pitch = value;
        else if (parameter == nameof(Volume))
            Volume = MathF.Pow(10, (value - NeutralDecibels) / 20);
        else
            return false;
        return true;
    }
}
