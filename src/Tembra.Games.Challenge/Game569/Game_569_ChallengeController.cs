namespace Tembra.Games.Challenge.Game569;

/// <summary>
/// The right option is enlarged with its reward. The third wrong one ends the challenge without a word.
/// </summary>
public sealed class Game_569_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.QuietSkip with { CelebrationTrigger = "S_Celebration" };

    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, seconds: 0);

    protected override void OnCorrect(Answer answer) => answer.Object.Scale = new Vector2(Grown);
}
