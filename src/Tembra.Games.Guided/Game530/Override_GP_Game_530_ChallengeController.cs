namespace Tembra.Games.Guided.Game530;

/// <summary>A word stands at the top, and fades when its challenge is given up. A signal starts the hint.</summary>
public sealed class Override_GP_Game_530_ChallengeController : GuidedController
{
    private const double WordFadeTime = 0.5;

    public required SpriteRenderer topSprite;
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            HintedOption = 0,
            HintMoments = HintMoments.BySignal,
            GrowTime = 0.4,
        };

    public void ResetOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
        topSprite.Color = Color.White;
    }

    protected override async Task GiveUp()
    {
        wrongAnsGivenCount = 0;
        await base.GiveUp();
        Fade(topSprite, 0, WordFadeTime);
    }
}
