using Tembra.Art.Children;

namespace Tembra.Games.Assessment.Sets.RisingOptions;

/// <summary>
/// A check-up whose options rise into view together and, after any answer, leave upwards. Their leaving, not the
/// timeline, closes the opportunity.
/// </summary>
public abstract class RisingOptionsController : CheckUpController
{
    /// <summary>The parent of all options, at rest on the origin. It needs a mover.</summary>
    public required SceneObject optionsParent;
    public Vector2 upperReferencePoint = new(0, 9);
    public Vector2 lowerReferencePoint = new(0, -8);

    private bool isAnswered;

    protected static readonly PlayRules RisingOptionsRules = PlayRules.Plain with
    {
        WrongAnswers = WrongAnswerRule.FailsUncounted,
    };

    public override PlayRules PlayRules => RisingOptionsRules;

    protected virtual bool LooksUp => true;

    public void MoveOptionParentOutOfScene() => MoveOptionParentToAPos(upperReferencePoint, EECorrectAnswerFinished);

    /// <summary>The avatar watches the options go, and cheers only at the ending.</summary>
    public override void Celebrate()
    {
        if (!isAnswered)
        {
            base.Celebrate();
            return;
        }
        ShowSideAvatar();
        if (LooksUp)
            PlayAvatarAnimation(ChildMoves.LookUp);
    }

    public override void EECorrectAnswerFinished()
    {
        isAnswered = false;
        PauseTimeline();
        CallChallengeUpdateDelgate(record: true);
    }

    protected override void ClearOptions() => MoveOptionParentToAPos(upperReferencePoint);

    protected void BringOptionsIn()
    {
        optionsParent.Position = lowerReferencePoint;
        MoveOptionParentToAPos(Vector2.Zero);
    }

    protected virtual void MoveOptionParentToAPos(Vector2 place, Action? arrived = null) =>
        TransformAnimation.Fly(optionsParent, place, withScaling: false, _ => arrived?.Invoke());

    protected sealed override void OnAnswer(Answer answer)
    {
        isAnswered = true;
        ManageOptionColliderActivation(false);
    }

    protected sealed override void FadeRemainingOptions(Answer answer) { }

    protected sealed override Task FollowUp(Answer answer)
    {
        timeLineControllerInstance.Pause();
        if (effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeAllBut(answer, 0, FadeSpeed);
        React(answer);
        return Task.CompletedTask;
    }

    /// <summary>The game's own show for any answer. It must end by sending the options away.</summary>
    protected abstract void React(Answer answer);
}
