using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game616;

/// <summary>The same frame in every challenge, and a child who listens to a story may keep still for longer.</summary>
public sealed class Override_GP_Game_616_ChallengeController : HandLedController
{
    private const int newInActivityTimer = 60;
    private const int defaultInactivityTimer = 50;

    public override PlayRules PlayRules { get; } = HandLedRules with { StopsWiggles = StopsWiggles.All };

    private GameInactivityController? gameInactivityController => field ??= World.Find<GameInactivityController>();

    public void IncreaseInactivityTimer() => gameInactivityController?.inactivityTimeLimit = newInActivityTimer;

    public void SetDefaultInactivityTimer() => gameInactivityController?.inactivityTimeLimit = defaultInactivityTimer;
}
