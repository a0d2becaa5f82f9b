namespace Tembra.Games.Challenge.Game636;

/// <summary>A letter, or the puffer fish, which is no answer and can be chased off once in a game.</summary>
public sealed class Override_Game_636_InteractionManager : GameOption<Override_Game_636_ChallengeController>
{
    public const string Fish = nameof(Fish);

    private int pufferFIshTouchCount;

    private Game_636_PufferFishItems Items => Game.pufferFishItems;

    public void PlayIdle() => Items.pufferFish.SetTrigger("Idle");

    public void INteractionIsTrue() => Items.SetInteractionVariable();

    public override void Tap()
    {
        if (Owner.Name != Fish)
        {
            base.Tap();
            return;
        }
        if (pufferFIshTouchCount > 0 || !Items.CanInteract)
            return;
        Items.pufferFishBubbles.Active = Items.pufferFishBubbles.Require<Animator>().Enabled = true;
        audioManagerInstance.PlayAudioClip(Items.bubble);
        Items.pufferFish.SetTrigger("Run");
        Items.ResetInteractionVariable();
        pufferFIshTouchCount++;
        Owner.Require<Collider>().Enabled = false;
    }
}

/// <summary>The arrows reach the puffer fish only while it can be tapped.</summary>
public sealed class Override_Game_636_KeyboardAccessibility(Game_636_PufferFishItems fish) : StageKeyboard
{
    protected override bool SkipsExtraOption(SceneObject obj) => !fish.CanInteract;
}
