using Tembra.Games.Challenge.Sets.TwoAnswers;

namespace Tembra.Games.Challenge.Sets.Stories;

/// <summary>
/// A game that opens with a story told in steps. Each step waits for a tap, and reminds an idle child of it.
/// </summary>
public abstract class StoryIntroController : TwoAnswerController
{
    private const int introWaitForSeconds = 10;

    /// <summary>By waiting point, the step that follows it.</summary>
    public required double[] IntroPromptTime;

    /// <summary>By waiting point, its reminder.</summary>
    public required double[] IntroRepeatPrompt;

    /// <summary>What is put away once the first question has been asked, in a game whose book does not stay.</summary>
    public SceneObject[] book = [];

    protected bool isintroplaying = true;

    /// <summary>The step that was played last.</summary>
    private int introId = -1;

    public bool WaitsForTap =>
        isintroplaying && StaticGameValues.CanClickGameOptions && introId + 1 < IntroPromptTime.Length;

    protected override bool HasActivity => isintroplaying;
    protected override double PromptDelay => isintroplaying ? introWaitForSeconds : base.PromptDelay;

    public void IntroPauseTimeLine()
    {
        WaitForAnswer();
        timeLineControllerInstance.Pause();
    }

    public void takeInput()
    {
        hostTouchCount = 0;
        SetVariablesBeforeAnswerCheck();
        JumpToSpecificTime(IntroPromptTime[++introId]);
    }

    public override void PlayMessagePrompt()
    {
        if (isintroplaying)
            PlayStoryPrompt();
        else
            base.PlayMessagePrompt();
    }

    public override void IntroFinished()
    {
        base.IntroFinished();
        isintroplaying = false;
    }

    protected override void OnQuestionAsked(int challenge)
    {
        if (ChallengeId == 1)
            Array.ForEach(book, part => part.Active = false);
    }

    private void PlayStoryPrompt() => JumpToSpecificTime(IntroRepeatPrompt[introId + 1]);
}
