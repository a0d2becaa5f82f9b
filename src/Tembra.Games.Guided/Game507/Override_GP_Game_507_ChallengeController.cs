using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game507;

/// <summary>Yellow, purple and pink frames, with an answer that rocks as a hint.</summary>
public sealed class Override_GP_Game_507_ChallengeController : HandLedController
{
    public required Sprite greenSprite;
    public required Sprite yellowSprite;
    public required Sprite purpleSprite;
    public required Sprite pinkSprite;

    public override PlayRules PlayRules => PlayRules.HandLed;

    protected override Sprite RightFrame => greenSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [yellowSprite, purpleSprite, pinkSprite];
}
