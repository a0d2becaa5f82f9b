namespace Tembra.Games.Assessment.Game035;

/// <summary>
/// The child makes a book in five steps, each an opportunity with rules of its own. A move that does not fit is
/// passed over in silence; after the third, the game finishes the step itself.
/// </summary>
public sealed class EE_Game_035_ChallengeController : CheckUpController
{
    /// <summary>By opportunity.</summary>
    public required CraftStep[] steps;
    public required SceneObject endGameBook;
    public required SceneObject endGameBookOnTable;

    /// <summary>The mouth that speaks the ending.</summary>
    public required SpriteResolver mouthResolver1;

    /// <summary>The mouth that speaks the opportunities.</summary>
    public required SpriteResolver mouthResolver2;

    /// <summary>The opportunity with which the game starts, from 1.</summary>
    public int PlayOpportunity = 1;

    /// <summary>The host has said to the end what is to be done.</summary>
    private bool isAsked;

    /// <summary>She has given a right answer since she last touched a wrong one, which so was none.</summary>
    private bool hasGoneOn;

    public CraftStep Step => steps[ChallengeId - 1];

    public override PlayRules PlayRules { get; } =
        PlayRules.CheckUp with
        {
            GivesUpOnDrops = true,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
        };

    protected override bool GivesUp => wrongAnsGivenCount >= WrongAnswerLimit;

    private CharacterAnimator LipSync => Owner.Require<CharacterAnimator>();

    public override void IntroFinished()
    {
        uniGameControllerInstance.currentChallengeId = PlayOpportunity - 1;
        base.IntroFinished();
        LipSync.ChangeMouthSprite(mouthResolver2);
    }

    protected override double PromptTime => Step.BeginPrompt();

    /// <summary>Whoever has left a thing in a wrong place takes that for the right one.</summary>
    protected override void PromptIdleChild()
    {
        foreach (var (index, option) in Options.Index())
            if (Step.WrongPlaceOf(option.interactionObject) is { } place)
                CheckForDDCorrectAnswer(option.interactionObject, place, index);
        if (!GivesUp)
            base.PromptIdleChild();
    }

    protected override void OnFeedbackOver(int challenge)
    {
        if (!HasAllCorrectAnswers)
            Step.Invite();
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        Step.AfterPrompt();
    }

    /// <summary>Who taps beside the places, and then goes on to one, has not chosen what is there.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        hasGoneOn = Options[itemSeqId].IsCorrect;
        if (hasGoneOn)
            base.CheckForCorrectAnswer(itemSeqId);
        else
            World
                .Find<CountedAnswers>()!
                .Touch(
                    OptionObject(itemSeqId),
                    things: 0,
                    isRight: false,
                    () =>
                    {
                        if (!hasGoneOn)
                            base.CheckForCorrectAnswer(itemSeqId);
                    }
                );
    }

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (tempIsCorrect || GivesUp)
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
        else
            WaitForAnswer();
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        (endGameBook.Active, endGameBookOnTable.Active) = (true, false);
        LipSync.ChangeMouthSprite(mouthResolver1);
        LipSync.IsHandGestureRequired = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var step in steps)
            step.Game = this;
    }

    protected override void OnLateUpdate()
    {
        if (ChallengeId > 0)
            Step.FollowHand();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        (ansId, isAsked, hasGoneOn) = (-1, false, true);
        Step.Begin();
    }

    protected override void OnOptionsShown(int challenge)
    {
        if (Step.OpensEarly)
            AcceptOptionInput();
    }

    protected override void OnQuestionAsked(int challenge) => isAsked = true;

    protected override void RevealOptions()
    {
        if (Step.FadesOptionsIn)
            base.RevealOptions();
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        Step.Invite();
    }

    protected override void OnChallengeEnding(int challenge) => Step.End();

    protected override void OnCorrect(Answer answer)
    {
        // The section of the answer before may still be playing, and must not end in the middle of this one.
        if (isAsked)
            timeLineControllerInstance.Pause();
        answer.Object.Require<Collider>().Enabled = false;
        answer.Target?.targetObject?.Require<Collider>().Enabled = false;
        Step.TakeRight(answer);
    }

    protected override void PlayCorrectSound(Answer answer)
    {
        if (answer.IsCorrect)
            base.PlayCorrectSound(answer);
    }

    protected override void PlayWrongSound(Answer answer) { }

    protected override void ReactToWrongAnswer() { }

    protected override void ScoreWrongDrop(Answer answer)
    {
        if (!Step.ForgivesWrongTarget)
        {
            base.ScoreWrongDrop(answer);
            return;
        }
        wrongAnsGivenCount++;
        if (GivesUp)
            RecordAnswer(answer);
    }

    /// <summary>Nobody can be wrong who has not heard yet what is to be done.</summary>
    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        return isAsked || answer.IsCorrect ? answer : answer with { Target = null };
    }

    protected override void PlaceOption(Answer answer)
    {
        if (!answer.IsCorrect)
            Run(() => RefuseDrop(answer));
        else if (!Step.FliesToTarget)
            Land(answer);
        else
        {
            if (!HasAllCorrectAnswers)
                AcceptOptionInput();
            base.PlaceOption(answer);
        }
    }

    protected override Task FollowUpDrop(Answer answer)
    {
        if (HasAllCorrectAnswers || (Step.AnswersEveryDrop && isAsked))
            return base.FollowUpDrop(answer);
        ResetVerablesAfterDragDrop();
        return Task.CompletedTask;
    }

    protected override Task PlayFeedback(Answer answer)
    {
        Step.PlayFeedback(answer);
        return Task.CompletedTask;
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        Step.PutBack(option.Require<InteractionManager>().sequanceId);
    }

    protected override Task OnThirdMistake()
    {
        Step.ShowSolution();
        if (Step.GivesUpAsTimeOut)
            return base.OnThirdMistake();
        isChallengeTimeOut = true;
        SetVariablesForSkipTime();
        JumpToSpecificTime(Times.challangeSkiptTime);
        return Task.CompletedTask;
    }
}
