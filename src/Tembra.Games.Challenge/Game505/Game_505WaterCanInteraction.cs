namespace Tembra.Games.Challenge.Game505;

/// <summary>The watering can, which takes a tap only while the game waits for one.</summary>
public sealed class Game_505WaterCanInteraction : Tappable
{
    public override bool IsOpen => Game.CanTouchWater_Can;

    private static Game_505ChallengeController Game => World.Find<Game_505ChallengeController>()!;

    protected override void Act() => Game.TouchedWaterCan();
}
