/*
 * Judges drops of shapes that must be placed in the order of their options.
 * correctAnsGivenForCurrentChallenge is both the count of placed shapes and the index of the one
 * now due; Accept raises it, and the prompts, the judging and the next hole all read it. A drop on
 * no target goes home without being scored, a correct one goes through Accept, and a wrong one
 * through Refuse. Challenges 4 and 5 also carry some placed shapes on to fixed spots.
 */
namespace Tembra.Games.Challenge.Game064;

/// <summary>
/// The options go into their sockets in their own order. The last three challenges each have a touch of their own.
/// </summary>
public sealed class Game_064_ChallengeController : ChallengeController
{
    public const int TravelChallenge = 4;
    public const int LastChallenge = 5;

    private const int WideChallenge = 3;
    private const float FarInWideChallenge = 2.5f;
    private const float FarInLastChallenge = 5;

    /// <summary>By challenge, with one object for each option.</summary>
    public required IReadOnlyList<SceneObject[]> oppWiseGameObjetcsToActivate;

    public required SceneObject opp4_option1_Target;
    public required SceneObject opp4_option2_Target;
    public required SceneObject opp5_option1_Target;
    public required double opp5_secondPromptTime;
    public required Animator animatorToDisableForOpp5;
    public required AudioClip socketSound;

    /// <summary>In the first three challenges, a socket that is filled is hidden.</summary>
    public bool shoulTargetObjDeactivate = true;

    /// <summary>The last mistake was made with the right shape.</summary>
    public bool HasMissedHole => ansId == correctAnsGivenForCurrentChallenge;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    /// <summary>
    /// The missing target is tested first, so letting go over empty ground costs no try.
    /// </summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var answer = DropAnswer(sequenceId, collidingObj);
        if (answer.Target is null)
            SendHome(optionObj, reopenInput: true);
        else if (answer.IsCorrect)
            Accept(answer, answer.Target);
        else
            Run(() => Refuse(answer));
    }

    /// <summary>
    /// In the last challenge the prompt depends on progress: with none placed it is the usual one,
    /// with one placed it is the second prompt, and with more there is none.
    /// </summary>
    public override void PlayMessagePrompt()
    {
        if (ChallengeId != LastChallenge || correctAnsGivenForCurrentChallenge == 0)
            base.PlayMessagePrompt();
        else if (correctAnsGivenForCurrentChallenge == 1)
            JumpToSpecificTime(opp5_secondPromptTime);
    }

    protected override bool TakesHostTap => false;

    /// <summary>
    /// Being due is required on top of the right hole: with one shape placed, option 2 is refused
    /// even over its own hole.
    /// </summary>
    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        var far = ChallengeId switch
        {
            WideChallenge => FarInWideChallenge,
            LastChallenge => FarInLastChallenge,
            _ => float.PositiveInfinity,
        };
        // Gives the first shape more room in two challenges: touching a target from more than 2.5
        // units away in challenge 3, or 5 in challenge 5, also counts. Elsewhere the limit is
        // infinite, so this is never true. The null test stands before the distance because the
        // zone is read there.
        var isFarOut =
            index == 0 && answer.Target is not null && Vector2.Distance(answer.Object.Position, zone!.Position) > far;
        return answer with
        {
            IsCorrect = index == correctAnsGivenForCurrentChallenge && (answer.IsCorrect || isFarOut),
        };
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        audioManagerInstance.PlayAudioClip(socketSound);
    }

    /// <summary>
    /// The flying shape is hidden on landing, where the fitted picture is already showing.
    /// </summary>
    private static void MoveObjToATarget(Vector2 place, SceneObject obj) =>
        TransformAnimation.Fly(obj, place, withScaling: false, arrived => arrived.Active = false);

    private void Accept(Answer answer, TargetObjData socket)
    {
        answer.Option.tappedOnce = true;
        // Raised before the lines below, which rely on the new count: after the first shape it is
        // 1, the index of the next option and the case that MoveOn looks for.
        correctAnsGivenForCurrentChallenge++;
        challengeCompleted = HasAllCorrectAnswers;
        CountSuccess();
        Celebrate();
        RecordAnswer(answer);
        FillTarget(answer);
        // What is let go over it from now on is meant for another one.
        socket.targetObject!.Require<Collider>().Enabled = false;
        if (ChallengeId < TravelChallenge && shoulTargetObjDeactivate)
            socket.targetObject.Active = false;
        // Brightens the hole that is now due. Once all are placed the count points past the last
        // option, so the check must come first.
        if (!challengeCompleted)
            Options[correctAnsGivenForCurrentChallenge].targetObjData[0].targetObject!.Picture().Alpha = 1;
        oppWiseGameObjetcsToActivate[ChallengeId - 1][answer.Index].Active = true;
        MoveOn(answer.Object);

        // The last shape hands over to the closing reaction. The rest, which hides the shape,
        // opens input and plays the correct sound, is only for the steps before it.
        if (challengeCompleted)
        {
            CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
            return;
        }
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        answer.Object.Active = answer.Data.shouldStayVisible;
        // Zero stands for no section to go to.
        if (socket.targetObjIntTime != 0)
            JumpToSpecificTime(socket.targetObjIntTime);
        AcceptOptionInput();
        PlayCorrectSound(answer);
    }

    /// <summary>Takes a placed option on to its fixed spot, in the challenges that have one.</summary>
    private void MoveOn(SceneObject option)
    {
        // The count already includes the shape just placed, so 1 means the first. Other cases
        // return early and leave the collider as it is; a shape that was moved can no longer be
        // picked up.
        switch (ChallengeId, correctAnsGivenForCurrentChallenge)
        {
            case (TravelChallenge, 1):
                MoveObjToATarget(opp4_option1_Target.Position, option);
                break;
            case (TravelChallenge, 2):
                MoveObjToATarget(opp4_option2_Target.Position, option);
                break;
            case (LastChallenge, 1):
                // The target hangs on the body that this animator moves, so the motion is stopped
                // before its position is read.
                animatorToDisableForOpp5.Enabled = false;
                option.Position = opp5_option1_Target.Position;
                option.Get<Animator>()?.Enabled = true;
                break;
            default:
                return;
        }
        option.Require<Collider>().Enabled = false;
    }

    /// <summary>
    /// The shape goes home whether or not tries remain. After that comes either the response to the
    /// last mistake or the failed prompt, never both.
    /// </summary>
    private async Task Refuse(Answer answer)
    {
        ScoreDrop(answer);
        PlayWrongSound(answer);
        SendHome(answer.Object, Rules.canClickDuringWrongAnswerPrompt);
        if (GivesUp)
            await OnThirdMistake();
        else
            PlayFailedOptionPrompt();
    }
}
