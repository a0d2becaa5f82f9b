namespace Tembra.Games.Guided.Game329;

/// <summary>Two cards, each of which stands in a new frame in every challenge.</summary>
public sealed class GP_Game_329_ChallengeController : GuidedController
{
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { WrongWiggle = WiggleMoment.AfterScore };

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        ActivateDeactivateFrame();
    }

    public void ActivateDeactivateFrame()
    {
        leftObj.ShowOnly(leftObj.InRound(ChallengeId));
        rightObj.ShowOnly(rightObj.InRound(ChallengeId));
    }
}
