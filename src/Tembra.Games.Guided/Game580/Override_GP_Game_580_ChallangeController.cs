namespace Tembra.Games.Guided.Game580;

/// <summary>The third option rocks briskly, and faster still after a mistake. A skip has a section.</summary>
public sealed class Override_GP_Game_580_ChallangeController : GuidedController
{
    /// <summary>By challenge.</summary>
    public IReadOnlyList<Sprite> GreenSprites = [];

    public override PlayRules PlayRules { get; } = PlayRules.SteadyHint with { HintedOption = 2 };

    protected override Sprite RightFrame => GreenSprites[ChallengeId - 1];

    protected override double HintWiggleTime => wrongAnsGivenCount == 0 ? 0.6 : 0.4;
}
