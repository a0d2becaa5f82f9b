namespace Tembra.Games.Challenge.Game505;

/// <summary>The watering can, which pours only while the game waits for that.</summary>
public sealed class Game_505WaterCanInteraction : Tappable
{
    public override bool IsOpen => Game.CanTouchWater_Can;

    private static Game_505ChallengeController Game => World.Find<Game_505ChallengeController>()!;

    protected override void Act() => Game.TouchedWaterCan();

    /// <summary>Told after the tap, and also if she has pulled at it.</summary>
    protected override void OnRelease()
    {
        if (!IsOpen)
            Game.TouchedIdleCan();
    }
}
