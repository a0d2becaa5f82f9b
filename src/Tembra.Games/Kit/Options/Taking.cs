namespace Tembra.Games.Kit.Options;

public static class Taking
{
    /// <summary>
    /// Has a thing at the back, such as a bus, take the answers that a child pulls onto it instead of tapping them. What
    /// stands nearer does so by itself.
    /// </summary>
    public static void TakesAnswers(this Stage stage, SceneObject thing)
    {
        foreach (var round in stage.Rounds)
            round.AlsoPulledTo.Add(thing);
    }
}
