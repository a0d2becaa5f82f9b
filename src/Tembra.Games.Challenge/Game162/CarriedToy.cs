namespace Tembra.Games.Challenge.Game162;

/// <summary>A toy, which belongs on the shelf.</summary>
public sealed class CarriedToy : GameOption<G162_ChallengeController>
{
    protected override void Drop(SceneObject? zone)
    {
        Game.IsLetGoOnWay = zone is null;
        base.Drop(zone);
    }
}
