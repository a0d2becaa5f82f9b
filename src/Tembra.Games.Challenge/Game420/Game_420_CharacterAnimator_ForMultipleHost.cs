namespace Tembra.Games.Challenge.Game420;

/// <summary>
/// The lip sync of two hosts who take turns, and whose mouths need not have the same shapes. Whoever's voice is heard
/// moves her mouth, whatever it interrupts.
/// </summary>
public sealed class Game_420_CharacterAnimator_ForMultipleHost : CharacterAnimator
{
    public required Func<Speaker, SpriteResolver> MouthOf { get; init; }

    public override void ChangeMouthSprite(SpriteResolver? mouth)
    {
        base.ChangeMouthSprite(mouth);
        ReadMouthShapes();
    }

    protected override void OnEnable() => AudioMixer.Current.Started += FollowVoice;

    protected override void OnDisable() => AudioMixer.Current.Started -= FollowVoice;

    private void FollowVoice(AudioSource source, AudioClip clip)
    {
        if (clip is VoiceClip voice)
            ChangeMouthSprite(MouthOf(voice.Speaker));
    }
}
