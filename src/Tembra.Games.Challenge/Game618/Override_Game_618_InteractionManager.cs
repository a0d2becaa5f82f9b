namespace Tembra.Games.Challenge.Game618;

/// <summary>
/// An answer, or the frog or the hat, each of which takes one tap whether or not answers are awaited.
/// </summary>
public sealed class Override_Game_618_InteractionManager : GameOption<Override_Game_618_ChallangeController>
{
    public const string ScreenJump = "ScreenJump";

    public InteractionObject _interactionObject;

    public enum InteractionObject
    {
        options,
        frog,
        hat,
    }

    public override void Tap()
    {
        if (_interactionObject == InteractionObject.options)
        {
            base.Tap();
            return;
        }
        Owner.Require<Collider>().Enabled = false;
        if (_interactionObject == InteractionObject.hat)
        {
            Game.QaroOut();
            return;
        }
        audioManagerInstance.PlayAudioClip(Game.FrogJump);
        Owner.Require<Animator>().SetTrigger(ScreenJump);
        Game.FollowFrog();
    }
}

/// <summary>Enter on the frog or the hat taps it.</summary>
public sealed class Override_Game_618_KeyboardAccessibilityManagerGenericScript : StageKeyboard;
