namespace Tembra.Games.Guided.Game057;

/// <summary>A card game with a sparkle waiting at each card.</summary>
public sealed class GP_Game_057_ChallengeController : GuidedCardController
{
    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkles;

    public override int? FixedDemoOption => 1;

    protected override bool ShowsOnlyChallengeChild => true;

    protected override void Sparkle(Answer answer) => sparkles[answer.Index].Play();
}
