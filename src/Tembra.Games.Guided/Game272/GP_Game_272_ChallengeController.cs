using Tembra.Games.Sets.TwoSides;

namespace Tembra.Games.Guided.Game272;

/// <summary>A card game between two frames, which change for the second and the third challenge.</summary>
public sealed class GP_Game_272_ChallengeController : GuidedController
{
    /// <summary>By option.</summary>
    public ParticleEmitter[] sparkles = [];

    // Child n of each is its picture from challenge n on.
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.Card with
        {
            DemoOption = 1,
            ShowsOnlyChallengeChild = true,
        };

    public override void ActivateDeactivateFrames() => SideFrames.Turn(ChallengeId, leftObj, rightObj);

    protected override void SparkleFor(Answer answer) => sparkles[answer.Index].Play();
}
