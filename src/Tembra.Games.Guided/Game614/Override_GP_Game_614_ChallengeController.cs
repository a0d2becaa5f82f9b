using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game614;

/// <summary>Coloured frames, all of which are revealed together.</summary>
public sealed class Override_GP_Game_614_ChallengeController : HandLedController
{
    public Sprite? GreenSprite;
    public Sprite? YellowSprite;
    public Sprite? PurpleSprite;
    public Sprite? RedSprite;

    public override PlayRules PlayRules => PlayRules.HandLedOnce;

    protected override Sprite? RightFrame => GreenSprite;
    protected override IReadOnlyList<Sprite?> ChallengeFrames => [YellowSprite, PurpleSprite, RedSprite];

    protected override int? RevealStopsAt => null;
}
