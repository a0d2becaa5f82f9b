namespace Tembra.Games.Challenge.Game438;

/// <summary>
/// The child chooses how a story goes on: the first option has the special section, the second the skip section.
/// </summary>
public sealed class Game_438_ChallengeController : ChallengeTapController
{
    private const double ReturnTime = 0.5;
    private const double LeaveTime = 0.7;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.Never,
            ThirdWrongAnswer = null,
        };

    /// <summary>
    /// Fades the option beside the one dealt with last, so that every second call is for the tapped one.
    /// </summary>
    public void FadeOutDeselectedOption(bool fade)
    {
        ansId = ansId == 0 ? 1 : ansId - 1;
        FadeOutOptionSprites(Options[ansId], fade ? ReturnTime : LeaveTime, fade ? 1 : 0);
    }

    public void ContinueStoryReading() => JumpToSpecificTime(Times.challangeAutoCompleteTime);

    public override void PlaySpecialAnimation()
    {
        FadeOutDeselectedOption(fade: true);
        SetVariablesForSkipTime();
        CallOptionVisibilityDelegate();
        JumpToSpecificTime(
            Rules.isSpecialAnimSameAsSkip || ansId != 0 ? Times.challangeSkiptTime : Times.challengeSpecialAnimTime
        );
    }

    protected override void OnCorrect(Answer answer) => FadeOutDeselectedOption(fade: false);
}
