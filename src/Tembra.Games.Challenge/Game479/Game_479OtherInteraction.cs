namespace Tembra.Games.Challenge.Game479;

/// <summary>
/// Something that is tapped but is no answer: the frog, which jumps once, or the prize that ends the game.
/// </summary>
public sealed class Game_479OtherInteraction : GameOption<Game_479ChallengeController>
{
    public const string JumpTrigger = "ScreenJump";

    public required InteractionObj interactionObj;

    public enum InteractionObj
    {
        Frog,
        EndGame,
    }

    private bool hasJumped;

    public override void Tap()
    {
        if (interactionObj == InteractionObj.EndGame)
        {
            Game.EndGameJump();
            return;
        }
        if (hasJumped || !Pointer.IsTap)
            return;
        hasJumped = true;
        audioManagerInstance.PlayAudioClip(Game.FrogSound);
        Game.FrogAnimator.SetTrigger(JumpTrigger);
    }

    /// <summary>Until the frog has jumped it takes a tap at any time, and not only while it can be carried.</summary>
    protected override void OnUpdate()
    {
        if (interactionObj == InteractionObj.Frog && !hasJumped)
            Owner.Require<Collider>().Enabled = true;
    }
}
