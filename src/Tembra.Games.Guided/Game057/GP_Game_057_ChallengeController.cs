namespace Tembra.Games.Guided.Game057;

/// <summary>A card game with a sparkle waiting at each card.</summary>
public sealed class GP_Game_057_ChallengeController : GuidedController
{
    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkles;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            DemoOption = 1,
            ShowsOnlyChallengeChild = true,
        };

    protected override void SparkleFor(Answer answer) => sparkles[answer.Index].Play();
}
