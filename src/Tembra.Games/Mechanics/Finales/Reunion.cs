namespace Tembra.Games.Mechanics.Finales;

/// <summary>All whom the child has helped or found out about are there once more when the game ends.</summary>
public static class Reunion
{
    /// <summary>Lines them up, each only once.</summary>
    /// <param name="who">Whom a round brings back.</param>
    /// <param name="level">Where their feet are.</param>
    public static void Reunites(
        this Stage stage,
        Func<StagedRound, Sprite> who,
        float level,
        float step = 1.9f,
        float size = 1.8f
    )
    {
        var (guests, row) = (stage.Each(who).Distinct().ToList(), new SceneObject("Reunion"));
        foreach (var (place, guest) in guests.Index())
        {
            var at = new Vector2(step * (place - (guests.Count - 1) / 2f), level);
            var figure = stage.Standing(guest, at, size, row).Hidden();
            stage.Ending.Before.Show(figure).Play(figure, Motions.PopIn);
        }
    }
}
