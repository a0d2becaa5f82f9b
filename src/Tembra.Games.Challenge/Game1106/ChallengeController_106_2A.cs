namespace Tembra.Games.Challenge.Game1106;

/// <summary>A quick child need not wait for the end of the question.</summary>
public sealed class ChallengeController_106_2A : ChallengeTapController
{
    private const double OpeningDelay = 0.5;

    public required ParticleEmitter sparkles;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { ThirdWrongAnswer = null };

    protected override void OnChallengeStarting(int challenge) => After(OpeningDelay, AcceptOptionInput);

    public void PlaySparkles() => sparkles.Play();
}
