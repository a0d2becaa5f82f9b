namespace Tembra.Games.Sets.ChosenHints;

/// <summary>The scene says which option is demonstrated, with a press, and which is hinted at.</summary>
public abstract class ChosenHintController : GuidedController
{
    public required int opp1CorrectAns;
    public required int Opp2CorrectAns;
    public double wiggleDuration = Wiggler.RockTime;

    public override PlayRules PlayRules { get; } = PlayRules.SteadyHint with { PressesInDemonstration = true };

    public override int? FixedDemoOption => opp1CorrectAns;

    public override int? HintedOption => Opp2CorrectAns;

    protected override double HintWiggleTime => wiggleDuration;
}
