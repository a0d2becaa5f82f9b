/*
 * Looks its owner up among the balloons: anything else is tapped as an ordinary option. A balloon
 * pops only while popping is open, and the one that completes the set ends the wait and moves the
 * timeline on.
 */
namespace Tembra.Games.Challenge.Game666;

/// <summary>An answer, or a balloon to pop.</summary>
public sealed class Override_Game_666_InteractionManager : GameOption<Override_Game_666_ChallengeController>
{
    public override void Tap()
    {
        var balloons = Game.game_666_BallonsDataHolder;
        int balloon = Array.IndexOf(balloons.Ballons, Owner);
        if (balloon < 0)
        {
            base.Tap();
            return;
        }
        if (!balloons.BallonsAreInteractable)
            return;
        balloons.SetPoppedBool(balloon);
        Game.ActivateBalloonHighLight(Owner);
        if (!balloons.JumpToEndGame())
            return;
        World.Find<EndingWatch>()!.Done();
        Game.JumpToSpecificTime(balloons.AfterBallonPoppedJumpTime);
    }
}
