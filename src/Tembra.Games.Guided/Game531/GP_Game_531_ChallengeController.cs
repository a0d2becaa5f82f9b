namespace Tembra.Games.Guided.Game531;

/// <summary>A wrong picture wiggles slowly, and the hint starts at the end of a prompt.</summary>
public sealed class GP_Game_531_ChallengeController : GuidedController
{
    private const double WordFadeTime = 0.5;

    public required SpriteRenderer topSprite;
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            HintedOption = 0,
            GrowTime = 0.4,
            HintMoments = HintMoments.AfterPrompt,
            WiggleTime = 1,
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
