namespace Tembra.Games.Challenge.Game210;

/// <summary>Scores by rocks: each one that was ever fed to the wrong monster costs the same.</summary>
public sealed class G210_GameController : GameController
{
    public const int PointsPerRock = 8;

    public int incorrectAnswerCount;

    public override int PercentageCalculation() => gamePercentage = 100 - PointsPerRock * incorrectAnswerCount;
}
