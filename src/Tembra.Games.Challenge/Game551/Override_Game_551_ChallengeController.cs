namespace Tembra.Games.Challenge.Game551;

/// <summary>A right tap is rewarded without a cheer, and the third wrong one moves on without a word.</summary>
public sealed class Override_Game_551_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.QuietSkip;

    public override void Celebrate() => ShowFrontAvatar();

    protected override void OnChallengeStarting(int challenge) => ShowSpriteImmediately(0);
}
