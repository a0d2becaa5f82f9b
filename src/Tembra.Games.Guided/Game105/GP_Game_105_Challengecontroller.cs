using Tembra.Games.Guided.TwoSides;

namespace Tembra.Games.Guided.Game105;

/// <summary>A card game between two things that change as the options of challenges 2 and 3 appear.</summary>
public class GP_Game_105_Challengecontroller : GuidedCardController
{
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override int? FixedDemoOption => 1;
    protected override bool ShowsOnlyChallengeChild => true;

    public override void ActivateDeactivateFrames() => SideFrames.Turn(ChallengeId, leftObj, rightObj);
}
