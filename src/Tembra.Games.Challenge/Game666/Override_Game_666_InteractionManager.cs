namespace Tembra.Games.Challenge.Game666;

/// <summary>An answer, or a balloon to pop. A finger that wipes over the balloons pops them all.</summary>
public sealed class Override_Game_666_InteractionManager : GameOption<Override_Game_666_ChallengeController>
{
    /// <summary>In units. Whoever moves less taps, or only rests a hand.</summary>
    private const float Slip = 0.3f;

    public override void Tap()
    {
        var balloons = Game.game_666_BallonsDataHolder;
        int balloon = Array.IndexOf(balloons.Ballons, Owner);
        if (balloon < 0)
        {
            base.Tap();
            return;
        }
        StaticGameValues.StampTouch();
        // What was wiped away may be touched as it goes.
        if (!balloons.BallonsAreInteractable || !Owner.Require<Collider>().Enabled)
            return;
        balloons.SetPoppedBool(balloon);
        Game.ActivateBalloonHighLight(Owner);
        if (!balloons.JumpToEndGame())
            return;
        World.Find<EndingWatch>()!.Done();
        Game.JumpToSpecificTime(balloons.AfterBallonPoppedJumpTime);
    }

    protected override void OnUpdate()
    {
        if (
            Game.game_666_BallonsDataHolder is { BallonsAreInteractable: true, Ballons: var balloons }
            && Pointer.IsDown
            && Vector2.Distance(Pointer.PressedAt, Pointer.Position) > Slip
            && balloons.Contains(Owner)
            && Owner.Require<Collider>().Contains(Pointer.Position)
        )
            Tap();
    }
}
