namespace Tembra.Games.Guided.Game329;

/// <summary>Two cards, each of which stands in a new frame in every challenge.</summary>
public sealed class GP_Game_329_ChallengeController : GuidedController
{
    // Child n of each is the frame of challenge n.
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override PlayRules PlayRules { get; } = PlayRules.Card with { WrongWiggle = WiggleMoment.AfterScore };

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        ActivateDeactivateFrame();
    }

    public void ActivateDeactivateFrame()
    {
        foreach (var (index, frame) in leftObj.Children.Index().Concat(rightObj.Children.Index()))
            frame.Active = index == ChallengeId;
    }
}
