using Tembra.Art.Characters;

namespace Tembra.App.Framework.Characters;

/// <summary>The host of a game, who gestures while speaking and repeats the prompt when touched.</summary>
public sealed class HostController : StageCharacter
{
    private const int GestureCount = 5;

    public static event Action? OnHostInteraction;

    public void ResetAllGestureTriggers()
    {
        for (int gesture = 1; gesture <= GestureCount; gesture++)
            Owner.Get<Animator>()?.ResetTrigger(MouthAnimator.GesturePrefix + gesture);
    }

    protected override void OnEnable() => CharacterAnimator.OnPlayHostAnim += Gesture;

    protected override void OnDisable() => CharacterAnimator.OnPlayHostAnim -= Gesture;

    protected override void AnnounceTouch() => OnHostInteraction?.Invoke();

    /// <summary>Whoever is glad goes on being so while the first words are said.</summary>
    private void Gesture(string trigger)
    {
        var goesWithWords = trigger.StartsWith(MouthAnimator.GesturePrefix, StringComparison.Ordinal);
        if (!goesWithWords || !Gestures.IsJoyful(Owner.Get<Animator>()?.CurrentState))
            PlayAnimation(trigger);
    }
}
