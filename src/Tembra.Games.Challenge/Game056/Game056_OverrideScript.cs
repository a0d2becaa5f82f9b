namespace Tembra.Games.Challenge.Game056;

/// <summary>When the child does not answer, the options find their places slowly, and the skip section follows.</summary>
public sealed class Game056_OverrideScript : ChallengeController
{
    public override void AutoCompleteChallenge()
    {
        if (StaticGameValues.SeqToBeChecked > Options.Count)
            JumpToSpecificTime(Times.challangeSkiptTime);
        else
            base.AutoCompleteChallenge();
    }

    public override void StartAutoCompleteForOption()
    {
        var mover = OptionObject(StaticGameValues.SeqToBeChecked - 1).Require<TransformAnimation>();
        mover.speed /= mover.multiplier;
        base.StartAutoCompleteForOption();
    }

    protected override void BeginAutoComplete()
    {
        TutHandSwitch(false);
        challengeCompleted = true;
    }
}
