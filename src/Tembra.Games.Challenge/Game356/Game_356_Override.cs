namespace Tembra.Games.Challenge.Game356;

/// <summary>Of the seven questions on the story, two ask the child to guess and are no part of the score.</summary>
public sealed class Game_356_Override : ChallengeController
{
    private const int ScoredChallenges = 5;
    private static readonly int[] Guesses = [2, 4];

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { Cheer = Cheer.Plain | Cheer.Mark };

    public void deactivateParticleeffect() => HideMarks(option => option.IsCorrect);

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        StaticGameValues.ChallengeCount = ScoredChallenges;
    }

    protected override void CountSuccess()
    {
        if (!Guesses.Contains(ChallengeId))
            base.CountSuccess();
    }
}
