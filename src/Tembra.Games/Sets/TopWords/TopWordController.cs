namespace Tembra.Games.Sets.TopWords;

/// <summary>A word stands at the top, and fades once the answer of a lost challenge has been seen.</summary>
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

    protected override Task OnThirdMistake()
    {
        wrongAnsGivenCount = 0;
        return base.OnThirdMistake();
    }

    protected override void OnAnswerSeen(int challenge) => Fade(topSprite, 0, WordFadeTime);
}
