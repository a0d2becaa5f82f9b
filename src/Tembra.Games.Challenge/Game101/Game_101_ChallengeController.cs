using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Challenge.Game101;

/// <summary>
/// The belt brings each challenge's options at angles of their own, and a right tap makes it and the screen glow.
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
        var (thing, data) = (option.interactionObject, option.interactionOptionData);
        (thing.Part(OptionPart.Mark).Picture().Sprite, thing.Rotation) = (
            data.optionSprite,
            (float)data.overrideQuestionTimeOnTimeline
        );
    }

    protected override void OnCorrect(Answer answer)
    {
        ActivateScreenGlow();
        ShowMark(answer.Option);
        After(OptionGlowTime, DeactivateOptionGlow);
    }
}
