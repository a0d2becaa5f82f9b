namespace Tembra.Games.Guided.Game497;

/// <summary>A right option grows amid a reward, a wrong one rocks, and a skipped challenge counts as passed.</summary>
public class GP_Game_497_ChallangeController : GuidedTapController
{
    public override Demonstration Demonstration => Demonstration.Jumps;
    public override int? FixedDemoOption => 0;
    protected override Cheer Cheer => Cheer.Reward | Cheer.Grow;
    protected override Reset Reset => Reset.BlankFadingSprites;
    protected override WrongWiggle WrongWiggle => WrongWiggle.AtOnce;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.Skipped;
    protected override bool RaisesMusicForDemonstration => false;
    protected override bool RefreshesOptionsAfterCorrect => true;
    protected override bool RefreshesOptionsAtEnd => true;
    protected override bool SkipIsSuccess => true;
    protected override double SkipFadeTime => 0.75;
    protected override double SkipDelay => SkipFadeTime;

    protected override void OnAnswer(Answer answer) => ResetWiggle();

    protected virtual void ResetWiggle() => Wiggles.StopAll();
}
