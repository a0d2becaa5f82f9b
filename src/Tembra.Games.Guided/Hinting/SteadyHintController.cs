namespace Tembra.Games.Guided.Hinting;

/// <summary>The hint comes back after every mistake, and any skipped challenge counts as passed.</summary>
public abstract class SteadyHintController : HintingController
{
    public override PlayRules PlayRules => PlayRules.SteadyHint;
    public override int? HintedOption => 0;

    protected override HintMoments HintMoments => HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer;

    public void WiggleOption(int SeqId) => OptionWiggle(SeqId);

    protected override void RevealOptions() { }

    protected override void OnSkip(int challenge) => isChallengeTimeOut = false;
}
