namespace Tembra.Games.Kit;

/// <summary>What a game has led up to, such as a finished sandcastle, is still there when it ends.</summary>
public static class Finale
{
    private const double ClearingTime = 0.35;

    /// <summary>Clears only the last question away for the ending, and leaves everything else on the stage.</summary>
    public static void KeepsForEnding(this Stage stage)
    {
        stage.ClearsForEnding = false;
        stage.Ending.Lead.Fade(stage.Rounds[^1].Group, 0, ClearingTime);
    }
}
