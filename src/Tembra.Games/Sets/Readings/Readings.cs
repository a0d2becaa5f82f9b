namespace Tembra.Games.Sets.Readings;

/// <summary>What the child has read or completed in the course of a game, for the ending to show.</summary>
public static class Readings
{
    /// <summary>The words that were read in a row, in equally large letters, to go with their pictures.</summary>
    public static void ExhibitsWords(this Stage stage, Holder holder, Vector2 middle, float step) =>
        stage.Exhibits(
            Mounting.All(stage.Each(round => round.Lesson.Shown[0]), _ => holder).Select(word => word.Whole),
            middle,
            step
        );

    /// <summary>A block for each part of the alphabet that has its missing letter back.</summary>
    public static void ReunitesLetters(this Stage stage, float level)
    {
        var parts = stage.Each(round => round.Lesson.Print.Replace(Round.Gap, (char)round.Lesson.Right[0].Value));
        stage.Reunites(
            parts.Select((part, place) => Holders.Block(Hue.At(place)).With(Lettering.Of(part, among: parts))),
            level,
            size: 1.75f
        );
    }
}
