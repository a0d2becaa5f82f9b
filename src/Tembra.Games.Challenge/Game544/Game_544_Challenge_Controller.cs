namespace Tembra.Games.Challenge.Game544;

/// <summary>A right tap is rewarded while its feedback waits. The avatar faces the child, but does not cheer.</summary>
public sealed class Game_544_Challenge_Controller : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.QuietSkip with { CorrectHold = PlayRules.UsualHold };

    public override void Celebrate() => ShowFrontAvatar();

    protected override void OnChallengeStarting(int challenge) => ShowSpriteImmediately(0);
}
