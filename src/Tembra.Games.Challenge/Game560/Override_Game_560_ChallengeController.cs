/*
 * Answers the scene's signals and the base class's calls during the banner challenges. The scene
 * turns the avatar through SwitchAvtar and hooks the reveal and the pointing to the option
 * methods, while the balls ask for the celebration when they are kicked.
 */
namespace Tembra.Games.Challenge.Game560;

/// <summary>
/// A right answer grows. The avatar is turned by the timeline, and saves its cheers for the kicks at the end.
/// </summary>
public sealed class Override_Game_560_ChallengeController : ChallengeTapController
{
    private const double PointingWiggle = 0.35;

    public override PlayRules PlayRules { get; } =
        PlayRules.QuietSkip with
        {
            WrongWiggle = WiggleMoment.Never,
            CorrectHold = PlayRules.UsualHold,
        };

    public void SwitchAvtar(bool yesno) => uniGameControllerInstance.SwitchAvatar(yesno);

    public void FadeInOptions() => FadeInAllOptionSprites();

    public void PlayAvatarCelebration() => PlayAvatarAnimation(StageCharacter.Celebration);

    public override void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle, PointingWiggle);

    public override void QuestionFinished() => OpenChallenge(ChallengeId);

    /// <summary>
    /// Left empty, because the scene's own signals turn the avatar before and after each question.
    /// </summary>
    public override void ShowSideAvatar() { }

    protected override void OnChallengeStarting(int challenge)
    {
        // Later challenges keep the avatar as the timeline last turned it.
        if (challenge == 1)
            ShowFrontAvatar();
    }

    protected override void OnAnswer(Answer answer) => Wiggles.Stop(answer.Object);

    protected override void OnWrong(Answer answer) => WiggleAsWrong(answer.Object);

    protected override void ScoreCorrectTap(Answer answer)
    {
        // The scale is set and not multiplied, so it does not depend on what a wiggle or an
        // earlier growth left behind.
        answer.Object.Scale = new Vector2(Grown);
        PlayRewardAt(answer.Object.Position);
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }
}
