using Tembra.Games.Sets.TwoSides;

namespace Tembra.Games.Guided.Game105;

/// <summary>A card game between two things that change as the options of challenges 2 and 3 appear.</summary>
public sealed class GP_Game_105_Challengecontroller : GuidedController
{
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.Card with
        {
            DemoOption = 1,
            ShowsOnlyChallengeChild = true,
        };

    public override void ActivateDeactivateFrames() => SideFrames.Turn(ChallengeId, leftObj, rightObj);
}
