using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game616;

/// <summary>The same frame in every challenge, and a child who listens to a story may keep still for longer.</summary>
public class Override_GP_Game_616_ChallengeController : HandLedController
{
    public required Sprite greenSprite;

    /// <summary>The frame of every challenge.</summary>
    public required Sprite initialSprite;
    private const int newInActivityTimer = 60;
    private const int defaultInactivityTimer = 50;

    public override PlayRules PlayRules => PlayRules.SameFrame;

    protected override Sprite RightFrame => greenSprite;
    protected override IReadOnlyList<Sprite> ChallengeFrames => [initialSprite, initialSprite, initialSprite];

    private GameInactivityController? gameInactivityController => field ??= World.Find<GameInactivityController>();

    public void IncreaseInactivityTimer() => gameInactivityController?.inactivityTimeLimit = newInActivityTimer;

    public void SetDefaultInactivityTimer() => gameInactivityController?.inactivityTimeLimit = defaultInactivityTimer;
}
