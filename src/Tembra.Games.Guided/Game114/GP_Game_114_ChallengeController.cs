using Tembra.Games.Sets.TwoSides;

namespace Tembra.Games.Guided.Game114;

/// <summary>Plays as game 105 does.</summary>
public sealed class GP_Game_114_ChallengeController : GuidedController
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
