namespace Tembra.Games.Challenge.Game502;

/// <summary>The plainest challenge game: a right answer sparkles in a ray of light, and a wrong one wiggles.</summary>
public sealed class Game_502_ChallengeController : ChallengeTapController
{
    private const double FadeTime = 0.3;

    public required SceneObject rayOfLight;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { ThirdWrongAnswer = null };

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeTime, 1);

    public void FadeOutCorrectAns() => FadeOptions(option => option.IsCorrect, FadeTime, 0);

    public void FadeInRayOfLight() => Fade(rayOfLight, 1, FadeTime);

    public void FadeOutRayOfLight() => Fade(rayOfLight, 0, FadeTime);
}
