namespace Tembra.Games.Challenge.Game358;

/// <summary>A right answer glitters until it has been praised.</summary>
public sealed class Game_358_Override : ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.Plain with { Cheer = Cheer.Plain | Cheer.Mark };

    public void deactivateParticleeffect() => HideMarks(option => option.IsCorrect);
}
