namespace Tembra.Games.Mechanics.Speakers;

public static class HostSpeech
{
    /// <summary>Speaks a line that is not on the timeline, with its caption.</summary>
    public static void Say(this AudioSource voice, AudioClip line)
    {
        voice.Play(line);
        SRTRenderer.Caption(line);
    }
}
