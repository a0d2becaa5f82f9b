namespace Tembra.Games.Mechanics;

public static class Journeys
{
    private const double LegTime = 0.9;

    /// <summary>Takes a figure one leg further with every right answer, so that it arrives with the last.</summary>
    public static void Travels(this Stage stage, SceneObject figure, Vector2 to, AudioClip sound, float hop = 0)
    {
        var start = figure.Position;
        foreach (var round in stage.Rounds)
            round
                .Correct.Before.Sound(sound)
                .Move(figure, Vector2.Lerp(start, to, (float)round.Number / stage.Rounds.Count), LegTime, hop);
    }
}
