using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Challenge.Game101;

/// <summary>
/// The belt brings each challenge's options, and a right tap makes the answer and the screen glow.
/// </summary>
public sealed class Game_101_ChallengeController : ScreenBeltController
{
    protected override double ScreenGlowTime => 2;

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        ScreenGlow.Picture().Sprite = screenSpriteRenderer.Sprite;
        ShowFrontAvatar();
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        option.interactionObject.Part(OptionPart.Mark).Picture().Sprite = option.interactionOptionData.optionSprite;
    }

    protected override void OnCorrect(Answer answer)
    {
        ActivateScreenGlow();
        ShowMark(answer.Option);
        After(OptionGlowTime, DeactivateOptionGlow);
    }
}
