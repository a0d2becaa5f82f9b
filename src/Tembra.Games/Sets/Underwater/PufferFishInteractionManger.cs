namespace Tembra.Games.Sets.Underwater;

/// <summary>
/// A puffer fish that is no answer: when the timeline allows it, a tap makes it blow bubbles and dash off.
/// </summary>
public sealed class PufferFishInteractionManger : InteractionManager
{
    public required Animator pufferFish;
    public required SceneObject pufferFishBubbles;
    public required AudioClip bubble;
    public bool canInteract;

    protected override bool IsDraggable => false;

    public void INteractionIsTrue() => canInteract = true;

    public void PlayIdle() => pufferFish.SetTrigger("Idle");

    public override void Tap()
    {
        if (!Owner.IsActive || !canInteract || gameControllerInstance.gameData.IsDragGame)
            return;
        pufferFishBubbles.Active = true;
        pufferFishBubbles.Get<Animator>()?.Enabled = true;
        audioManagerInstance.PlayAudioClip(bubble);
        pufferFish.SetTrigger("Run");
        canInteract = false;
    }
}
