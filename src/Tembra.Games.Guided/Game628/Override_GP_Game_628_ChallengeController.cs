using Tembra.Games.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game628;

/// <summary>Each option's mark holds the frame that it takes when it is answered.</summary>
public sealed class Override_GP_Game_628_ChallengeController : CardsController
{
    public override PlayRules PlayRules { get; } = PlayRules.Cards with { HintMoments = HintMoments.AfterQuestion };

    protected override float DimAlpha => 0.3f;

    public void FadeOutAllOptions() => FadeEverySprite(Options, 0, CardFadeTime);

    public void ChangeFrameAfterCorrectAnswer(int idToChangeFrame)
    {
        var option = OptionObject(idToChangeFrame);
        option.Picture().Sprite = option.Part(OptionPart.Mark).Picture().Sprite;
    }

    public override void FadeInAllOptions()
    {
        if (ChallengeId == HintedChallenge)
            RotateOptionContinuously();
        base.FadeInAllOptions();
    }

    protected override void OnCorrect(Answer answer) => ChangeFrameAfterCorrectAnswer(answer.Index);
}
