namespace Tembra.Games.Challenge.Game271;

/// <summary>
/// The two shelves of the sorting challenge: their slots in filling order, and the beakers that stand in them.
/// </summary>
public sealed record OppTwoInfo(SceneObject[] TargetObj_Up, SceneObject[] TargetObj_Down)
{
    public readonly List<SceneObject> PlacedObj_Up = [];
    public readonly List<SceneObject> PlacedObj_Down = [];
}
