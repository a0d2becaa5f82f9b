namespace Tembra.Games.Guided.Game541;

/// <summary>Cards that a signal shows enlarged, each with this challenge's picture. A penalised mistake fails its challenge.</summary>
public sealed class Override_GP_Game541_ChallengeController : GuidedController
{
    private const float ShownScale = 1.16f;
    private const float RightScale = 1.26f;

    public required Sprite correctAnswerFrame;

    /// <summary>By challenge.</summary>
    public required GP_Game_541[] gameSprites;

    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted with { CountsEach = true },
        };

    protected override Sprite RightFrame => correctAnswerFrame;

    public void FadeSprite()
    {
        foreach (var (option, picture) in Options.Zip(gameSprites[ChallengeId - 1].optionSprite))
        {
            option.interactionObject.Scale = new Vector2(ShownScale);
            option.interactionObject.Part(OptionPart.Picture).Picture().Sprite = picture;
        }
        FadeInAllOptions();
    }

    public void WiggleGameObject(SceneObject t) => Wiggles.Shake(t);

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    protected override void OnCorrect(Answer answer) => answer.Object.ScaleTo(RightScale, FadeSpeed);
}

/// <summary>The picture of each option in one challenge.</summary>
public sealed record GP_Game_541(Sprite[] optionSprite);
