/*
 * Plays the dressing room's sounds through three sources: one for looping music, one for clicks
 * and other one-shots, and one for the sparkle and the key tap. OnCreate makes the sources, so the
 * play methods work only after it has run.
 */
using Tembra.Art.Sound;

namespace Tembra.App.Avatars.Dressing;

/// <summary>The dressing room's music and effects, at the game's volume.</summary>
public sealed class DressingRoomAudio : Component
{
    private const float MusicLevel = 0.35f;

    private AudioSource bgAudioSource = null!;
    private AudioSource clickAudioSource = null!;
    private AudioSource sfxAudioSource = null!;

    public void PlayClickSound() => clickAudioSource.PlayOneShot(Sounds.Click);

    public void PlayWhooshSound() => clickAudioSource.PlayOneShot(Sounds.Whoosh);

    public void PlaySlideWhistle() => clickAudioSource.PlayOneShot(Sounds.SlideDown);

    public void PlaySparkleSound(bool looping) => PlayAlone(Sounds.Sparkle, looping);

    public void PlayKeyboardHighlightSound() => PlayAlone(Sounds.Tap, looping: false);

    /// <summary>A sparkle that plays only once is left to ring out.</summary>
    public void StopRewardSparkleSound()
    {
        if (sfxAudioSource.Loop)
            sfxAudioSource.Stop();
    }

    protected override void OnCreate()
    {
        bgAudioSource = Owner.Add(new AudioSource { Loop = true });
        clickAudioSource = Owner.Add(new AudioSource());
        sfxAudioSource = Owner.Add(new AudioSource());
    }

    protected override void OnStart() => bgAudioSource.Play(Music.City);

    protected override void OnUpdate()
    {
        // Refreshed on each update, so a volume changed during the visit also reaches a sparkle
        // that is looping.
        clickAudioSource.Volume = sfxAudioSource.Volume = GameVolume.Level;
        bgAudioSource.Volume = GameVolume.OfMusic(MusicLevel);
    }

    /// <summary>
    /// Sparkle and key tap share this source, so each replaces the other: a key tap also ends a
    /// looping reward sparkle. Loop is set anew each time, or a tap after that sparkle would
    /// repeat.
    /// </summary>
    private void PlayAlone(AudioClip clip, bool looping)
    {
        sfxAudioSource.Loop = looping;
        sfxAudioSource.Play(clip);
    }
}
