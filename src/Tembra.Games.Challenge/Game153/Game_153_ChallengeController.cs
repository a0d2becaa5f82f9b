/*
 * Handles a drop by starting the smile, pausing the timeline and only then letting the base class
 * place the option. FollowUpDrop waits briefly before the feedback, and a delayed call closes the
 * mouth.
 */
using Tembra.Games.Challenge.Sets.LateReturns;

namespace Tembra.Games.Challenge.Game153;

/// <summary>A right drop makes the avatar smile.</summary>
public sealed class Game_153_ChallengeController : LateReturnController
{
    public const string Closed = "Mouth_01";
    public const string Smile = "Mouth_03";

    private const double SmileTime = 2;
    private const double LandingTime = 0.05;

    public required SpriteResolver avatarMouth;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override void PlaceOption(Answer answer)
    {
        AvatarSmile(shouldCloseMouth: true);
        PauseTimeline();
        base.PlaceOption(answer);
    }

    /// <summary>
    /// The base class settles the option first; zeroing the local position then puts it exactly on
    /// its parent's origin.
    /// </summary>
    protected override void SettleOption(Answer answer)
    {
        base.SettleOption(answer);
        answer.Object.LocalPosition = Vector2.Zero;
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        await WaitForSecondAsync(LandingTime);
        await PlayFeedback(answer);
    }

    private void AvatarSmile(bool shouldCloseMouth)
    {
        SetMouth(Smile, isAnimated: false);
        if (shouldCloseMouth)
            After(SmileTime, CloseAvatarMouth);
    }

    private void CloseAvatarMouth() => SetMouth(Closed, isAnimated: true);

    private void SetMouth(string label, bool isAnimated)
    {
        // The animator is off while the smile is held and on again once the mouth closes. Without
        // an animator this step is skipped.
        avatarMouth.Owner.GetInParent<Animator>()?.Enabled = isAnimated;
        avatarMouth.Set(Face.MouthCategory, label);
    }
}
