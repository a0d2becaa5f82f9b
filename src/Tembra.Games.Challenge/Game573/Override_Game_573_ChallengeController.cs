namespace Tembra.Games.Challenge.Game573;

/// <summary>The right option is enlarged, and its feedback waits for the reward.</summary>
public sealed class Override_Game_573_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.QuietSkip with { CorrectHold = PlayRules.UsualHold };

    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, seconds: 0);

    protected override void OnCorrect(Answer answer) => answer.Object.Scale = new Vector2(Grown);
}
