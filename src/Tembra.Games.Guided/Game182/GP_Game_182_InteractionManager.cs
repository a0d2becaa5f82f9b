namespace Tembra.Games.Guided.Game182;

/// <summary>An option that keeps still in the child's hand, and beckons again if it is let go over nothing.</summary>
public sealed class GP_Game_182_InteractionManager : GameOption<GP_Game_182_ChallengeController>
{
    protected override void PickUp()
    {
        Game.Beckon(Owner, isOn: false);
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        if (zone is null)
            Game.Beckon(Owner, isOn: true);
        base.Drop(zone);
    }
}
