namespace Tembra.Games.Challenge.Game505;

/// <summary>The watering can, which waters only while the game waits for it: tapped, or pulled to the bed.</summary>
public sealed class Game_505WaterCanInteraction : Tappable
{
    public required SceneObject Bed { get; init; }

    public override bool IsOpen => Game.CanTouchWater_Can;

    private static Game_505ChallengeController Game => World.Find<Game_505ChallengeController>()!;

    protected override void Act() => Game.TouchedWaterCan();

    protected override void OnRelease()
    {
        if (Bed.IsPulledOnto())
            Tap();
    }
}
