namespace Tembra.Games.Templates;

/// <summary>What the timelines of guided games ask for, besides what the game does by itself.</summary>
public static class GuidedSignals
{
    private const double ShowingTime = 0.35;

    public static void Wiggle(this GuidedController game, SceneObject option) =>
        game.Wiggles.Shake(option, game.PlayRules.WiggleTime);

    public static void WiggleOption(this GuidedController game, SceneObject option) =>
        game.Wiggles.Shake(option, game.PlayRules.PointingTime);

    public static void WiggleOptions(this GuidedController game, int optionId) => game.OptionWiggle(optionId);

    public static void FadeInOptions(this GuidedController game) => game.FadeInAllOptions();

    public static void FadeInOutOptionSprites(this GuidedController game) => game.ShowSpriteImmediately(ShowingTime);

    /// <summary>Hands the voice to the opening speaker (0) or to the one who asks the questions (1).</summary>
    public static void ChangeMouthSprite(this GuidedController game, int mouthId)
    {
        if (mouthId == 0)
            game.SwitchToFirstMouthResolver();
        else if (mouthId == 1)
            game.SwitchToSecondMouthResolver();
    }
}
