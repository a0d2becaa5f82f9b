namespace Tembra.Games.Guided.Game560;

/// <inheritdoc/>
public sealed class Override_GP_Game_560_ChallengeController : GuidedController
{
    public required int opp1CorrectAns;
    public required int Opp2CorrectAns;
    public double wiggleDuration = Wiggler.RockTime;
    public override PlayRules PlayRules { get; } = PlayRules.SteadyHint with { PressesInDemonstration = true };

    public override int? FixedDemoOption => opp1CorrectAns;

    public override int? HintedOption => Opp2CorrectAns;

    protected override double HintWiggleTime => wiggleDuration;
}
