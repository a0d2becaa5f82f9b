namespace Tembra.Games.Challenge.Game134;

/// <summary>Every wrong drop of the whole game, and every challenge left undone, costs a fifth of the score.</summary>
public sealed class Game134_GameController : GameController
{
    private const int Whole = 100;
    private const int Penalty = 20;

    public int incorrectAnswerCount;

    public override int PercentageCalculation() => gamePercentage = Math.Max(0, Whole - Penalty * incorrectAnswerCount);
}
