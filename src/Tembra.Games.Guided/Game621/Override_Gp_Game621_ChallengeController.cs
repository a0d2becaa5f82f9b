namespace Tembra.Games.Guided.Game621;

/// <summary>A number word stands over cards of figures. The right card turns green and swells with its figure.</summary>
public sealed class Override_Gp_Game621_ChallengeController : GuidedController
{
    private const double WordFadeTime = 0.35;
    private const double CardFadeTime = 0.15;

    public required SpriteRenderer wordSpriteRenderer;
    public required Sprite correctWordSprites;

    // By challenge.
    public required Sprite[] wordSprites;

    public required DigitSprite[] digitSprites;
    public override PlayRules PlayRules { get; } = PlayRules.RightOptionHint with { HintTime = 0.8, GrowTime = 0.45 };

    protected override SceneObject? HintTarget =>
        WiggleTarget(Options.Index().Last(option => option.Item.IsCorrect).Index);

    protected override Sprite RightFrame => correctWordSprites;

    public void FadeInAnswerSprites() => FadeInAllOptions();

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();

    protected override void OnFeedbackOver(int challenge)
    {
        FadeAllOptions(CardFadeTime);
        Fade(wordSpriteRenderer, 0, WordFadeTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        wordSpriteRenderer.Sprite = wordSprites[challenge - 1];
        foreach (var (option, digit) in Options.Zip(digitSprites[challenge - 1].DSrpite))
            option.interactionObject.Part(OptionPart.Picture).Picture().Sprite = digit;
        Fade(wordSpriteRenderer, 1, challenge == 1 ? 0 : WordFadeTime);
    }

    protected override void OnAnswerSeen(int challenge) => Fade(wordSpriteRenderer, 0, WordFadeTime);
}

/// <summary>The figure of each option in one challenge.</summary>
public sealed record DigitSprite(Sprite[] DSrpite);
