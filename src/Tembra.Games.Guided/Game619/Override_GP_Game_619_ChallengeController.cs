using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game619;

/// <summary>Coloured frames that the timeline reveals, with big options last.</summary>
public sealed class Override_GP_Game_619_ChallengeController : HandLedController
{
    public Sprite? GreenSprite;
    public Sprite? YellowSprite;
    public Sprite? PurpleSprite;
    public Sprite? RedSprite;

    public override PlayRules PlayRules => PlayRules.HandLedOnce;

    protected override Sprite? RightFrame => GreenSprite;
    protected override IReadOnlyList<Sprite?> ChallengeFrames => [YellowSprite, PurpleSprite, RedSprite];
}
