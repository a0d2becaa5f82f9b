using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game575;

/// <summary>The question's picture is a big option that takes no tap. It is bright at each start, and dims in a skip.</summary>
public sealed class Override_GP_Game_575_ChallengeController : HandLedController
{
    public required Sprite greenSprite;

    public override PlayRules PlayRules { get; } = PlayRules.HandLedOnce with { StopsWiggles = StopsWiggles.All };

    protected override Sprite RightFrame => greenSprite;
    protected override bool BigOptionsStay => true;
}
