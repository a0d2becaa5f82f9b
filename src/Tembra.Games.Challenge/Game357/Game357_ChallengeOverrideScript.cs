namespace Tembra.Games.Challenge.Game357;

/// <summary>
/// A story that the child moves on by tapping things, before and after challenge 1. The first and the last of the six
/// challenges are no part of the score.
/// </summary>
public sealed class Game357_ChallengeOverrideScript : ChallengeController
{
    private const int ScoredChallenges = 4;
    private const float Enlarged = 1.2f;
    private const double introWaitForSeconds = 10;
    private const double LongestIdle = 50;
    private static readonly int[] Unscored = [1, 6];

    /// <summary>Where each segment of the story starts.</summary>
    public required double[] IntroPromptTime;

    /// <summary>By segment: asks again for the tap that leads to it.</summary>
    public required double[] IntroRepeatPrompt;
    public bool isintroplaying = true;

    /// <summary>The segment that was started last.</summary>
    private int introId;

    public void IntroPauseTimeLine()
    {
        WaitForAnswer();
        timeLineControllerInstance.Pause();
    }

    public void takeInput()
    {
        audioManagerInstance.PlaySfxAudios(true);
        SetVariablesBeforeAnswerCheck();
        PlayNextSegment();
    }

    public void PlayStoryPrompt() => JumpToSpecificTime(IntroRepeatPrompt[introId + 1]);

    public void StartOppAfterStory()
    {
        isintroplaying = false;
        StaticGameValues.StampTouch();
        CallChallengeUpdateDelgate(record: false);
    }

    public override void IntroFinished()
    {
        base.IntroFinished();
        isintroplaying = false;
    }

    public override void PlayMessagePrompt()
    {
        if (isintroplaying)
            PlayStoryPrompt();
        else
            base.PlayMessagePrompt();
    }

    public override void CallChallengeUpdateDelgate(bool record)
    {
        if (!record || ChallengeId != 1)
        {
            base.CallChallengeUpdateDelgate(record);
            return;
        }
        RecordChallenge();
        isintroplaying = true;
        PlayNextSegment();
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        StaticGameValues.ChallengeCount = ScoredChallenges;
    }

    protected override void OnUpdate()
    {
        if (!isintroplaying)
            base.OnUpdate();
        else if (
            canStartWaitForAnswer
            && Clock.Time - StaticGameValues.LastTouchTime is > introWaitForSeconds and < LongestIdle
        )
            PromptIdleChild();
    }

    protected override void OnCorrect(Answer answer) =>
        (answer.Object.Scale, answer.Object.Part(OptionPart.Mark).Active) = (new Vector2(Enlarged), true);

    protected override void FadeCorrectOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
    }

    protected override void CountSuccess()
    {
        if (!Unscored.Contains(ChallengeId))
            base.CountSuccess();
    }

    private void PlayNextSegment() => JumpToSpecificTime(IntroPromptTime[++introId]);
}
