namespace Tembra.Games.Challenge.Game425;

/// <summary>A shape that snaps onto the board when all its cells lie over it, or one cell of that board.</summary>
public sealed class Game_425InteractionManager : GameOption<Game_425ChallangeController>
{
    public ObjType objType;

    /// <summary>The cells of a shape. It snaps by the first.</summary>
    public IReadOnlyList<SceneObject> objs = [];

    /// <summary>The shape lies on the board.</summary>
    public bool placed;

    private Vector2 initialPos;

    public enum ObjType
    {
        Dragdrop,
        Detector,
    }

    protected override bool IsDraggable => objType == ObjType.Dragdrop;
    protected override bool IsTappable => false;

    /// <summary>Takes the shape off the board, if it lies there, and flies it home without a sound.</summary>
    public void Displace()
    {
        if (!placed)
            return;
        LeaveBoard();
        Game.FlyHome(initialPos, Owner, reopenInput: true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        initialPos = Owner.Position;
    }

    protected override void PickUp()
    {
        if (placed)
            LeaveBoard();
        Owner.Require<TransformAnimation>().startAnim = false;
        base.PickUp();
        effectManagerInstance.initialObjPos = initialPos;
    }

    /// <summary>Let go where it lay, it is as it was.</summary>
    protected override void Cancel() => Release();

    protected override void Drop(SceneObject? zone)
    {
        // Judged where the cells would come to lie, so that one on the line between two squares counts only once.
        var snap = At(objs[0].Position, ObjType.Detector).FirstOrDefault()?.Owner.Position - objs[0].Position;
        var places = objs.Select(cell => cell.Position + snap.GetValueOrDefault()).ToList();
        if (snap is not { } shift || !places.TrueForAll(place => At(place, ObjType.Detector).Any()))
        {
            Game.MoveObjToAPosition(initialPos, Owner, setOppVariable: true);
            return;
        }
        foreach (var shape in places.SelectMany(place => At(place, ObjType.Dragdrop)).ToList())
            shape.Displace();
        Owner.Position += shift;
        placed = true;
        effectManagerInstance.ResetLayerOfOption(Owner);
        Game.AddShape(objs.Count);
        Game.CheckForDDCorrectAnswer(Owner, collidingObj, sequanceId);
    }

    private static IEnumerable<Game_425InteractionManager> At(Vector2 point, ObjType kind) =>
        Probe
            .AllAt(point)
            .Select(collider => collider.Get<Game_425InteractionManager>())
            .OfType<Game_425InteractionManager>()
            .Where(found => found.objType == kind);

    private void LeaveBoard()
    {
        placed = false;
        Game.RemoveShape(objs.Count);
    }
}
