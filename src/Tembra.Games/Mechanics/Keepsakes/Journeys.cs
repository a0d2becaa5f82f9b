namespace Tembra.Games.Mechanics;

public static class Journeys
{
    private const double LegTime = 0.9;

    /// <summary>Takes a figure one leg further with every answer, so that it arrives with the last.</summary>
    public static void Travels(this Stage stage, SceneObject figure, Vector2 to, AudioClip sound, float hop = 0)
    {
        var start = figure.Position;
        stage.Travels(
            figure,
            [.. stage.Rounds.Select(round => Vector2.Lerp(start, to, (float)round.Number / stage.Rounds.Count))],
            sound,
            hop
        );
    }

    /// <param name="stops">By round. Over none of them stands an answer, to which the figure would seem to point.</param>
    public static void Travels(this Stage stage, SceneObject figure, Vector2[] stops, AudioClip sound, float hop = 0)
    {
        foreach (var (round, stop) in stage.Rounds.Zip(stops))
            round.Solved.Story.Sound(sound).Move(figure, stop, LegTime, hop);
    }
}
