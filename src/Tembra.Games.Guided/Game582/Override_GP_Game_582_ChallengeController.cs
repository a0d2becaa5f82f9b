using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game582;

/// <summary>A big picture, which changes with each challenge, shows what to look for.</summary>
public sealed class Override_GP_Game_582_ChallengeController : HandLedController
{
    public required SceneObject BigObj;
    public required Sprite Opp1BigSprite;
    public required Sprite Opp2BigSprite;
    public required Sprite Opp3BigSprite;

    public override PlayRules PlayRules => PlayRules.HandLedOnce;

    protected override int? RevealStopsAt => null;

    protected override void OnOptionsShown(int challenge)
    {
        base.OnOptionsShown(challenge);
        if (new[] { Opp1BigSprite, Opp2BigSprite, Opp3BigSprite }.ElementAtOrDefault(challenge - 1) is { } big)
            BigObj.Picture().Sprite = big;
        BigObj.Picture().Color = Color.White;
    }

    protected override void OnAnswerSeen(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            Fade(BigObj, effectManagerInstance.fadeValue);
    }
}
