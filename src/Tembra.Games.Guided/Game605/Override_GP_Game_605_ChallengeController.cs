using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game605;

/// <summary>The child counts stars, ice pops and carrots. Two options take new numerals in challenges 2 and 3.</summary>
public sealed class Override_GP_Game_605_ChallengeController : HandLedController
{
    public required Sprite Opp2Left;
    public required Sprite Opp2Right;
    public required Sprite Opp3Left;
    public required Sprite Opp3Right;
    public required SceneObject PopSicle;
    public required SceneObject Carrot;

    /// <summary>Each child holds one star.</summary>
    public required SceneObject Stars;

    public override PlayRules PlayRules { get; } =
        PlayRules.HandLedOnce with
        {
            HintTime = 0.6,
            StopsWiggles = StopsWiggles.All,
        };

    public void FadeOutStars()
    {
        foreach (var star in Stars.Children)
            Fade(star.Figure(), 0, QuickFade);
    }

    protected override void OnOptionsShown(int challenge)
    {
        Sprite[] numerals = challenge switch
        {
            2 => [Opp2Left, Opp2Right],
            3 => [Opp3Left, Opp3Right],
            _ => [],
        };
        foreach (var (option, numeral) in Options.Zip(numerals))
            option.interactionObject.Picture().Sprite = numeral;
    }

    protected override void ClearOptions()
    {
        FadeOutSkip(effectManagerInstance.fadeValue);
        base.ClearOptions();
    }

    private void FadeOutSkip(float fadeValue)
    {
        if (!effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeEverySprite(Options, fadeValue, FadeSpeed);
        Fade(
            ChallengeId switch
            {
                2 => PopSicle,
                3 => Carrot,
                _ => null,
            },
            fadeValue
        );
    }
}
