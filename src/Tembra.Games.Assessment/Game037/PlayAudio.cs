namespace Tembra.Games.Assessment.Game037;

/// <summary>Lets a signal play the sound source on its object.</summary>
public sealed class PlayAudio : Component
{
    public void PlayRocketAudio() => Owner.Require<AudioSource>().Play();
}
