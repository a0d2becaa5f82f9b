namespace Tembra.Games.Sets.EquationBoxes;

public static class WrittenSigns
{
    private const float RowWidth = 9.6f;
    private const float LargestSign = 2.7f;

    /// <summary>All that the child has written with numbers stands on signs when the game ends.</summary>
    /// <param name="stories">Each with the numbers before the equals sign and the one after it.</param>
    public static void PutsUpSigns(this Stage stage, string sign, IReadOnlyCollection<int[]> stories, float level)
    {
        var (board, step) = (Holders.Sign(320), Math.Min(RowWidth / stories.Count, LargestSign + 0.1f));
        string[] written = [.. stories.Select(story => $"{string.Join($" {sign} ", story[..^1])} = {story[^1]}")];
        stage.Reunites(
            written.Select(sum => board.With(Lettering.Of(sum, among: written))),
            level,
            step,
            size: step - 0.05f
        );
    }
}
