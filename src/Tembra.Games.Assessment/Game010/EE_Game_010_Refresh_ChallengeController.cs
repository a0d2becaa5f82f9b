using Tembra.Games.Assessment.Sets.SeveralPicks;

namespace Tembra.Games.Assessment.Game010;

/// <summary>
/// Each picked card gets a sparkling star. After the last pick the other cards fade and the avatar leaps.
/// </summary>
public sealed class EE_Game_010_Refresh_ChallengeController : SeveralPicksController
{
    private const double StarTime = 1;
    private const double LeapTime = 1.3;
    private const double CardsInTime = 0.1;

    public required ParticleEmitter sparkle;
    public required Animator avatarAnimator;

    /// <summary>The card that wiggles next.</summary>
    private int optId;

    public void oppObjWiggle() => Wiggles.Shake(Options.ElementAtOrDefault(optId++)?.interactionObject);

    public void FadeInAllCard() => FadeOptions(_ => true, CardsInTime, 1);

    protected override void OnQuestionAsked(int challenge) => optId = 0;

    protected override void OnChallengeStarting(int challenge)
    {
        HideMarks(_ => true);
        FadeInAllCard();
    }

    /// <summary>The cards fade only once the last star has had its moment.</summary>
    protected override void FadeRemainingOptions(Answer answer) { }

    protected override async Task FollowUp(Answer answer)
    {
        KeepPick(answer);
        sparkle.PlayAt(MarkOf(answer.Option)!.Picture().Bounds.Center);
        await WaitForSecondAsync(StarTime);
        if (!HasAllCorrectAnswers)
        {
            WaitForAnswer();
            return;
        }
        FadeOtherOptions(answer.Index);
        avatarAnimator.SetTrigger("Av_F_Celebration_3");
        await WaitForSecondAsync(LeapTime);
        await PlayFeedback(answer);
    }
}
