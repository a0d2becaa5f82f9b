namespace Tembra.Games.Guided.Game577;

/// <summary>Each option is one picture, which a right answer exchanges for its green likeness.</summary>
public sealed class Override_GP_Game_577_ChallengeController : GuidedController
{
    /// <summary>By challenge.</summary>
    public IReadOnlyList<Sprite> GreenSprites = [];

    public override PlayRules PlayRules => PlayRules.SteadyHint;

    protected override Sprite RightFrame => GreenSprites[ChallengeId - 1];
}
