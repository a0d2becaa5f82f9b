namespace Tembra.Games.Guided.Game081;

/// <summary>
/// The option whose turn it is rocks with its parent, and holds still and upright in the child's hand.
/// </summary>
public sealed class GP_Game_081_InteractionManager : GameOption<GP_Game_081_ChallengeController>
{
    protected override void PickUp()
    {
        if (Game.ChallengeId == GP_Game_081_ChallengeController.InOrder)
            GP_Game_081_ChallengeController.HoldStill(Owner);
        base.PickUp();
    }
}
