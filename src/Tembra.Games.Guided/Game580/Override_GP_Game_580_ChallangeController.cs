namespace Tembra.Games.Guided.Game580;

/// <summary>The third option rocks briskly, and faster still after a mistake. A skip has a section.</summary>
public sealed class Override_GP_Game_580_ChallangeController : GuidedController
{
    /// <summary>By challenge.</summary>
    public IReadOnlyList<Sprite> GreenSprites = [];

    private static readonly PlayRules Brisk = PlayRules.SteadyHint with { HintedOption = 2, HintTime = 0.6 };
    private static readonly PlayRules Faster = Brisk with { HintTime = 0.4 };

    public override PlayRules PlayRules => wrongAnsGivenCount == 0 ? Brisk : Faster;

    protected override Sprite RightFrame => GreenSprites[ChallengeId - 1];
}
