namespace Tembra.Games.Sets.Towers;

/// <summary>The green button, which hands the tower in.</summary>
public abstract class TowerButton : GameOption<RockTowerController>
{
    protected override bool TakesTap => base.TakesTap && !Game.IsRockMoving;

    protected override void SubmitTap()
    {
        Game.StopPulse();
        base.SubmitTap();
    }
}
