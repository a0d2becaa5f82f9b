namespace Tembra.Games.Templates;

/// <summary>
/// A guided tap game that keeps close to the framework: even the demonstration jumps to its answer's feedback, and
/// a round that is given up is recorded under its own number.
/// </summary>
public class GuidedJumpController : GuidedTapController
{
    protected const double SlowSkip = 0.75;

    public override Demonstration Demonstration => Demonstration.Jumps;

    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.PassedUnderChallenge;

    protected override bool RefreshesOptionsAfterCorrect => true;

    protected override bool RefreshesOptionsAtEnd => true;

    protected override double SkipFadeTime => SlowSkip;
}
