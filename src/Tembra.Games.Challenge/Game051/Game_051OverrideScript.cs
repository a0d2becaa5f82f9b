namespace Tembra.Games.Challenge.Game051;

/// <summary>Gives an animator a pace of its own, so that neighbours do not move in step.</summary>
public sealed class Game_051OverrideScript : Component
{
    private const float Slowest = 0.85f;
    private const float Fastest = 1.1f;

    protected override void OnStart()
    {
        Owner.Require<Animator>().Speed = Chance.Range(Slowest, Fastest);
        Destroy();
    }
}
