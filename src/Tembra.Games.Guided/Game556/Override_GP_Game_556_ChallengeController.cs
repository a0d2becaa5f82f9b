using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game556;

/// <summary>Signals give a child who is only watching longer before the game asks whether anybody is there.</summary>
public sealed class Override_GP_Game_556_ChallengeController : GivenController
{
    public int newInActivityTimer = 60;
    public int defaultInactivityTimer = 50;

    public void IncreaseInactivityTimer() => AllowIdling(newInActivityTimer);

    public void SetDefaultInactivityTimer() => AllowIdling(defaultInactivityTimer);

    private static void AllowIdling(int seconds) =>
        World.Find<GameInactivityController>()?.inactivityTimeLimit = seconds;
}
