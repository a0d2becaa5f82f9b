/*
 * Runs the course of the game and leaves what differs between the five steps to the CraftStep of
 * the current challenge. The base class calls the hooks here for start, prompt, answer, drop and
 * end, and they pass the event on to Step. A right answer goes to TakeRight, and its feedback to
 * PlayFeedback; the flags of the step choose between the base behaviour and a shorter way.
 * OnCreate gives the steps their Game, which they need before any of these calls.
 */
namespace Tembra.Games.Assessment.Game035;

/// <summary>
/// The child makes a book in five steps, each an opportunity with rules of its own. A move that does not fit is
/// passed over in silence; after the third, the game finishes the step itself.
/// </summary>
public sealed class EE_Game_035_ChallengeController : CheckUpController
{
    /// <summary>Seconds in which more touches belong to the same mistake.</summary>
    private const double SecondTryAfter = 0.6;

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

    /// <summary>
    /// Challenges count from 1 and the array from 0, so this must not be read while ChallengeId is
    /// 0.
    /// </summary>
    public CraftStep Step => steps[ChallengeId - 1];

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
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

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        // Only a right tap, or a wrong one once the limit is reached, goes on to the base class.
        // Any other is forgotten, and answers are taken again after 0.6 seconds.
        if (tempIsCorrect || GivesUp)
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
        else
        {
            ForgetMove();
            After(SecondTryAfter, WaitForAnswer);
        }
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
        // The update also runs before the first challenge, when Step would look up index -1.
        if (ChallengeId > 0)
            Step.FollowHand();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // No option is held yet. StarSticking looks up its line by this number and finds none for
        // -1, while a number left from the step before would move the wrong line.
        ansId = -1;
        Step.Begin();
    }

    protected override void RevealOptions()
    {
        // Pulling and cutting bring in their options themselves, at their own moment.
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
        timeLineControllerInstance.Pause();
        // Option and target are closed before the step hears of the answer, so that neither can be
        // used for a second one.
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
        // A forgiven drop still counts towards giving up, but is recorded only when it reaches the
        // limit.
        wrongAnsGivenCount++;
        if (GivesUp)
            RecordAnswer(answer);
    }

    protected override void PlaceOption(Answer answer)
    {
        if (!answer.IsCorrect)
            Run(() => RefuseDrop(answer));
        else if (!Step.FliesToTarget)
            Land(answer);
        else
        {
            // Opens input before the piece flies, so that the next one can be picked up meanwhile.
            // After the last right answer it stays closed.
            if (!HasAllCorrectAnswers)
                AcceptOptionInput();
            base.PlaceOption(answer);
        }
    }

    protected override Task FollowUpDrop(Answer answer)
    {
        // Placing a star gets no feedback of its own until the last one; before that, input just
        // opens again.
        if (HasAllCorrectAnswers || Step.AnswersEveryDrop)
            return base.FollowUpDrop(answer);
        AcceptOptionInput();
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
        // Pulling leaves the rest to the base class. The other steps are marked as timed out here
        // and jump to the skip part of the timeline, after their solution has been shown.
        if (Step.GivesUpAsTimeOut)
            return base.OnThirdMistake();
        isChallengeTimeOut = true;
        SetVariablesForSkipTime();
        JumpToSpecificTime(Times.challangeSkiptTime);
        return Task.CompletedTask;
    }
}
