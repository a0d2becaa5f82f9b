namespace Tembra.Games.Guided.Sets.TwoSides;

/// <summary>A card game between two things that change as the options of challenges 2 and 3 appear.</summary>
public abstract class SideFramesController : GuidedController
{
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            DemoOption = 1,
            ShowsOnlyChallengeChild = true,
        };

    public override void ActivateDeactivateFrames() => SideFrames.Turn(ChallengeId, leftObj, rightObj);
}
