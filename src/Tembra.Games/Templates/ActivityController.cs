namespace Tembra.Games.Templates;

/// <summary>
/// A game in which the child first does something with the things on the stage, such as counting or carrying them,
/// and is then asked about it. The activity is not scored, and its prompt repeats for as long as the child waits.
/// </summary>
public abstract class ActivityController : ChallengeController
{
    public const double QuickFade = 0.25;

    /// <summary>The running round, from 0, by which the game's own lists are read.</summary>
    public int opportunityCount;

    /// <summary>Starts the idle clock of the activity.</summary>
    protected void WaitForActivity()
    {
        canStartWaitForAnswer = true;
        StaticGameValues.StampTouch();
    }

    /// <summary>The child has done what was asked, and the round goes on with that section.</summary>
    protected void ContinueAt(double time)
    {
        (canStartWaitForAnswer, hostTouchCount) = (false, 0);
        StaticGameValues.StampTouch();
        PlayFrom(time);
    }

    /// <summary>Plays a section and leaves the music as it is.</summary>
    protected void PlayFrom(double time) => timeLineControllerInstance.JumpToSpecificTime(time);

    /// <summary>Undoes what an idle prompt does for a question: the options stay shut, and no time-out follows.</summary>
    protected void StayInActivity()
    {
        promptOnce = false;
        StaticGameValues.CanClickGameOptions = false;
    }
}
