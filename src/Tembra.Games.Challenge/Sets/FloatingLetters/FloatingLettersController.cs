namespace Tembra.Games.Challenge.Sets.FloatingLetters;

/// <summary>The splashes of one challenge's letters.</summary>
public sealed record LetterParticles(ParticleEmitter[] letterSplashParticles);

/// <summary>
/// A right letter stands out for a second, and then all sink. Taps count even while the question is asked.
/// </summary>
public abstract class FloatingLettersController : ChallengeTapController
{
    public const double SinkTime = 0.8;

    private const double GrowTime = 0.4;
    private const double StandOutTime = 1;
    private const double SplashDelay = 0.75;

    // By challenge.
    public required LetterParticles[] letterParticles;
    public required SceneObject[] optionsParents;

    private SceneObject? currentOptions;

    protected static readonly PlayRules LetterRules = PlayRules.Tapped with { CelebrationTrigger = "S_Celebration" };

    public override PlayRules PlayRules => LetterRules;

    /// <summary>Puts all that holds a round's letters together, unseen until the round calls for it.</summary>
    public static SceneObject Gathered(StagedRound round)
    {
        var letters = new SceneObject("Letters", round.Group).Hidden();
        round.Options.ForEach(option => option.Object.Parent!.Parent = letters);
        return letters;
    }

    protected override void OnChallengeStarting(int challenge) => AcceptOptionInput();

    /// <summary>They come up out of the water.</summary>
    public void LoadCurrentOptions()
    {
        currentOptions?.Active = false;
        (currentOptions = optionsParents[ChallengeId - 1]).Active = true;
        currentOptions.Play(Motions.PutUp);
    }

    public void SinkAllOptions()
    {
        FadeAllOptions(SinkTime);
        After(SplashDelay, ShowSplash);
    }

    public void ShowSplash() =>
        Array.ForEach(letterParticles[ChallengeId - 1].letterSplashParticles, splash => splash.Play());

    protected override void ClearMistakes() => FadeOptions(option => !option.IsCorrect, SkipFadeTime, 0);

    protected override void OnCorrect(Answer answer)
    {
        EnlargeImage(answer.Object, Grown);
        FadeOptions(other => other != answer.Option, FadeSpeed, effectManagerInstance.fadeValue);
        After(StandOutTime, () => EnlargeImage(answer.Object, 1));
    }

    private void EnlargeImage(SceneObject letter, float targetScale) =>
        StartRoutine(() => Growth.ScaleObject(letter, GrowTime, targetScale));
}
