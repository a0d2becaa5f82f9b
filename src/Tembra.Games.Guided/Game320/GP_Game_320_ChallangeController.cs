namespace Tembra.Games.Guided.Game320;

/// <summary>Each challenge shows a word of its own over the two cards, until it ends or is skipped.</summary>
public sealed class GP_Game_320_ChallangeController : GuidedController
{
    public const int Words = 3;
    private const double WordFadeInTime = 0.5;

    public required SceneObject word;

    /// <summary>By challenge.</summary>
    public required Sprite[] oppSpecificWords;

    public override PlayRules PlayRules { get; } = PlayRules.FramedCard with { SkipFadeTime = 0.75 };

    public void FadeInWords()
    {
        word.Picture().Sprite = oppSpecificWords[Math.Min(ChallengeId, Words) - 1];
        Fade(word, 1, WordFadeInTime);
    }

    protected override void OnChallengeEnding(int challenge)
    {
        FadeOutWord();
        base.OnChallengeEnding(challenge);
    }

    protected override void OnAnswerSeen(int challenge) => FadeOutWord();

    private void FadeOutWord() => Fade(word, 0, SkipFadeTime);
}
