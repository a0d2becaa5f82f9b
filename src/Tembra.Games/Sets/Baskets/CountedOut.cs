namespace Tembra.Games.Sets.Baskets;

/// <summary>What the child has counted out in the course of a game.</summary>
public static class CountedOut
{
    /// <summary>Each number on a cloud, in order, and all written equally large.</summary>
    public static IEnumerable<Sprite> Clouds(Stage stage)
    {
        var counts = stage.Rounds.Select(round => round.Lesson.Quantities[0].Count).Distinct().Order();
        string[] written = [.. counts.Select(count => $"{count}")];
        return written.Select(number => Holders.Cloud.With(Lettering.Of(number, among: written)));
    }
}
