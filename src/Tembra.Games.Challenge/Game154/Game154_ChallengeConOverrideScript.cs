namespace Tembra.Games.Challenge.Game154;

/// <summary>The right answer of challenge 5 stays in sight, until the timeline takes it away in the next.</summary>
public sealed class Game154_ChallengeConOverrideScript : ChallengeController
{
    public const int KeptChallenge = 5;

    public void FadeOutOpt()
    {
        foreach (var option in challengeInfoHolder[ChallengeId - 2].optionInfoHolder.Where(option => option.IsCorrect))
            FadeOutOptionSprites(option, FadeSpeed, 0);
    }
}
