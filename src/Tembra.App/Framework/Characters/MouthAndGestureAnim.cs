namespace Tembra.App.Framework.Characters;

/// <summary>A speaker outside the games, whose mouth follows the sound of the voice and who makes its own gestures.</summary>
public sealed class MouthAndGestureAnim : MouthAnimator
{
    public VoiceSpectrum spectrum = new();

    /// <summary>From how open the mouth is to the number of its shape.</summary>
    public int energyFactor = 15;

    /// <summary>While this holds the mouth stays closed, as in the dressing room when somebody else speaks.</summary>
    public Func<bool>? keepsSilent;

    public override void HostCharacterTalk(int shape) =>
        base.HostCharacterTalk(keepsSilent?.Invoke() == true ? ClosedMouth : shape);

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
