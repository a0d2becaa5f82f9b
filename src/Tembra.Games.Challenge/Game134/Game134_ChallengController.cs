namespace Tembra.Games.Challenge.Game134;

/// <summary>
/// The child drags what a magnet pulls to its place. The praise goes by the right drops of the whole game.
/// </summary>
public sealed class Game134_ChallengController : ChallengeController
{
    private const double Hold = 0.5;

    /// <summary>The feedback for the first counted right drop, the second, and so on.</summary>
    public required double[] correctAnswerTimeOnTimeline;
    public required Game134_MagnetManager game134_MagnetManager;
    public int correctAnsCount;

    private int wrongAnsCount;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public bool IsOptionDragged =>
        StaticGameValues.CanClickGameOptions && Options.Any(option => option.interactionObject.IsInHand);

    private Game134_GameController game134_GameController => (Game134_GameController)uniGameControllerInstance;

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        CloseOptions();
        game134_MagnetManager.Unlock();
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
        if (optionObj == game134_MagnetManager.objectDraggedToMag)
            game134_MagnetManager.isObjectMagneted = false;
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        hostTouchCount = 0;
        Celebrate();
        base.CorrectAnsReactionAfterDrag(optionObj, objID);
    }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        CountCorrectAnswer(answer);
        if (challengeCompleted)
            CloseOptions();
        if (wrongAnsCount < Rules.totalIncorrectOptionsInEachChallenge)
            correctAnsCount++;
        FadeWrongOptions(true);
        RecordAnswer(answer);
    }

    protected override void OnWrong(Answer answer)
    {
        SetVariablesBeforeAnswerCheck();
        wrongAnsCount++;
        game134_GameController.incorrectAnswerCount++;
    }

    /// <summary>
    /// Leaving a thing where it lies costs as much as a wrong drop, or an absent child would have full marks.
    /// </summary>
    protected override void TimeOut()
    {
        game134_GameController.incorrectAnswerCount++;
        base.TimeOut();
    }

    protected override Task FollowUpDrop(Answer answer) => PlayFeedbackAndHold(answer, Hold);

    protected override double FeedbackTime(Answer answer) =>
        correctAnswerTimeOnTimeline[Math.Clamp(correctAnsCount, 1, correctAnswerTimeOnTimeline.Length) - 1];
}
