namespace Tembra.Games.Challenge.Markers;

/// <summary>
/// The games with several right answers to a challenge, in which the timeline waits for the last. Each option has a
/// marker beside it in its parent.
/// </summary>
public abstract class SiblingMarkerController : ChallengeTapController
{
    public const int MarkerChild = 1;

    protected static readonly PlayRules SiblingMarkerRules = PlayRules.RewardAndSound with { SkipFadeTime = 0.5 };

    public override PlayRules PlayRules => SiblingMarkerRules;

    protected IEnumerable<SceneObject> Markers => Options.Select(option => MarkerOf(option.interactionObject));

    protected static SceneObject MarkerOf(SceneObject option) => option.Parent!.Children[MarkerChild];

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        answer.Object.Require<Collider>().Enabled = false;
    }

    protected override async Task FollowUp(Answer answer)
    {
        if (!answer.IsCorrect || HasAllCorrectAnswers)
        {
            await base.FollowUp(answer);
            return;
        }
        await WaitForSecondAsync(FeedbackDelay);
        ResetVerablesAfterDragDrop();
        OnMoreToFind(answer);
    }

    /// <summary>A right answer has been taken, and the options are open for the next.</summary>
    protected virtual void OnMoreToFind(Answer answer) { }
}
