namespace Tembra.Games.Kit.Options;

public static class PointingOut
{
    private const double Interval = 0.5;

    /// <summary>
    /// Ends every prompt by drawing the eye to each option in turn. Call it once the options are staged.
    /// </summary>
    public static void PointOutOptions(this Stage stage, Action<SceneObject> pointOut)
    {
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
            round.Prompt.After.Signal(() => pointOut(option.Object), $"point out {option.Object.Name}").Wait(Interval);
    }

    /// <summary>The same for two options, each of which has a signal of its own.</summary>
    public static void PointsLeftAndRightWith(this Stage stage, Action left, Action right) =>
        stage.PointsAtOptionsWith(place => (place == 0 ? left : right)());
}
