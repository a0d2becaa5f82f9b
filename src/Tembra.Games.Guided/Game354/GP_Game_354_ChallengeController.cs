namespace Tembra.Games.Guided.Game354;

/// <summary>
/// Options that are unseen until a signal fades them in, and that take no more taps once a challenge is given up.
/// </summary>
public sealed class GP_Game_354_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.Guided with { WrongWiggle = WiggleMoment.AfterScore };
}
