namespace Tembra.Games.Challenge.Game112;

/// <summary>The score starts full, and falls for every thing that was ever dropped on a wrong place.</summary>
public sealed class Game112_GameControllerOverrideScript : GameController
{
    private const int FullMarks = 100;
    private const int Penalty = 20;

    private Game112_OverrideScript game112OverrideScriptInstance => Owner.Require<Game112_OverrideScript>();

    public override int PercentageCalculation()
    {
        gamePercentage = FullMarks - Penalty * game112OverrideScriptInstance.wrongAnsCount;
        GameLog.Write($"gamePercentage{gamePercentage}");
        return gamePercentage;
    }
}
