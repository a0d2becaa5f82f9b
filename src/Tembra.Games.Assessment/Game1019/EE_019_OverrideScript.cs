using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Assessment.Game1019;

/// <summary>The glowing outlines of one challenge's options.</summary>
public sealed record GlowInfoHolder(Sprite[] glowObject);

/// <summary>
/// Each picture glows in its own outline. A twinkle beside an option's glow shows only when it is tapped.
/// </summary>
public sealed class EE_019_OverrideScript : ScreenBeltController
{
    public required Sprite[] glowScreenSprite;
    public required GlowInfoHolder[] glowHolder;

    protected override double ScreenGlowTime => 1;

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        ScreenGlow.Picture().Sprite = glowScreenSprite[ChallengeId - 1];
    }

    public override void DeactivateOptionGlow()
    {
        foreach (var option in Options)
            SetLights(option, false);
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        MarkOf(option)!.Picture().Sprite = glowHolder[ChallengeId - 1].glowObject[index];
    }

    protected override void OnAnswer(Answer answer)
    {
        SetLights(answer.Option, true);
        After(OptionGlowTime, DeactivateOptionGlow);
    }

    private static void SetLights(OptionDataContainer option, bool areOn)
    {
        foreach (var light in option.interactionObject.Children)
            light.Active = areOn;
    }
}
