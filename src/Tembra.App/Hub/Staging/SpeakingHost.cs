using Tembra.Art.Characters;

namespace Tembra.App.Hub.Staging;

/// <summary>A host in the hub. Of several on a stage, only the one whose mouth moves makes gestures.</summary>
public sealed class SpeakingHost : Component
{
    public required CharacterAnimator lips;
    public required Rig figure;

    public void FireTrigger(string trigger) => figure.Animator.SetTrigger(trigger);

    public void Wave() => FireTrigger(Gestures.Wave);

    public void Celebrate() => FireTrigger(Chance.Pick(Gestures.Celebrations).Name);

    protected override void OnEnable() => CharacterAnimator.OnPlayHostAnim += Gesture;

    protected override void OnDisable() => CharacterAnimator.OnPlayHostAnim -= Gesture;

    /// <summary>A gesture of speech never cuts a wave or a celebration short.</summary>
    private void Gesture(string trigger)
    {
        if (lips.mouthSprites == figure.Mouth && figure.Animator.CurrentState == figure.Animator.States.Resting?.Name)
            FireTrigger(trigger);
    }
}
