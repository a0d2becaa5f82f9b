namespace Tembra.Games.Guided.Sets.ChosenHints;

/// <summary>The scene says which option is demonstrated, with a press, and which is hinted at.</summary>
public abstract class ChosenHintController : GuidedController
{
    public required int opp1CorrectAns;
    public required int Opp2CorrectAns;
    public double wiggleDuration = Wiggler.RockTime;

    public override PlayRules PlayRules =>
        field ??= PlayRules.SteadyHint with
        {
            PressesInDemonstration = true,
            DemoOption = opp1CorrectAns,
            HintedOption = Opp2CorrectAns,
            HintTime = wiggleDuration,
        };
}
