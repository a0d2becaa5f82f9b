using Tembra.Games.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game618;

/// <summary>A word with a gap hangs above the options, each of which is its own frame. A right answer completes the word.</summary>
public sealed class Override_GP_Game_618_ChallengeController : CardsController
{
    private const double WordFadeTime = 0.4;

    /// <summary>By challenge.</summary>
    public required Sprite[] partOfWordSprite;

    /// <summary>By challenge.</summary>
    public required Sprite[] fullWordSprite;

    public required SpriteRenderer wordObject;
    public override PlayRules PlayRules { get; } =
        PlayRules.Cards with
        {
            SkipFadeTime = 0.75,
            HintMoments = HintMoments.AfterQuestion,
        };

    protected override double CardFadeTime => 0.25;

    public void ChangeTopWord() => wordObject.Sprite = fullWordSprite[ChallengeId - 1];

    public void FadeWord(WordFade status)
    {
        if (status == WordFade.In)
            wordObject.Sprite = partOfWordSprite[ChallengeId - 1];
        Fade(
            wordObject,
            status == WordFade.In ? 1 : 0,
            status switch
            {
                WordFade.In => WordFadeTime,
                WordFade.SlowlyOut => SkipFadeTime,
                _ => CardFadeTime,
            }
        );
    }

    public override void FadeInAllOptions() => FadeEverySprite(Options, 1, SkipFadeTime);

    public override void FadeOutCorrectOption()
    {
        base.FadeOutCorrectOption();
        FadeWord(WordFade.QuicklyOut);
    }

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Picture).Picture();

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        ChangeTopWord();
    }

    protected override void OnAnswerSeen(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeWord(WordFade.SlowlyOut);
    }
}

public enum WordFade
{
    In,
    SlowlyOut,
    QuicklyOut,
}
