namespace Tembra.Games.Guided.Game418;

/// <summary>The plainest guided game: a right answer sparkles and a wrong one wiggles.</summary>
public sealed class GP_Game_418_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.Guided with { WrongWiggle = WiggleMoment.AfterScore };
}
