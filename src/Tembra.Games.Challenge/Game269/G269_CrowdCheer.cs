namespace Tembra.Games.Challenge.Game269;

/// <summary>Makes one of the crowd cheer at a pace of its own.</summary>
public sealed class G269_CrowdCheer : Component
{
    public const string Speed = "Speed";

    private const float Slowest = 0.6f;

    protected override void OnStart() => Owner.Require<Animator>().SetFloat(Speed, Chance.Range(Slowest, 1));
}
