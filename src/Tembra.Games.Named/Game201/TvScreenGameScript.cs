namespace Tembra.Games.Named.Game201;

/// <summary>The answers are on a television screen, and every wrong one is followed by a prompt of its own.</summary>
public sealed class TvScreenGameScript : ChallengeController
{
    /// <summary>One for each challenge.</summary>
    public required double[] promptTimeAfterWrongAttempt;

    public void TvScreenCorrectOpFadeOut() => FadeOptions(option => option.IsCorrect, FadeSpeed, 0);

    public void Game201PromptAfterWrongAttempt()
    {
        JumpToSpecificTime(promptTimeAfterWrongAttempt[ChallengeId - 1]);
        ShowSideAvatar();
    }
}
