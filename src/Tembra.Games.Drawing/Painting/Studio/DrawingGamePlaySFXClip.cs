namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>Plays a sound through the drawing's audio, a while after it is asked to or after it appears.</summary>
public class DrawingGamePlaySFXClip : Component
{
    public required AudioClip sfxClip;
    public bool shouldPlayOnAwake;
    public float delayForPlayOnAwake;

    public void PlaySFXAudioClip(float delay) =>
        After(delay, () => World.Find<DrawingAudioManager>()?.PlaySfxAudio(sfxClip));

    protected override void OnStart()
    {
        if (shouldPlayOnAwake)
            PlaySFXAudioClip(delayForPlayOnAwake);
    }
}
