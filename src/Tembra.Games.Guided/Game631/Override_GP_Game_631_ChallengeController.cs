using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game631;

/// <summary>Framed cards under a word card, which comes in with them and leaves with the right one.</summary>
public sealed class Override_GP_Game_631_ChallengeController : RotatingCardsController
{
    private const double WordFadeTime = 0.75;
    private const double QuickWordFade = 0.35;

    public bool doScale;
    public required SpriteRenderer wordObject;

    /// <summary>By challenge.</summary>
    public required Sprite[] wordSprite;

    public enum WordFade
    {
        In,
        Out,
        QuicklyOut,
    }

    protected override HintMoments HintMoments => HintMoments.AfterQuestion;
    protected override double? GrowTime => doScale ? 0 : null;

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

    public void FadeOutCorrectOption()
    {
        FadeOutCorrectAndMiddleObject();
        FadeWord(WordFade.QuicklyOut);
    }

    protected override void OnSkip(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeWord(WordFade.Out);
    }
}
