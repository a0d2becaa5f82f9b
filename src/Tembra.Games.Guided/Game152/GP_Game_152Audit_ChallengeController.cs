namespace Tembra.Games.Guided.Game152;

/// <summary>A card game with a frame on either side. The second child of a frame is what it shows in challenge 1, and so on.</summary>
public sealed class GP_Game_152Audit_ChallengeController : GuidedCardController
{
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override int? FixedDemoOption => 0;
    protected override Mouths Mouths => Mouths.Alternate | Mouths.GesturesAtEnd;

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
