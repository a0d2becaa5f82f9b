namespace Tembra.App.Spares;

/// <summary>A series of questions that opens a game. One that the child leaves unanswered is asked again.</summary>
public sealed class TutorialController : IntroQuestioner
{
    /// <summary>The seconds after which a question is asked again.</summary>
    public required int introMaxDurationForChallenge;

    public double firstIntroStartTime;

    /// <summary>Where each question starts on the timeline.</summary>
    public double[] introQueStartTime = [];

    private double introStartTime;
    private bool isRepeating;

    /// <summary>The current question, counted from 1; 0 before the first.</summary>
    public int CurrentIntroID { get; private set; }

    public void IntroStart()
    {
        timeLineManager.PauseAndJumpToTime(firstIntroStartTime);
        introStartTime = Clock.Time;
    }

    /// <summary>The signal at the end of a question.</summary>
    public void IntroQueAsked()
    {
        if (!isRepeating)
            CurrentIntroID++;
        isRepeating = false;
        ShowHand(true);
        WaitForTouch(runsClock: true);
        introStartTime = Clock.Time;
    }

    /// <summary>The signal at the end of a correction.</summary>
    public void IncorrectPrompt()
    {
        WaitForTouch(runsClock: false);
        introStartTime = Clock.Time;
    }

    public void RepeatQuestion()
    {
        isRepeating = PlaySection(introQueStartTime, CurrentIntroID);
        introCanStartWaitForAns = false;
        DeactivateTutHand();
    }

    protected override void OnUpdate()
    {
        if (introCanStartWaitForAns && Clock.Time - introStartTime > introMaxDurationForChallenge)
            RepeatQuestion();
    }
}
