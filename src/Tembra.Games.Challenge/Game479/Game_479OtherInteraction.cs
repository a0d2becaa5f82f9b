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

    public override void Tap()
    {
        if (interactionObj == InteractionObj.EndGame)
        {
            Game.EndGameJump();
            return;
        }
        audioManagerInstance.PlayAudioClip(Game.FrogSound);
        Game.FrogAnimator.SetTrigger(JumpTrigger);
        Owner.Require<Collider>().Enabled = false;
    }
}
