namespace Tembra.Games.Guided.Game356;

/// <summary>
/// The lip sync of a reader: the second voice moves the mouth even while the timeline plays, and the hands keep still.
/// </summary>
public sealed class GP_Game_356CharacterAnimator : CharacterAnimator
{
    protected override bool IsSpeaking => base.IsSpeaking || altCharacterVoiceAudioSource is { IsPlaying: true };

    protected override void Gesture(string trigger) { }
}
