using Tembra.Games.Mechanics.Pulse;

namespace Tembra.Games.Challenge.Game471;

/// <summary>The splashes of one challenge.</summary>
public sealed record LetterParticles(ParticleEmitter[] letterSplashParticles);

/// <summary>Options can be tapped as soon as they come, and sink with a splash. A wrong one brings either of two sections.</summary>
public sealed class Game_471_ChallengeController : ChallengeTapController
{
    public const double SinkTime = 0.8;
    private const double SplashDelay = 0.75;
    private const double GrowTime = 0.4;
    private const double SpotlightTime = 1;

    // By challenge.
    public required LetterParticles[] letterParticles;
    public required SceneObject[] optionsParents;
    public required double[] incorrectTimestamps;

    private SceneObject currentOptions = null!;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { CelebrationTrigger = "S_Celebration" };

    public void LoadCurrentOptions()
    {
        currentOptions.Active = false;
        currentOptions = optionsParents[ChallengeId - 1];
        currentOptions.Active = true;
    }

    public void SinkAllOptions()
    {
        FadeAllOptions(SinkTime);
        After(SplashDelay, ShowSplash);
    }

    public override void StartChallenge()
    {
        base.StartChallenge();
        AcceptOptionInput();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        currentOptions = optionsParents[0];
    }

    protected override void OnCorrect(Answer answer)
    {
        EnlargeImage(answer.Object, Grown);
        FadeOptions(option => option != answer.Option, FadeSpeed, effectManagerInstance.fadeValue);
        After(SpotlightTime, () => FadeInOptions(answer));
    }

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect || GetRandomBoolean() ? base.FeedbackTime(answer) : incorrectTimestamps[ChallengeId - 1];

    private static bool GetRandomBoolean() => Chance.Range(0f, 1f) > 0.5f;

    private void ShowSplash() =>
        Array.ForEach(letterParticles[ChallengeId - 1].letterSplashParticles, splash => splash.Play());

    private void EnlargeImage(SceneObject objectToScale, float targetScale) =>
        StartRoutine(() => Growth.ScaleObject(objectToScale, GrowTime, targetScale));

    private void FadeInOptions(Answer answer)
    {
        EnlargeImage(answer.Object, 1);
        FadeOptions(option => option != answer.Option, FadeSpeed, 1);
    }
}
