namespace Tembra.Games.Challenge.Game220;

/// <summary>The child moves some objects about, is then asked the question, and answers it on a number bar.</summary>
public sealed class Game_220_ChallengeController : ChallengeController
{
    private const int None = -1;

    /// <summary>By challenge, how many different objects are to be moved before the question.</summary>
    public required int[] OppWiseObjReqToTouch;

    /// <summary>By option, what lights up when it is tapped.</summary>
    public required SceneObject[] numberBarOption;
    public required SceneObject exclaimationMarkObj;

    public int totalObjTouchCount;
    public bool shouldPlayPrompt2;
    public int lastTouchedObjID = None;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override bool HasActivity => IsUnderWay && !shouldPlayPrompt2;
    protected override Action? GoOnWithoutChild => () => Run(MoveTheRest);

    /// <summary>An object has been moved for the first time in this challenge.</summary>
    public void CountMovedObject()
    {
        if (++totalObjTouchCount < OppWiseObjReqToTouch[ChallengeId - 1])
            return;
        (promptOnce, shouldPlayPrompt2) = (false, true);
        ResetHostTouch();
        PlayMessagePrompt();
    }

    public void ResetHostTouch() => hostTouchCount = 0;

    public void DeactivateLastTouchedObj()
    {
        exclaimationMarkObj.Active = false;
        numberBarOption.ElementAtOrDefault(lastTouchedObjID)?.Active = false;
    }

    protected override void OnChallengeStarting(int challenge) =>
        (totalObjTouchCount, shouldPlayPrompt2, lastTouchedObjID) = (0, false, None);

    protected override double PromptTime =>
        shouldPlayPrompt2 ? Times.challangeFailedPromptTime : Times.challangePromptTime;

    protected override void OnLost(int challenge) => DeactivateLastTouchedObj();

    protected override Task ShowAnswer()
    {
        lastTouchedObjID = Options.ToList().FindIndex(option => option.IsCorrect);
        numberBarOption[lastTouchedObjID].Active = true;
        return base.ShowAnswer();
    }

    protected override void OnChallengeEnding(int challenge) => DeactivateLastTouchedObj();

    protected override void OnAnswer(Answer answer) =>
        (lastTouchedObjID, numberBarOption[answer.Index].Active) = (answer.Index, true);

    protected override void OnCorrect(Answer answer) =>
        (exclaimationMarkObj.Position, exclaimationMarkObj.Active) = (answer.Object.Position, true);

    /// <summary>What the child has left where it was moves by itself, and the last one brings the question.</summary>
    private async Task MoveTheRest()
    {
        SetVariablesBeforeAnswerCheck();
        shouldPlayPrompt2 = true;
        foreach (var frog in World.FindAll<Game_220_InteractionManager>().Where(frog => frog.IsToBeMoved))
        {
            frog.LeapIn();
            await WaitForSecondAsync(Game_220_InteractionManager.LeapTime);
            CountMovedObject();
        }
    }
}
