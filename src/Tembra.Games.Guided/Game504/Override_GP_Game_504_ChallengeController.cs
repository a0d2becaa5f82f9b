using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game504;

/// <summary>Yellow, purple and pink frames, with no rocking hint.</summary>
public sealed class Override_GP_Game_504_ChallengeController : HandLedController
{
    public required Sprite greenSprite;
    public required Sprite yellowSprite;
    public required Sprite purpleSprite;
    public required Sprite pinkSprite;

    public override PlayRules PlayRules => PlayRules.HandLed;

    protected override Sprite RightFrame => greenSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [yellowSprite, purpleSprite, pinkSprite];
}
