namespace Tembra.Games.Mechanics;

/// <summary>
/// A game in which the child first arranges things and then hands them in with the green button. Only that press is
/// an answer: a game says when there is something to hand in, and whether it is right.
/// </summary>
public abstract class GreenButtonController : ChallengeController
{
    public required SubmitButton greenButton;

    /// <summary>Plays when the right answer is handed in.</summary>
    public ParticleEmitter? sparkle;

    public override bool HasAllCorrectAnswers => challengeCompleted;

    /// <summary>Whether there is something to hand in, so that the button is lit.</summary>
    protected abstract bool CanSubmit { get; }

    protected abstract bool IsSolved { get; }
    protected override bool LiesRightly => CanSubmit && IsSolved;

    /// <summary>The section that follows a right answer.</summary>
    protected virtual double SolvedTime => Times.challangeAutoCompleteTime;

    /// <summary>The section that follows a wrong answer.</summary>
    protected virtual double UnsolvedTime => Times.challangeFailedPromptTime;

    protected override bool GivesUp => wrongAnsGivenCount == WrongAnswerLimit;

    protected static readonly PlayRules GreenButtonRules = PlayRules.Plain with
    {
        ThirdWrongAnswer = GiveUpRule.TimedOut with { Record = GiveUpRecord.UnderChallenge, TurnsAvatar = false },
    };

    public override PlayRules PlayRules => GreenButtonRules;

    protected override void OnCreate()
    {
        base.OnCreate();
        greenButton.Tapped = CheckForCorrectAnswer;
        greenButton.When = () => greenButton.IsLit && CanSubmit && StaticGameValues.CanClickGameOptions;
    }

    protected override void OnUpdate()
    {
        greenButton.IsLit = ChallengeId > 0 && CanSubmit && !challengeCompleted;
        base.OnUpdate();
    }

    public void CheckForCorrectAnswer()
    {
        SetVariablesBeforeAnswerCheck();
        timeLineControllerInstance.Pause();
        greenButton.StopPulsing();
        bool isSolved = IsSolved;
        ReportAnswer(isSolved);
        if (isSolved)
            CallCorrectAns();
        else
            CallWrongAnswer();
    }

    /// <summary>Sounds and records what has been handed in, before it is counted.</summary>
    protected virtual void ReportAnswer(bool isSolved)
    {
        audioManagerInstance.PlaySfxAudios(isSolved);
        QuestionAnswerResult(ChallengeId, isSolved ? "1" : "0", $"{AnswerNumber(isSolved)}");
    }

    /// <summary>What the record gives as the answer that was chosen.</summary>
    protected virtual int AnswerNumber(bool isSolved) => isSolved ? 1 : 2;

    protected virtual void CallCorrectAns()
    {
        challengeCompleted = true;
        sparkle?.Play();
        ManageOptionColliderActivation(false);
        CountSuccess();
        JumpToSpecificTime(SolvedTime);
    }

    protected virtual void CallWrongAnswer()
    {
        CountWrongAnswer();
        if (GivesUp)
        {
            Run(OnThirdMistake);
            return;
        }
        JumpToSpecificTime(UnsolvedTime);
        TakeBackMistakes();
    }

    /// <summary>Undoes what was wrong, as the feedback for a wrong answer begins.</summary>
    protected virtual void TakeBackMistakes() { }
}
