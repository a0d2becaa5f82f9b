using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game540;

/// <summary>Small and big options that fade in slowly.</summary>
public sealed class Override_GP_Game_540_ChallengeController : HandLedController
{
    public required Sprite greenSprite;
    public required Sprite yellowSprite;
    public required Sprite purpleSprite;
    public required Sprite pinkSprite;
    public override PlayRules PlayRules { get; } =
        PlayRules.HandLed with
        {
            StopsWiggles = StopsWiggles.All,
            RevealTime = 0.75,
        };

    protected override Sprite RightFrame => greenSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [yellowSprite, purpleSprite, pinkSprite];
}
