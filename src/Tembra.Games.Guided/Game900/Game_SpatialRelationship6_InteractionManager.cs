using Tembra.Games.Sets.Roads;

namespace Tembra.Games.Guided.Game900;

/// <summary>The bus. The hand that shows the first road goes away once it is picked up.</summary>
public sealed class Game_SpatialRelationship6_InteractionManager : RoadHandle
{
    protected override void PickUp()
    {
        if (Game is Game_SpatialRelationship6_ChallengeController { ChallengeId: 1 } game)
            game.PinkhandStop();
        base.PickUp();
    }
}
