namespace Tembra.Games.Guided.Game108;

/// <summary>A card game in which each option has a sparkle of its own.</summary>
public sealed class GP_Game_108_ChallengeController : GuidedController
{
    /// <summary>By option.</summary>
    public ParticleEmitter[] sparkles = [];

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            DemoOption = 1,
            ShowsOnlyChallengeChild = true,
        };

    protected override void SparkleFor(Answer answer) => sparkles.ElementAtOrDefault(answer.Index)?.Play();
}
