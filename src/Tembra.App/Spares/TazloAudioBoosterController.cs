namespace Tembra.App.Spares;

/// <summary>Lifts the pitch and volume of the voice on its object, through the voice's audio group.</summary>
public sealed class TazloAudioBoosterController : Component
{
    /// <summary>The decibels at which the group leaves a voice as it is.</summary>
    public const float NormalVolume = 14.31f;

    private const int NormalPitch = 100;

    /// <summary>In percent.</summary>
    public int pitch = NormalPitch;

    public float volume = NormalVolume;

    private AudioGroup? audioMixerGroup;

    protected override void OnCreate()
    {
        if (Owner.Get<AudioSource>() is { } voice)
            audioMixerGroup = voice.Group ??= new AudioGroup { NeutralDecibels = NormalVolume };
    }

    protected override void OnStart() => Set(pitch, volume);

    protected override void OnDisable() => Set(NormalPitch, NormalVolume);

    private void Set(int percent, float decibels)
    {
        audioMixerGroup?.SetParameter("Pitch", percent / (float)NormalPitch);
        audioMixerGroup?.SetParameter("Volume", decibels);
    }
}
