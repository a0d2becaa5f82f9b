using Tembra.Games.Challenge.Sets.ZoneSorting;

namespace Tembra.Games.Challenge.Game549;

/// <summary>A thing for the map, which has one size for as long as it is held.</summary>
public sealed class Override_Game_549_InteractionManager : NarratingOption
{
    private const float HeldScale = 0.65222f;

    protected override void PickUp()
    {
        base.PickUp();
        Owner.Scale = new(HeldScale);
    }
}

/// <summary>A place on the map.</summary>
public sealed class ObstacleInteractionManager_Game_549 : NarratingObstacle;
