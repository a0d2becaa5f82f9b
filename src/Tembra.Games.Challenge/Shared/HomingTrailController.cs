namespace Tembra.Games.Challenge.Shared;

/// <summary>The tap games in which a trail flies to a right answer, which is scored only once that show is over.</summary>
public abstract class HomingTrailController : ChallengeController
{
    /// <summary>The seconds of a flight, and of the ribbon behind it.</summary>
    private const float time = 1.5f;

    /// <summary>Rests at <see cref="TrailHome"/> within its parent.</summary>
    public required SceneObject TrailObject;

    /// <summary>Where the trail is flying to, if anywhere.</summary>
    private Vector2? CorrectAnsPos;
    private float step;

    protected virtual Vector2 TrailHome => Vector2.Zero;

    public override void StartChallenge()
    {
        StopTrail();
        (TrailObject.Active, TrailObject.LocalPosition) = (false, TrailHome);
        TrailObject.Require<TrailRenderer>().Lifetime = time;
        base.StartChallenge();
    }

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            if (IsCorrectTap(itemSeqId))
            {
                timeLineControllerInstance.Pause();
                SetVariablesBeforeAnswerCheck();
                (TrailObject.Active, CorrectAnsPos, step) = (true, OptionObject(itemSeqId).Position, 0);
                await Show(TapAnswer(itemSeqId, isCorrect: true));
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    /// <summary>What happens to a right answer from the moment the trail sets off.</summary>
    protected abstract Task Show(Answer answer);

    protected void StopTrail()
    {
        CorrectAnsPos = null;
        TrailObject.Require<TrailRenderer>().Clear();
    }

    /// <summary>Each frame closes a growing part of the way that is left.</summary>
    protected override void OnUpdate()
    {
        if (CorrectAnsPos is { } target && step < time)
        {
            TrailObject.Position = Vector2.Lerp(TrailObject.Position, target, step / time);
            step += Clock.Delta;
        }
        base.OnUpdate();
    }
}
