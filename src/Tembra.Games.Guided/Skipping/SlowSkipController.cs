namespace Tembra.Games.Guided.Skipping;

/// <summary>A guided tap game with one speaker, in which a skip is one slow fade and is recorded under its challenge.</summary>
public abstract class SlowSkipController : SkipSectionController
{
    protected override Mouths Mouths => Mouths.BySignal;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.PassedUnderChallenge;
    protected override bool PlaysSkipSection => false;
    protected override double SkipDelay => SkipFadeTime;
}
