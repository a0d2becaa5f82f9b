namespace Tembra.App.Framework.Tutorials;

/// <summary>Asks a question of its own on the game's timeline, before the real ones, and waits for a touch.</summary>
public abstract class IntroQuestioner : Component
{
    public SceneObject? tutorialHandObject;

    /// <summary>The clock of the wait runs.</summary>
    public bool introCanStartWaitForAns;

    /// <summary>A touch is accepted.</summary>
    public bool introCanClickGameOptions;

    protected TimeLineManager timeLineManager = null!;

    protected override void OnCreate() => timeLineManager = Owner.Require<TimeLineManager>();

    public void DeactivateTutHand() => ShowHand(false);

    protected void ShowHand(bool show)
    {
        if (tutorialHandObject.IsAlive())
            tutorialHandObject.Active = show;
    }

    protected void WaitForTouch(bool runsClock)
    {
        timeLineManager.Pause();
        (introCanStartWaitForAns, introCanClickGameOptions) = (runsClock, true);
    }

    /// <summary>
    /// Plays the section with the given number, counted from 1; false when the table has no such section.
    /// </summary>
    protected bool PlaySection(double[] times, int number)
    {
        if (number < 1 || number > times.Length)
            return false;
        introCanStartWaitForAns = introCanClickGameOptions = false;
        timeLineManager.PauseAndJumpToTime(times[number - 1]);
        return true;
    }
}
