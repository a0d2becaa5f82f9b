namespace Tembra.Games.Challenge.Game591;

/// <summary>
/// A right tap brings a reward, for which its feedback waits. The third wrong tap clears the options at once.
/// </summary>
public sealed class Override_Game_591_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.QuietSkip with { CorrectHold = PlayRules.UsualHold };

    public void FadeOutSprites() => FadeOutCorrectAnswer();

    protected override void OnChallengeStarting(int challenge) => ShowSpriteImmediately(0);
}
