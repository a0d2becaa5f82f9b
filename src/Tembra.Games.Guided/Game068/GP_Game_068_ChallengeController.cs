using Tembra.Games.Guided.Sets.TwoSides;

namespace Tembra.Games.Guided.Game068;

/// <summary>A card game between two things that change at challenges 2 and 3.</summary>
public sealed class GP_Game_068_ChallengeController : GuidedController
{
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { DemoOption = 0 };

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        SideFrames.Turn(ChallengeId, leftObj, rightObj);
    }
}
