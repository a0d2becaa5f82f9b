using Tembra.Games.Guided.Sets.TwoSides;

namespace Tembra.Games.Guided.Game272;

/// <summary>Each option has a sparkle of its own.</summary>
public sealed class GP_Game_272_ChallengeController : SideFramesController
{
    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkles;

    protected override void SparkleFor(Answer answer) => sparkles[answer.Index].Play();
}
