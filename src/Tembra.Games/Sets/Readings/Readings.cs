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

    /// <summary>Words that are whole again stand under their pictures, each pair on a monitor.</summary>
    public static void ReunitesSpelled(this Stage stage, IReadOnlyCollection<StagedRound> rounds, float level)
    {
        string[] words = [.. rounds.Select(round => round.Lesson.Passage![stage.Language])];
        stage.Reunites(
            rounds.Select(
                (round, place) =>
                    FrameProps
                        .Monitor(Hue.At(place))
                        .With(Under(round.Lesson.Shown[0], Lettering.Of(words[place], among: words)))
            ),
            level,
            step: 2.45f,
            size: 2.35f
        );
    }

    private static Sprite Under(Sprite picture, Sprite word) =>
        Composed.Painted(
            $"{word.Name} under {picture.Name}",
            170,
            144,
            canvas =>
            {
                canvas.DrawFitted(picture, Composed.Around(0, -28, 160, 88));
                canvas.DrawFitted(word, Composed.Around(0, 44, 170, 56));
            }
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
