namespace Tembra.Games.Guided.Game362;

/// <summary>The letters of one challenge, in the order in which they appear.</summary>
public sealed record LettersCarrier(SpriteRenderer[] lettersRenderer);

/// <summary>
/// Signals show a word's letters one by one. In challenge 2 every prompt clears them, to show them again.
/// </summary>
public sealed class GP_Game_362_ChallengeController : GuidedController
{
    public const int FirstLetteredChallenge = 2;
    private const double LetterFadeTime = 0.3;

    /// <summary>By challenge, from the first lettered one.</summary>
    public required LettersCarrier[] letterHolder;

    /// <summary>The letter that is shown next.</summary>
    private int activationNo;

    public override PlayRules PlayRules { get; } = PlayRules.Guided with { WrongWiggle = WiggleMoment.AfterScore };
    private SpriteRenderer[] Letters =>
        letterHolder.ElementAtOrDefault(ChallengeId - FirstLetteredChallenge)?.lettersRenderer ?? [];

    public override void PlayMessagePrompt()
    {
        base.PlayMessagePrompt();
        ClearForPrompt();
    }

    public void FadeInOppLetter() => Fade(Letters.ElementAtOrDefault(activationNo++), 1, LetterFadeTime);

    public void FadeOutOppLetter()
    {
        activationNo = 0;
        FadeEach(Letters, 0, LetterFadeTime);
    }

    protected override void OnChallengeStarting(int challenge) => activationNo = 0;

    /// <summary>The whole word is there while it is explained, even if the child did not wait for its letters.</summary>
    protected override void OnAnswer(Answer answer) => FadeEach(Letters, 1, LetterFadeTime);

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        activationNo = 0;
    }

    private void ClearForPrompt()
    {
        if (ChallengeId == FirstLetteredChallenge)
            FadeOutOppLetter();
    }
}
