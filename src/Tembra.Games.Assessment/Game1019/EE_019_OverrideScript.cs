namespace Tembra.Games.Assessment.Game1019;

/// <summary>The glowing outlines of one challenge's options.</summary>
public sealed record GlowInfoHolder(Sprite[] glowObject);

/// <summary>
/// A belt brings the options under a screen. An option's mark is its glow, and a twinkle beside it shows only when it
/// is tapped. The screen has a glow, too.
/// </summary>
public sealed class EE_019_OverrideScript : CheckUpController
{
    public const double BeltTime = 1.8;

    private const double ScreenFadeTime = 0.75;
    private const double ScreenGlowTime = 1;
    private const double OptionGlowTime = 2;

    public required SpriteRenderer screenSpriteRenderer;
    public required Sprite[] screenSprite;
    public required Sprite[] glowScreenSprite;
    public required GlowInfoHolder[] glowHolder;
    public required ConveyorBeltGearHandler coveyorBeltGearHandler;

    public override PlayRules PlayRules { get; } =
        PlayRules.CheckUp with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    private SceneObject ScreenGlow => screenSpriteRenderer.Owner.Part(OptionPart.Mark);

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        screenSpriteRenderer.Sprite = screenSprite[ChallengeId - 1];
        ScreenGlow.Picture().Sprite = glowScreenSprite[ChallengeId - 1];
        Fade(screenSpriteRenderer, 1, ScreenFadeTime);
        PlayCoveyorBelt();
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        if (option.interactionOptionData.optionSprite is not { } picture)
            return;
        var thing = option.interactionObject;
        thing.Part(OptionPart.Mark).Picture().Sprite = glowHolder[ChallengeId - 1].glowObject[index];
        thing.Get<Collider>()?.Destroy();
        thing.Add(PolygonCollider.Around(picture));
    }

    public void FadeOutScreenSprite() => Fade(screenSpriteRenderer, 0, ScreenFadeTime);

    public void ActivateScreenGlow()
    {
        ScreenGlow.Active = true;
        After(ScreenGlowTime, DeactivateScreenGlow);
    }

    public void ActivateOptionGlow() => Glow(Options.Select(option => MarkOf(option)!));

    protected override void OnAnswer(Answer answer) => Glow(answer.Object.Children);

    protected override void OnSkip(int challenge) => FadeOutScreenSprite();

    protected override void OnDestroy() => StopCoveyorBelt();

    private void PlayCoveyorBelt()
    {
        coveyorBeltGearHandler.GearMovement(true);
        After(BeltTime, StopCoveyorBelt);
    }

    private void StopCoveyorBelt() => coveyorBeltGearHandler.GearMovement(false);

    private void DeactivateScreenGlow() => ScreenGlow.Active = false;

    private void Glow(IEnumerable<SceneObject> lights)
    {
        foreach (var light in lights)
            light.Active = true;
        After(OptionGlowTime, DeactivateOptionGlow);
    }

    private void DeactivateOptionGlow()
    {
        foreach (var light in Options.SelectMany(option => option.interactionObject.Children))
            light.Active = false;
    }
}
