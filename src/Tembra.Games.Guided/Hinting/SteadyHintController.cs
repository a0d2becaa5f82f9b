namespace Tembra.Games.Guided.Hinting;

/// <summary>The hint comes back after every mistake, and any skipped challenge counts as passed.</summary>
public abstract class SteadyHintController : HintingController
{
    public override Demonstration Demonstration => Demonstration.Jumps;
    public override int? FixedDemoOption => 1;
    public override int? HintedOption => 0;

    protected override HintMoments HintMoments => HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer;
    protected override Cheer Cheer => Cheer.Reward;
    protected override double ExtraCorrectDelay => 0.5;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.TimedOut;
    protected override bool SkipIsSuccess => true;
    protected override double SkipDelay => 0.85;

    public void WiggleOption(int SeqId) => OptionWiggle(SeqId);

    protected override void RevealOptions() { }

    protected override void OnSkip(int challenge) => isChallengeTimeOut = false;
}
