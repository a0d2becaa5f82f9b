using Tembra.Art.Characters;

namespace Tembra.App.Framework.Characters;

/// <summary>The host of a game, who gestures while speaking and repeats the prompt when touched.</summary>
public sealed class HostController : StageCharacter
{
    private const int GestureCount = 5;

    private string? requested;

    public static event Action? OnHostInteraction;

    public void ResetAllGestureTriggers()
    {
        for (int gesture = 1; gesture <= GestureCount; gesture++)
            Owner.Get<Animator>()?.ResetTrigger(MouthAnimator.GesturePrefix + gesture);
    }

    protected override void OnEnable() => CharacterAnimator.OnPlayHostAnim += Request;

    protected override void OnDisable() => CharacterAnimator.OnPlayHostAnim -= Request;

    /// <summary>Whoever is glad already, perhaps in a way of the game's own, goes on being so.</summary>
    protected override void OnLateUpdate()
    {
        if (requested is not null && !Gestures.IsJoyful(Owner.Get<Animator>()?.CurrentState))
            PlayAnimation(requested);
        requested = null;
    }

    protected override void AnnounceTouch() => OnHostInteraction?.Invoke();

    /// <summary>No clap is lost to words that begin in the same frame.</summary>
    private void Request(string trigger) => requested ??= trigger;
}
