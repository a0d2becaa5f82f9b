/*
 * Turns the feedback for a right answer into a flight: the timeline pauses, the number moves to
 * its target, and the landing callback sets the timeline going again. Wrong answers keep the base
 * feedback. Each challenge starts by putting the options back, since a flight has moved one away.
 */
namespace Tembra.Games.Guided.Game336;

/// <summary>The right number flies to its place in a row, and its feedback waits until it is there.</summary>
public sealed class GP_Game_336ChallangeController : GuidedController
{
    /// <summary>Where in its holder every option starts a challenge.</summary>
    public Vector2 position;

    public override PlayRules PlayRules { get; } = PlayRules.SlowSkip with { Cheer = Cheer.Sound };

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.LocalPosition = position;
    }

    protected override Task FollowUp(Answer answer) => IsRunningOn ? PlayFeedback(answer) : base.FollowUp(answer);

    protected override Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect)
            return base.PlayFeedback(answer);
        MoveNumber(answer);
        // The task is complete before the number lands, so whatever must wait for the landing
        // belongs in the callback.
        return Task.CompletedTask;
    }

    private void MoveNumber(Answer answer)
    {
        timeLineControllerInstance.Pause();
        // The option's record must hold a target, which the scene stores for the right option of a
        // round with a gap.
        var place = answer.Option.targetObjData[0].targetObject!;
        TransformAnimation.Fly(
            answer.Object,
            place.Position,
            withScaling: false,
            number =>
            {
                place.Active = false;
                SparkleAt(number.Position);
                // When running on, the timeline resumes where it was paused; otherwise it jumps to
                // the feedback for this answer.
                if (IsRunningOn)
                    timeLineControllerInstance.Play();
                else
                    JumpToSpecificTime(FeedbackTime(answer));
            }
        );
    }
}
