namespace Tembra.Games.Challenge.Game045;

/// <summary>A sparkle falls on the friend who holds the right answer.</summary>
public sealed class Game_045_ChallangeController : ChallengeController
{
    public required ParticleEmitter sparkle;

    /// <summary>By challenge.</summary>
    public required SceneObject[] correctAnsHost;

    public void PlaySparkle() => sparkle.PlayAt(correctAnsHost[ChallengeId - 1].Position);
}
