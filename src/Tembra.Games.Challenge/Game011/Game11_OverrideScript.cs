/*
 * Runs a challenge that has no wrong answers and ends when enough rhymes have been heard.
 * PlayRhyme marks an option as played and jumps to its section, whether the child tapped it or
 * TimeOut chose it, and CheckRhymeAnimation then picks the next step from the number played. That
 * number can be higher than correctAnsGivenForCurrentChallenge, which grows only with taps. The
 * child may also finish early with the button.
 */
namespace Tembra.Games.Challenge.Game011;

/// <summary>
/// Each option plays a rhyme. After the third the child may stop, and an idle child is played the next one.
/// </summary>
public sealed class Game11_OverrideScript : ChallengeController
{
    private const int RhymesBeforeDone = 3;

    /// <summary>By option: its rhyme has been played.</summary>
    public bool[] intractedObjTracker = new bool[5];
    public required SceneObject[] tickMark;
    public required SceneObject pulsatingBtn;
    public required double oppThreePromptTime;

    /// <summary>
    /// Gives the first unplayed option in order, or -1 when there is none left.
    /// </summary>
    public int GetNextUnintractedObjID() => Array.IndexOf(intractedObjTracker, false);

    public int GetIntectedObjCount() => intractedObjTracker.Count(played => played);

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect) => PlayRhyme(itemSeqId);

    /// <summary>Ends each rhyme.</summary>
    public void CheckRhymeAnimation()
    {
        int played = GetIntectedObjCount();
        // Shown at three and four played; at five the game finishes without it.
        pulsatingBtn.Active = played >= RhymesBeforeDone && played < intractedObjTracker.Length;
        // One, two or four played rhymes lead to the plain prompt, and three to the section about
        // stopping. At five this method finishes only if some rhymes were played without a tap,
        // since otherwise HasAllCorrectAnswers is true and the timeline simply runs on.
        if (played == RhymesBeforeDone)
            JumpToSpecificTime(oppThreePromptTime);
        else if (played < intractedObjTracker.Length)
            PlayMessagePrompt();
        else if (!HasAllCorrectAnswers)
        {
            // Four taps and one rhyme played for an idle child still pass the challenge. Two taps
            // and three such rhymes end it without setting the passed count.
            if (correctAnsGivenForCurrentChallenge >= RhymesBeforeDone)
                SetDataForAnswerCheck();
            isChallengeTimeOut = true;
            RecordChallenge();
            uniGameControllerInstance.UpdateChallenge();
        }
    }

    public void PlayNextRhym()
    {
        SetVariablesBeforeAnswerCheck();
        promptOnce = false;
        int next = GetNextUnintractedObjID();
        if (next < 0)
            return;
        PlayRhyme(next);
    }

    /// <summary>Makes the whole game one challenge that has been passed.</summary>
    public void SetDataForAnswerCheck() =>
        uniGameControllerInstance.successfullCompleteChallenges = StaticGameValues.ChallengeCount = 1;

    public void PulsatingButtonAction()
    {
        // Comes first, so that the recording and the update below already find one passed
        // challenge.
        SetDataForAnswerCheck();
        SetVariablesBeforeAnswerCheck();
        isChallengeTimeOut = true;
        RecordChallenge();
        pulsatingBtn.Active = false;
        uniGameControllerInstance.UpdateChallenge();
    }

    /// <summary>A favourite rhyme may be chosen again, but counts once.</summary>
    protected override void ScoreCorrectTap(Answer answer)
    {
        PlayCorrectSound(answer);
        Celebrate();
        if (!intractedObjTracker[answer.Index])
            correctAnsGivenForCurrentChallenge++;
        challengeCompleted = HasAllCorrectAnswers;
        RecordAnswer(answer);
    }

    protected override void ScoreWrongTap(Answer answer) { }

    protected override void PromptIdleChild()
    {
        SetVariablesForPromptTime();
        promptOnce = true;
        PlayMessagePrompt();
    }

    /// <summary>
    /// The idle child gets the next rhyme and its tick, but correctAnsGivenForCurrentChallenge
    /// stays as it was.
    /// </summary>
    protected override void TimeOut()
    {
        PlayNextRhym();
        RecordNoAnswer();
    }

    private void PlayRhyme(int index)
    {
        // For a tap this must come after ScoreCorrectTap, which counts an option only while its
        // flag is still false.
        intractedObjTracker[index] = tickMark[index].Active = true;
        JumpToSpecificTime(Options[index].interactionOptionData.interactionTimeOnTimeline);
    }
}
