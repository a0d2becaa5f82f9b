/*
 * Answers a tap on its object by repeating the tutorial's question while the tutorial accepts
 * taps, and by jumping the paused challenge timeline to the current challenge's prompt. Jumps are
 * counted up to a limit, and the count starts again whenever GameController raises
 * OnUpdateChallengeData.
 */
namespace Tembra.App.Spares;

/// <summary>A tap on the host repeats the tutorial's question, or the prompt of the challenge.</summary>
public sealed class HostHelperInteraction : Component
{
    /// <summary>Where the host's prompt of each challenge starts on the timeline.</summary>
    public double[] hostPromptTime = [];

    public int maxHostInteractions = 2;

    private int hostInteractionCount;

    public void ResetHostInteractionCount() => hostInteractionCount = 0;

    protected override void OnEnable() => GameController.OnUpdateChallengeData += ResetHostInteractionCount;

    protected override void OnDisable() => GameController.OnUpdateChallengeData -= ResetHostInteractionCount;

    protected override void OnTap()
    {
        var tutorial = World.Find<TutorialController>();
        if (tutorial is { introCanClickGameOptions: true })
        {
            tutorial.RepeatQuestion();
        }
        tutorial?.DeactivateTutHand();

        // Challenge ids count from 1 here, so with two prompt times challenge 3 fails the length
        // test, and the tap neither jumps nor uses up a count.
        if (
            World.Find<ChallengeController>() is { canStartWaitForAnswer: true, ChallengeId: > 0 } challenges
            && challenges.timeLineControllerInstance.isTimelinePaused
            && challenges.ChallengeId <= hostPromptTime.Length
            && hostInteractionCount < maxHostInteractions
        )
        {
            hostInteractionCount++;
            challenges.timeLineControllerInstance.PauseAndJumpToTime(hostPromptTime[challenges.ChallengeId - 1]);
        }
    }
}
