namespace Tembra.Games.Guided.Game518;

/// <summary>Each of two options is its own frame, and its child takes the challenge's picture. A skip has a section.</summary>
public sealed class Override_GP_Game_518_ChallengeController : GuidedController
{
    private const double OptionFadeTime = 0.4;

    /// <summary>By challenge.</summary>
    public required Sprite[] leftOptionSprite;

    /// <summary>By challenge.</summary>
    public required Sprite[] rightOptionSprite;

    public required int continuouslyOptionRotationId;
    public override PlayRules PlayRules { get; } = PlayRules.Rocking;

    public override void RotateOptionContinuously() => Wiggles.Rock(OptionObject(continuouslyOptionRotationId));

    public void WiggleOptionsDuringPrompt(int optId) => OptionWiggle(optId);

    public void FadeOutCorrectAndMiddleObject() => FadeOptions(option => option.IsCorrect, OptionFadeTime, 0);

    public override void FadeInAllOptions()
    {
        FadeEverySprite(Options, 0, seconds: 0);
        base.FadeInAllOptions();
        ChangeOptionSprite();
    }

    public void ChangeOptionSprite()
    {
        OptionObject(0).Part(OptionPart.Picture).Picture().Sprite = leftOptionSprite[ChallengeId - 1];
        OptionObject(1).Part(OptionPart.Picture).Picture().Sprite = rightOptionSprite[ChallengeId - 1];
    }

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();
}
