using Tembra.Games.Sets.Roads;

namespace Tembra.Games.Challenge.Game931;

/// <summary>The unseen handle by which the bus is driven.</summary>
public sealed class Game_TMB_24914InteractionManager : RoadHandle
{
    /// <summary>Seconds in which the child may take it up again before it goes on without her.</summary>
    private const double Stop = 1.8;
    private const float Speed = 2.5f;

    private double stoppedAt;

    /// <summary>Who has gone the way that she was asked to go need not know that somebody waits further on.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (shouldMove || Game is not Game_TMB_24914ChallengeController { HasGoneTheWay: true, StandsOpen: true } game)
        {
            stoppedAt = Clock.Time;
            return;
        }
        if (Clock.Time - stoppedAt < Stop)
            return;
        Owner.Position = game.PointAhead(Speed * Clock.Delta);
        game.FollowRoad(Owner.Position);
    }

    protected override void OnOverlapBegin(Collider other)
    {
        var isDriven = shouldMove;
        base.OnOverlapBegin(other);
        if (isDriven && Game is Game_TMB_24914ChallengeController { opportunityOne: true } game)
            game.CatchUpWith(Owner.Position);
    }
}
