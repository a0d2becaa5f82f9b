using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game547;

/// <summary>The frames are yellow, then purple, then pink, and the right option grows.</summary>
public sealed class Override_GP_Game_547_ChallengeController : HandLedController
{
    public required Sprite greenSprite;
    public required Sprite yellowSprite;
    public required Sprite purpleSprite;
    public required Sprite pinkSprite;

    public override PlayRules PlayRules => PlayRules.HandLed;

    protected override Sprite RightFrame => greenSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [yellowSprite, purpleSprite, pinkSprite];
}
