using Tembra.Games.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game631;

/// <summary>Framed cards under a word card, which comes in with them and leaves with the right one.</summary>
public sealed class Override_GP_Game_631_ChallengeController : CardsController
{
    private const double WordFadeTime = 0.75;
    private const double QuickWordFade = 0.35;

    public required SpriteRenderer wordObject;

    /// <summary>By challenge.</summary>
    public required Sprite[] wordSprite;

    public override PlayRules PlayRules { get; } = PlayRules.Cards with { HintMoments = HintMoments.AfterQuestion };

    public enum WordFade
    {
        In,
        Out,
        QuicklyOut,
    }

    public void FadeWord(WordFade status)
    {
        if (status == WordFade.In)
            wordObject.Sprite = wordSprite[ChallengeId - 1];
        Fade(wordObject, status == WordFade.In ? 1 : 0, status == WordFade.QuicklyOut ? QuickWordFade : WordFadeTime);
    }

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        FadeWord(WordFade.In);
    }

    public override void FadeOutCorrectOption()
    {
        FadeOutCorrectAndMiddleObject();
        FadeWord(WordFade.QuicklyOut);
    }

    protected override void OnAnswerSeen(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeWord(WordFade.Out);
    }
}
