/*
 * Scores, places and refuses the things dropped on the suitcase. A right drop is counted by
 * ScoreCorrectDrop, and PlaceOption then reads the challengeCompleted set there, so scoring has to
 * come first. RefuseDrop keeps its own count of wrong drops and leaves the challenge at the limit.
 * The scene's timeline calls the mouth methods to pass the speech between host and reflection.
 */
namespace Tembra.Games.Challenge.Game004;

/// <summary>
/// The whole suitcase takes a thing, which lies in the free target nearest to where it is let go. The third wrong one
/// ends the challenge.
/// </summary>
public sealed class Game_004_Refresh_ChallengeController : ChallengeController
{
    private const int GlidingChallenge = 4;

    /// <summary>The mouth of the host's picture.</summary>
    public required SpriteResolver qaroUiMouthsprite;
    public required SpriteResolver qaroMouthsprite;

    public required SceneObject suitcase;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            TimesOut = false,
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public void StartHandAnimations() => Owner.Require<CharacterAnimator>().IsHandGestureRequired = true;

    public void ChangeMouthSpriteOfHostUi() => this.SpeakWith(qaroUiMouthsprite, gestures: false);

    public void ChangeMouthSpriteOfHost() => this.SpeakWith(qaroMouthsprite, gestures: true);

    public override void Celebrate() => ShowFrontAvatar();

    /// <summary>
    /// Only challenge 4 moves the thing to the given position; in the others pos is unused and the
    /// thing goes through ArriveHome.
    /// </summary>
    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        if (ChallengeId == GlidingChallenge)
            base.MoveObjToAPosition(pos, objToMove, setOppVariable);
        else
            ArriveHome(objToMove, setOppVariable);
    }

    /// <summary>
    /// The count is raised before completion is read. Of two right things, the first leaves the
    /// challenge open and the second completes it.
    /// </summary>
    protected override void ScoreCorrectDrop(Answer answer)
    {
        answer.Option.tappedOnce = true;
        correctAnsGivenForCurrentChallenge++;
        challengeCompleted = HasAllCorrectAnswers;
        CountSuccess();
        Celebrate();
        FadeWrongOptions(challengeCompleted);
        RecordAnswer(answer);
    }

    protected override void PlaceOption(Answer answer)
    {
        FillTarget(answer);
        // FindDropZone looks only at active targets, so the next thing gets the other one.
        answer.Target!.targetObject!.Active = false;
        if (challengeCompleted)
            CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
        else
        {
            SettleOption(answer);
            AcceptOptionInput();
        }
        PlayCorrectSound(answer);
    }

    /// <summary>
    /// At the limit the thing goes home with input closed, and the challenge is skipped. Before
    /// that, a section of 0 means there is no feedback to jump to, so input may reopen at once;
    /// otherwise the rules decide whether it may during the prompt.
    /// </summary>
    protected override Task RefuseDrop(Answer answer)
    {
        double section = WrongDropTime(answer);
        PlayWrongSound(answer);
        if (++wrongAnsGivenCount == WrongAnswerLimit)
        {
            wrongSelectedOnce = true;
            ArriveHome(answer.Object, reopenInput: false);
            SkipAfter3WrongAns();
            return Task.CompletedTask;
        }
        if (section != 0)
            JumpToSpecificTime(section);
        SendHome(answer.Object, Rules.canClickDuringWrongAnswerPrompt || section == 0);
        return Task.CompletedTask;
    }
}
