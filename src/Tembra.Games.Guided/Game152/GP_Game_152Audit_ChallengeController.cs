namespace Tembra.Games.Guided.Game152;

/// <summary>A card game with a frame on either side. The second child of a frame is what it shows in challenge 1, and so on.</summary>
public sealed class GP_Game_152Audit_ChallengeController : GuidedController
{
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.Card with
        {
            DemoOption = 0,
            Mouths = Mouths.Alternate | Mouths.GesturesAtEnd,
        };

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        ActivateDeactivateFrame();
    }

    public void ActivateDeactivateFrame()
    {
        foreach (var (index, child) in leftObj.Children.Index().Concat(rightObj.Children.Index()))
            child.Active = index == ChallengeId;
    }

    protected override void OnSkip(int challenge) => Owner.Get<GP_Game_152_DoubleAnswerHandler>()?.EndOpportunity();
}
