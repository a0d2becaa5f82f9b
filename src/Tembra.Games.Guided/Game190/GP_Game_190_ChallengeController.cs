namespace Tembra.Games.Guided.Game190;

/// <summary>A tap game in which every challenge has a sparkle of its own.</summary>
public sealed class GP_Game_190_ChallengeController : GuidedController
{
    /// <summary>By challenge.</summary>
    public new required ParticleEmitter[] sparkle;

    protected override void SparkleFor(Answer answer)
    {
        var effect = sparkle[ChallengeId - 1];
        effect.PlayAt(answer.Object.Position);
    }
}
