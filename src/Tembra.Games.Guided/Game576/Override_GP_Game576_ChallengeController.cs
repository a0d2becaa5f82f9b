namespace Tembra.Games.Guided.Game576;

/// <summary>
/// Season cards are dragged to their places, and tell of their season when tapped. Any drop earns full marks.
/// </summary>
public sealed class Override_GP_Game576_ChallengeController : GuidedDragController
{
    public const double SecondChallengeEndTime = 99;

    /// <summary>The cards' names, from spring on.</summary>
    public static readonly string[] Frames = ["Spring_Frame", "Summer_Frame", "Fall_Frame", "Winter_Frame"];

    /// <summary>By challenge.</summary>
    public required AudioTimeOnTimeLine[] audioTimeOnTime;

    /// <summary>From spring on.</summary>
    public required Sprite[] answerSprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            DemonstrationLands = true,
            WrongAnswers = WrongAnswerRule.Forgiven,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
        };

    protected override bool MistakesEndChallenge => true;

    protected override bool GivesUp => wrongAnsGivenCount >= WrongAnswerLimit;

    public void TurnOffInteraction() => SetVariablesBeforeAnswerCheck();

    public void WiggleCard(SceneObject card) => Wiggles.Shake(card);

    /// <summary>Lets the demonstration drop a card where it belongs.</summary>
    public void Place(int option) => Demonstrate(option);

    public void PlaySeasonAudio(string objName)
    {
        int? index = (objName, ChallengeId) switch
        {
            ("Summer_Frame", _) => 0,
            ("Fall_Frame", not 3) => 1,
            ("Winter_Frame", not 2) => 2,
            _ => null,
        };
        if (index is { } season)
            timeLineControllerInstance.PauseAndJumpToTime(audioTimeOnTime[ChallengeId - 1].AudioTime[season]);
    }

    public void CorrectAnswerSprite(SceneObject collidingObj, SceneObject optionObj)
    {
        collidingObj.Picture().Sprite = answerSprite[Array.IndexOf(Frames, optionObj.Name)];
        CelebrateCorrectAnswer(collidingObj);
    }

    public void CelebrateCorrectAnswer(SceneObject place) => PlayRewardAt(place.Position);

    protected override void OnAnswer(Answer answer)
    {
        if (IsDemonstrating)
            return;
        // A card's narration that ran to its end meanwhile would open the cards again.
        timeLineControllerInstance.Pause();
        uniGameControllerInstance.successfullCompleteChallenges = GradedChallenges;
    }

    protected override void CountSuccess() { }

    protected override void CountWrongAnswer()
    {
        base.CountWrongAnswer();
        wrongAnsGivenCount++;
    }

    protected override void FillTarget(Answer answer)
    {
        var place = answer.Target!.targetObject!;
        CorrectAnswerSprite(place, answer.Object);
        place.Require<Collider>().Enabled = false;
    }

    protected override double FeedbackTime(Answer answer) =>
        ChallengeId == 2 && HasAllCorrectAnswers ? SecondChallengeEndTime : base.FeedbackTime(answer);
}

/// <summary>Where the narrations of summer, fall and winter start.</summary>
public sealed record AudioTimeOnTimeLine(double[] AudioTime);
