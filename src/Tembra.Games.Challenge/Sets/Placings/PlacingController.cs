namespace Tembra.Games.Challenge.Sets.Placings;

/// <summary>
/// A tap game in which every challenge, answered or skipped, is followed by a few things to put in their places.
/// </summary>
public abstract class PlacingController : ChallengeTapController
{
    public required AudioClip triumphantsound;

    /// <summary>The things can be placed now.</summary>
    public bool canTouchAOptions;

    private const int MostReminders = 3;

    private int numberOfObjectsPlacedCorrectly;
    private int reminders;

    protected override void OnChallengeStarting(int challenge) =>
        (numberOfObjectsPlacedCorrectly, reminders, canTouchAOptions) = (0, 0, false);

    public void CanTouchOptionsEnable() => canTouchAOptions = true;

    public void CanTouchOptionsDisable() => canTouchAOptions = false;

    public override void SkipAnimFinished()
    {
        CloseOptions();
        ManageOptionColliderActivation(false);
        LeaveChallenge();
    }

    protected override void ClearOptions()
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeOptions(option => !option.IsCorrect, SkipFadeTime, 0);
    }

    /// <summary>Asks an idle child again, and in the end lets what is left go to its place by itself.</summary>
    protected void RemindOrPlace(double reminderTime)
    {
        if (reminders++ < MostReminders)
            JumpToSpecificTime(reminderTime);
        else
            PlaceTheRest();
    }

    /// <summary>The child has done something with the things, and is given time again.</summary>
    public void NoteMove() => reminders = 0;

    protected abstract void PlaceTheRest();

    /// <summary>
    /// Counts a thing that has reached its place, and says whether it was the last, after which play goes on.
    /// </summary>
    protected bool CountPlacing(SceneObject place, int needed, double goesOnAt)
    {
        PlayRewardAt(place.Position);
        if (++numberOfObjectsPlacedCorrectly != needed)
            return false;
        timeLineControllerInstance.PauseAndJumpToTime(goesOnAt);
        audioManagerInstance.PlayAudioClip(triumphantsound);
        return true;
    }
}
