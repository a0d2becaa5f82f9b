namespace Tembra.Games.Challenge.Game004;

/// <summary>An option whose first child, its shadow, is hidden while it is held.</summary>
public sealed class Game_004_Refresh_InteractionManager : GameOption<Game_004_Refresh_ChallengeController>
{
    protected override void PickUp()
    {
        Owner.Children[0].Active = false;
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        Owner.Children[0].Active = zone is null;
        base.Drop(zone);
    }
}
