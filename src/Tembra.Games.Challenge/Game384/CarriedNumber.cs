namespace Tembra.Games.Challenge.Game384;

/// <summary>Who carries the right number to the vase with as many dots has matched them, and its flower goes there.</summary>
public sealed class CarriedNumber : Component
{
    public required SceneObject Flower { get; init; }

    protected override void OnRelease()
    {
        var game = World.Find<Game_384_ChallengeController>()!;
        if (!Pointer.IsTap && game.IsRightVaseUnderHand)
            game.KeepForLater(Flower, isCarried: true);
    }
}
