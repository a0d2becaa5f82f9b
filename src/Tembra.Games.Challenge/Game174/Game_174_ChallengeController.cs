/*
 * Holds the timeline at the wheel and lets it go on after a spin. AllowSpin offers the wheel,
 * PauseForSpinInput stops the timeline, and SpinTheWheel withdraws the wheel and continues at the
 * round's asking section. hasSpinned decides which prompt is replayed and is reset with each
 * challenge.
 */
namespace Tembra.Games.Challenge.Game174;

/// <summary>Every opportunity starts with a wheel to spin, which the host asks for as long as it takes.</summary>
public sealed class Game_174_ChallengeController : ChallengeController
{
    /// <summary>The running round, from 0, by which the game's own lists are read.</summary>
    public int opportunityCount;

    // By opportunity.
    public required double[] beforeSpinPromptTimings;
    public required double[] afterSpinContinueTimings;
    public required SceneObject tutorialHand;
    public required SceneObject spinWheel;

    private bool hasSpinned;

    protected override bool HasActivity => !hasSpinned && spinWheel.Require<CircleCollider>().Enabled;

    public void AllowSpin() => OfferWheel(true);

    public void PauseForSpinInput()
    {
        timeLineControllerInstance.Pause();
        ShowFrontAvatar();
    }

    public void SpinTheWheel()
    {
        hasSpinned = true;
        OfferWheel(false);
        // If the list has no time for this round, the timeline resumes from where it stands, so
        // the game does not stay paused.
        this.ContinueAt(TimeIn(afterSpinContinueTimings) ?? timeLineControllerInstance.playableDirector.Time);
        ShowSideAvatar();
    }

    public override void PlayMessagePrompt()
    {
        if (hasSpinned)
        {
            base.PlayMessagePrompt();
            return;
        }
        // Before the spin, the spin prompt is replayed in place of the question; without a time
        // for it, nothing is played.
        if (TimeIn(beforeSpinPromptTimings) is { } prompt)
            this.PlayFrom(prompt);
    }

    protected override void OnChallengeStarting(int challenge) =>
        (hasSpinned, opportunityCount) = (false, challenge - 1);

    /// <summary>
    /// The hand and the collider are set together, so the hand shows just while the wheel can be
    /// tapped.
    /// </summary>
    private void OfferWheel(bool isOffered) =>
        tutorialHand.Active = spinWheel.Require<CircleCollider>().Enabled = isOffered;

    private double? TimeIn(double[] timings)
    {
        if (opportunityCount < timings.Length)
            return timings[opportunityCount];
        AppLogs.Error("opportunityCount is out of bounds.");
        return null;
    }
}
