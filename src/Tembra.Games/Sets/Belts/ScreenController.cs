/*
 * Puts the current challenge's picture on a shared renderer, fading it in when the options are set
 * up and out when the challenge ends. The glows of the screen and of the options are marks that
 * are switched on and then off again by a timer.
 */
namespace Tembra.Games.Sets.Belts;

/// <summary>A screen shows each challenge's picture, and the options are tapped within their own outlines.</summary>
public abstract class ScreenController : ChallengeController
{
    private const double ScreenFadeTime = 0.75;
    protected const double OptionGlowTime = 2;

    /// <summary>By challenge.</summary>
    public required Sprite[] screenSprite;

    /// <summary>Its mark is its glow, as is each option's.</summary>
    public required SpriteRenderer screenSpriteRenderer;

    protected abstract double ScreenGlowTime { get; }

    protected SceneObject ScreenGlow => screenSpriteRenderer.Owner.Part(OptionPart.Mark);

    protected static readonly PlayRules ScreenRules = PlayRules.Plain with
    {
        WrongAnswers = WrongAnswerRule.FailsUncounted,
    };

    public override PlayRules PlayRules => ScreenRules;

    public void ActivateScreenGlow()
    {
        ScreenGlow.Active = true;
        After(ScreenGlowTime, DeactivateScreenGlow);
    }

    public void DeactivateScreenGlow() => ScreenGlow.Active = false;

    public void ActivateOptionGlow()
    {
        SetOptionGlow(true);
        After(OptionGlowTime, DeactivateOptionGlow);
    }

    /// <summary>
    /// ActivateOptionGlow hands this method to its timer, so an override also decides what happens
    /// when the glow runs out.
    /// </summary>
    public virtual void DeactivateOptionGlow() => SetOptionGlow(false);

    public void FadeOutScreenSprite() => Fade(screenSpriteRenderer, 0, ScreenFadeTime);

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        // Challenges count from 1 and the array from 0, so challenge 1 shows screenSprite[0]. The
        // sprite is swapped before the fade in begins.
        screenSpriteRenderer.Sprite = screenSprite[ChallengeId - 1];
        Fade(screenSpriteRenderer, 1, ScreenFadeTime);
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        var thing = option.interactionObject;
        // The old collider goes first, so that only the outline of the picture takes taps. The
        // option must have its sprite by now, as the polygon is built around it.
        thing.Get<Collider>()?.Destroy();
        thing.Add(PolygonCollider.Around(thing.Picture().Sprite!));
    }

    protected override void OnChallengeEnding(int challenge) => FadeOutScreenSprite();

    private void SetOptionGlow(bool glows)
    {
        foreach (var option in Options)
            ShowMark(option, glows);
    }
}
