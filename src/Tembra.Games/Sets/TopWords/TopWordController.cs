namespace Tembra.Games.Sets.TopWords;

/// <summary>A word stands at the top, and fades when its challenge is given up.</summary>
public abstract class TopWordController : GuidedController
{
    private const double WordFadeTime = 0.5;

    public required SpriteRenderer topSprite;

    public void ResetOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
        topSprite.Color = Color.White;
    }

    protected override async Task OnThirdMistake()
    {
        wrongAnsGivenCount = 0;
        await base.OnThirdMistake();
        Fade(topSprite, 0, WordFadeTime);
    }
}
