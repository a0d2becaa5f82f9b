namespace Tembra.Games.Challenge.Game023;

/// <summary>Takes the taps on an option, on the frog, and on the thing that ends the game.</summary>
public sealed class Game_023AuditInteractionManager : GameOption<Game_023AuditChallengeController>
{
    public enum InteractionObj
    {
        Option,
        Frog,
        EndGame,
    }

    public InteractionObj interactionObj;

    public override void Tap()
    {
        if (interactionObj == InteractionObj.Frog)
            Jump();
        else if (interactionObj == InteractionObj.EndGame)
            Game.EndGameJump();
        else if (TakesTap)
            SubmitTap();
    }

    private void Jump()
    {
        audioManagerInstance.PlayAudioClip(Game.frogSound);
        Game.frogAnimator.SetTrigger("ScreenJump");
        Owner.Require<Collider>().Enabled = false;
    }
}
