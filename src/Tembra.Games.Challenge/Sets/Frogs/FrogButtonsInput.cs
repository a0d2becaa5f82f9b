namespace Tembra.Games.Challenge.Sets.Frogs;

public enum InteractionObj
{
    Option,
    Frog,
    EndGame,
}

/// <summary>The tap on a button, on the frog, or on the thing that ends the game.</summary>
public abstract class FrogButtonsInput : GameOption<FrogButtonsController>
{
    public const string ScreenJump = "ScreenJump";

    public InteractionObj interactionObj;

    public override void Tap()
    {
        if (interactionObj == InteractionObj.Option)
            base.Tap();
        else if (interactionObj == InteractionObj.EndGame)
            Game.EndGameJump();
        else
        {
            audioManagerInstance.PlayAudioClip(Game.FrogSound);
            Game.FrogAnimator.SetTrigger(ScreenJump);
            Owner.Require<Collider>().Enabled = false;
        }
    }
}
