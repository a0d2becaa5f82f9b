/*
 * Turns a tap into a kick, or lets the manager send the ball off unasked; both ways share one
 * flight. Only a tapped ball is marked as kicked, cheered and rewarded.
 */
namespace Tembra.Games.Challenge.Game560;

/// <summary>A ball that flies into the goal when it is tapped.</summary>
public sealed class Game_560_EndGame_Ball_Interaction : GameOption<Override_Game_560_ChallengeController>
{
    public required Vector2 target;

    private Game_560_EndGameSequenceManager _manager => field ??= World.Find<Game_560_EndGameSequenceManager>()!;

    public override void Tap()
    {
        if (Owner.IsActive && StaticGameValues.CanClickGameOptions && IsTappable)
            Kickball();
    }

    public void PlayUnplayedKickAnim() => Fly(_ => { });

    private void Kickball()
    {
        // The manager's update waits until no ball is marked false, so the last of these marks
        // moves the game on.
        _manager.BallAnimations[Owner] = true;
        _manager.PlayKickSound();
        Game.PlayAvatarCelebration();
        Fly(ball => Game.PlayRewardAt(ball.Position));
    }

    private void Fly(Action<SceneObject> arrived)
    {
        // Switched off before the flight, so that a moving ball takes no second tap.
        Owner.Require<Collider>().Enabled = false;
        TransformAnimation.Fly(Owner, target, withScaling: true, arrived);
    }
}

/// <summary>Enter on a ball kicks it.</summary>
public sealed class Override_Game_560_KeyboardAccessibilityManagerGenericScript : StageKeyboard;
