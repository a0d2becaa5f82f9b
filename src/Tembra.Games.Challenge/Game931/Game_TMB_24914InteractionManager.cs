using Tembra.Games.Sets.Roads;

namespace Tembra.Games.Challenge.Game931;

/// <summary>The unseen handle by which the bus is driven.</summary>
public sealed class Game_TMB_24914InteractionManager : RoadHandle
{
    protected override void OnOverlapBegin(Collider other)
    {
        var isDriven = shouldMove;
        base.OnOverlapBegin(other);
        if (isDriven && Game is Game_TMB_24914ChallengeController { opportunityOne: true } game)
            game.CatchUpWith(Owner.Position);
    }
}
