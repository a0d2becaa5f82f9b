namespace Tembra.Games.Challenge.Game436;

/// <summary>A right answer sparkles. A skipped challenge only fades away, and the avatar stays as it is.</summary>
public sealed class Game_436_ChallengeController : ChallengeTapController
{
    protected override WiggleMoment WrongTapWiggles => WiggleMoment.Never;

    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.TimedOut with { TurnsAvatar = false };

    protected override bool PlaysSkipSection => false;

    protected override double SkipDelay => SkipFadeTime;

    public void FadeInAnswerOptions() => FadeInAllOptionSprites();
}
