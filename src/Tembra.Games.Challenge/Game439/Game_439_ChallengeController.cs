namespace Tembra.Games.Challenge.Game439;

/// <summary>
/// A right answer sparkles for a second before it counts. In the third challenge any one of several will do.
/// </summary>
public sealed class Game_439_ChallengeController : ChallengeController
{
    public const int OpenChallengeId = 3;
    private const double SparkleTime = 1;

    /// <summary>By challenge, each where its right answer is. The third's entry goes unused.</summary>
    public required ParticleEmitter[] oppSparkle;

    /// <summary>By option.</summary>
    public required ParticleEmitter[] opp3Sparkle;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { Cheer = Cheer.None };

    public void PlaySparkle() =>
        (ChallengeId == OpenChallengeId ? opp3Sparkle[ansId] : oppSparkle[ChallengeId - 1]).Play();

    public void SetOtherOptionsFalse()
    {
        foreach (var other in Options.Where(option => option.IsCorrect && option != Options[ansId]))
        {
            other.interactionOptionData.isCorrect = false;
            Rules.totalCorrectOptionsInEachChallenge--;
        }
    }

    protected override async Task ShowFirst(Answer answer)
    {
        audioManagerInstance.PlaySfxAudios(true);
        PlaySparkle();
        await WaitForSecondAsync(SparkleTime);
        if (answer.Challenge == OpenChallengeId)
            SetOtherOptionsFalse();
    }
}
