namespace Tembra.Games.Challenge.Game591;

/// <summary>A right tap brings a reward, for which its feedback waits. The third wrong tap clears the options at once.</summary>
public class Override_Game_591_ChallengeController : QuietSkipController
{
    protected static readonly PlayRules Game591Rules = PlayRules.QuietSkip with
    {
        CorrectHold = PlayRules.UsualHold,
        GiveUpDelay = 0,
    };

    public override PlayRules PlayRules => Game591Rules;

    public void FadeOutSprites() => FadeOutCorrectAnswer();
}
