namespace Tembra.App.Framework.Characters;

/// <summary>
/// A speaker outside the games, whose mouth follows the sound of the voice and who makes its own gestures.
/// </summary>
public sealed class MouthAndGestureAnim : MouthAnimator
{
    public VoiceSpectrum spectrum = new();

    /// <summary>From how open the mouth is to the number of its shape.</summary>
    public int energyFactor = 15;

    public int GenerateLipShape(float openness) =>
        Math.Clamp((int)MathF.Round(openness * energyFactor), ClosedMouth, Math.Max(ClosedMouth, mouthShapeCount - 1));

    public void CharacterLipMovement()
    {
        if (characterVoiceAudioSource.IsAlive() && mouthSprites.IsAlive())
            Speak(GenerateLipShape(spectrum.MouthOpenness(characterVoiceAudioSource)));
    }

    protected override void Step() => CharacterLipMovement();

    protected override void Gesture(string trigger) => Owner.Get<Animator>()?.SetTrigger(trigger);
}
