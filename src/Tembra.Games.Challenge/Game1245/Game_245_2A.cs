namespace Tembra.Games.Challenge.Game1245;

/// <summary>A wrong option swings on its holder but never dims, and whatever fades stays half visible.</summary>
public sealed class Game_245_2A : ChallengeTapController
{
    private const double CorrectFadeTime = 1;

    public float customFadeValue = 0.5f;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { ThirdWrongAnswer = null };

    public override void FadeOutOptionSprites(OptionDataContainer option, double duration, float targetAlpha) =>
        base.FadeOutOptionSprites(option, duration, Rules.optionHasMultipleSprites ? customFadeValue : targetAlpha);

    public void PlaySparkles(ParticleEmitter particle) => particle.Play();

    public void PlayCorrectAnswerAudio() => audioManagerInstance.PlaySfxAudios(true);

    /// <summary>The apple stays on its branch until it has been explained.</summary>
    protected override void OnFeedbackOver(int challenge)
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            FadeOutOptionSprites(option, CorrectFadeTime, 0);
    }

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;

    protected override void FadeWrongAnswer(Answer answer) { }
}
