/*
 * Runs challenges that take several drops. A challenge's start slides its group of options in;
 * each drop then goes through DropAnswer, which can turn down an option that came too early, and
 * is scored as right or wrong. After a right drop FollowUpDrop either pauses the timeline for the
 * next one or, when the challenge is complete, leaves the rest to the base. Options call the two
 * glow methods as they pass over targets.
 */
namespace Tembra.Games.Challenge.Game035;

/// <summary>
/// The options slide in together and are dragged onto their targets, of which one may have to be filled first.
/// </summary>
public sealed class Game_035_ChallengeController : ChallengeController
{
    /// <summary>The targets may be filled in any order.</summary>
    public const int AnyOption = -1;

    private const float HeadTilt = 15;

    public required AudioClip optionMoveDownReaction;
    public required AudioClip objDroppingSound;
    public required SceneObject avatarHeadController;

    // By challenge: the option that must come first, until it has; the group of options; and where that slides to.
    public required int[] objIDToDragFirst;
    public required SceneObject[] optionParent;
    public required SceneObject[] targetTransform;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public void CheckTargetGlow(SceneObject? collidingObj, int sequenceId) => Glow(collidingObj, sequenceId, true);

    public void DeavtivateTargetGlow(SceneObject? collidingObj, int sequenceId) =>
        Glow(collidingObj, sequenceId, false);

    protected override void OnChallengeStarting(int challenge)
    {
        audioManagerInstance.PlayAudioClip(objDroppingSound);
        var mover = optionParent[ChallengeId - 1].Require<TransformAnimation>();
        mover.MoveTo(
            targetTransform[ChallengeId - 1].Position,
            _ =>
            {
                audioManagerInstance.PlayAudioClip(optionMoveDownReaction);
                // The mover has done its work once the group arrives, so it is removed and the
                // timeline can move the group later.
                mover.Destroy();
            }
        );
    }

    protected override void OnStart()
    {
        base.OnStart();
        // The animator is switched off so that it does not overwrite the head's tilt. Without a
        // side avatar nothing is tilted.
        if (Rules.avatarSide is { } side)
            (side.Require<Animator>().Enabled, avatarHeadController.Rotation) = (false, HeadTilt);
    }

    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        // A reference into the array, so that the change below lasts for the rest of the
        // challenge.
        ref int first = ref objIDToDragFirst[ChallengeId - 1];
        if (answer.Target is not null && first == index)
            first = AnyOption;
        // While an option is still awaited, the others count as wrong. If option 1 must be first,
        // dropping option 0 fails; once option 1 lands on a target the entry becomes AnyOption,
        // and option 0 is judged as usual.
        return answer with { IsCorrect = answer.IsCorrect && first == AnyOption };
    }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        CountCorrectAnswer(answer);
        RecordAnswer(answer);
    }

    protected override void ScoreWrongDrop(Answer answer)
    {
        RecordAnswer(answer);
        CountWrongAnswer();
    }

    protected override void PlaceOption(Answer answer) => Land(answer);

    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        // A filled target is switched off, along with whatever is attached to it.
        answer.Target!.targetObject!.Active = false;
    }

    protected override Task FollowUpDrop(Answer answer)
    {
        if (challengeCompleted)
            return base.FollowUpDrop(answer);
        // More drops are needed, so the timeline waits here and input opens again.
        timeLineControllerInstance.Pause();
        AcceptOptionInput();
        return Task.CompletedTask;
    }

    private void Glow(SceneObject? target, int option, bool isLit)
    {
        // An index outside the options gives null, and null >= 0 is false, so nothing is lit. The
        // same goes for objects that are not among the option's targets.
        if (Options.ElementAtOrDefault(option)?.IndexOfTarget(target) >= 0)
            target!.Highlight().Active = isLit;
    }
}
