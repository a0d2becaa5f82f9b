namespace Tembra.Games.Sets.Roads;

/// <summary>
/// A child may as well show the way, and leave the bus where it is: her finger goes along the road, or taps on it from place
/// to place. The bus follows once she has come to the end.
/// </summary>
internal sealed class ShownWay(Stage stage, BezierPath road, SceneObject bus) : Component
{
    /// <summary>In units. Who goes on further ahead has left out a part of the road.</summary>
    private const float Stride = 3;

    /// <summary>In units. What waits at the end is as large.</summary>
    private const float End = 0.5f;

    private float shown;

    protected override void OnUpdate()
    {
        if (
            !(Pointer.IsDown || Pointer.WentUp)
            || Pointer.LastTarget == bus
            || !StaticGameValues.CanClickGameOptions
            || stage.Course.IsChallengeOver
        )
            return;
        var game = (RoadController)stage.Game;
        var (from, to) = (Math.Max(shown, game.distanceTravelled), road.ClosestDistance(Pointer.Position));
        var isOnRoad = Vector2.Distance(road.PointAt(to), Pointer.Position) < game.incorrectDistanceAreaValue;
        shown = isOnRoad && to < from + Stride ? Math.Max(from, to) : 0;
        if (shown < road.Length - End)
            return;
        shown = 0;
        FetchedAnswers.Fetch(bus, road.Points[^1]);
    }
}
