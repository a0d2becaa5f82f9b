using Tembra.Games.Guided.TwoSides;

namespace Tembra.Games.Guided.Game272;

/// <summary>A card game between two frames, which change for the second and the third challenge.</summary>
public sealed class GP_Game_272_ChallengeController : GuidedCardController
{
    /// <summary>By option.</summary>
    public ParticleEmitter[] sparkles = [];

    // Child n of each is its picture from challenge n on.
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override int? FixedDemoOption => 1;

    protected override bool ShowsOnlyChallengeChild => true;

    public override void ActivateDeactivateFrames() => SideFrames.Turn(ChallengeId, leftObj, rightObj);

    protected override void Sparkle(Answer answer) => sparkles[answer.Index].Play();
}
