using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game573;

/// <summary>Frames are yellow, purple and red in the first three challenges, and green round a right answer.</summary>
public sealed class Override_GP_Game_573_ChallengeController : HandLedController
{
    public Sprite? GreenSprite;
    public Sprite? YellowSprite;
    public Sprite? PurpleSprite;
    public Sprite? RedSprite;

    public override PlayRules PlayRules => PlayRules.HandLedOnce;

    protected override Sprite? RightFrame => GreenSprite;
    protected override IReadOnlyList<Sprite?> ChallengeFrames => [YellowSprite, PurpleSprite, RedSprite];
}
