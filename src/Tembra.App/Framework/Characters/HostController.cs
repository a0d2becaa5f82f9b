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

    protected override void OnEnable() => CharacterAnimator.OnPlayHostAnim += PlayAnimation;

    protected override void OnDisable() => CharacterAnimator.OnPlayHostAnim -= PlayAnimation;

    protected override void AnnounceTouch() => OnHostInteraction?.Invoke();
}
