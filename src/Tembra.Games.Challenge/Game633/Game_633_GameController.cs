namespace Tembra.Games.Challenge.Game633;

/// <summary>Scores the game by how many of its things were sorted.</summary>
public sealed class Game_633_GameController : GameController
{
    private const int Things = Game_633_ChallengeController.Categories * Game_633_ChallengeController.PerCategory;

    public required Game_633_ChallengeController g633CC;

    public override int PercentageCalculation() =>
        gameData.isFirstOppTutorial
            ? base.PercentageCalculation()
            : gamePercentage = g633CC.TotalObjInGrid * 100 / Things;
}
