namespace Tembra.Games.Challenge.Game017;

/// <summary>Reports the lunch game's own score, which rises and falls with every food that is tapped.</summary>
public sealed class Game_017GameController : GameController
{
    private const int PointsPerFood = 20;

    public int percentage => gamePercentage;

    public void updatePercentage(bool percent) => gamePercentage += percent ? PointsPerFood : -PointsPerFood;

    public override int PercentageCalculation() => Math.Max(0, percentage);
}
