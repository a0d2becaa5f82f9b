namespace Tembra.Games.Mechanics;

/// <summary>
/// What the child first does with the things on the stage, such as counting or carrying them, before it is asked about
/// them. It is not scored, and its prompt repeats for as long as the child waits.
/// </summary>
public static class Activity
{
    /// <summary>The child has done what was asked, and the round goes on with that section.</summary>
    public static void ContinueAt(this ChallengeController game, double time)
    {
        game.hostTouchCount = 0;
        game.PlayFrom(time);
    }

    /// <summary>Plays the section that starts at the given time.</summary>
    public static void PlayFrom(this ChallengeController game, double time) =>
        game.timeLineControllerInstance.JumpToSpecificTime(time);
}
