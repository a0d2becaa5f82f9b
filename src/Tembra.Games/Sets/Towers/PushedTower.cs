namespace Tembra.Games.Sets.Towers;

/// <summary>A finished tower also falls under a hand that pushes it, or sweeps across it.</summary>
internal sealed class PushedTower(RockTowerController game) : Component
{
    private bool isTouched;

    protected override void OnUpdate()
    {
        isTouched = (isTouched && !Pointer.WentDown) || (Pointer.IsDown && Get<HitArea>()!.Contains(Pointer.Position));
        if (Pointer.WentUp && isTouched && !Pointer.IsTap && game.allowToBurstRockTower)
            game.BurstRockTower();
    }
}
