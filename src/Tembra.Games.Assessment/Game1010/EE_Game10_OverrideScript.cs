/*
 * Splits an opportunity into two picks, told apart by a count of the feedbacks that have ended.
 * While that count is zero, celebration and the reaction to a wrong answer are held back, and the
 * feedback takes its length from the option's own data. UpdateChallengeData clears the stars and
 * the count before the base prepares the next opportunity.
 */
using Tembra.Games.Assessment.Sets.SeveralPicks;

namespace Tembra.Games.Assessment.Game1010;

/// <summary>
/// A first pick with a section of its own, and a second that ends the opportunity. Each mark holds a star.
/// </summary>
public sealed class EE_Game10_OverrideScript : SeveralPicksController
{
    private const double OverlayTime = 0.5;

    /// <summary>The picks of this opportunity whose section has ended.</summary>
    private int selectdOptionsCount;

    public override PlayRules PlayRules { get; } =
        SeveralPicksRules with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    private bool IsFirstPick => selectdOptionsCount == 0;

    public override void UpdateChallengeData()
    {
        StarObjectOff();
        selectdOptionsCount = 0;
        base.UpdateChallengeData();
    }

    public override void Celebrate()
    {
        if (!IsFirstPick)
            base.Celebrate();
    }

    /// <summary>
    /// Counted when the feedback ends and not at the tap, so IsFirstPick holds throughout the first
    /// pick's feedback.
    /// </summary>
    protected override void OnFeedbackOver(int challenge) => selectdOptionsCount++;

    protected override void ReactToWrongAnswer()
    {
        if (!IsFirstPick)
            base.ReactToWrongAnswer();
    }

    protected override async Task FollowUp(Answer answer)
    {
        KeepPick(answer);
        await WaitForSecondAsync(OverlayTime);
        await PlayFeedback(answer);
    }

    /// <summary>
    /// The scene stores the start of its "first pick" section in that field, so the first feedback
    /// stops where the section begins.
    /// </summary>
    protected override double FeedbackTime(Answer answer) =>
        IsFirstPick ? answer.Data.overrideAutoCompleteTimeOnTimeline : base.FeedbackTime(answer);

    protected override void OnChallengeEnding(int challenge) => FadeOverlays(shown: false);

    private void StarObjectOff()
    {
        HideMarks(_ => true);
        FadeOverlays(shown: true);
    }

    private void FadeOverlays(bool shown)
    {
        foreach (var overlay in Options.Select(card => MarkOf(card)!))
        {
            // The scene must give the star this very name.
            overlay.Part("Star").Active = shown;
            Fade(overlay, shown ? 1 : 0, OverlayTime);
        }
    }
}
