namespace Tembra.Games.Challenge.Game591;

/// <summary>A right tap brings a reward, for which its feedback waits. The third wrong tap clears the options at once.</summary>
public class Override_Game_591_ChallengeController : QuietSkipController
{
    protected override double CorrectHold => UsualHold;
    protected override double GiveUpDelay => 0;

    public void FadeOutSprites() => FadeOutCorrectAnswer();
}
