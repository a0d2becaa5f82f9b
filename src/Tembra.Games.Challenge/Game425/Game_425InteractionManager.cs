namespace Tembra.Games.Challenge.Game425;

/// <summary>A shape that snaps onto the board when it is let go over it, or one cell of that board.</summary>
public sealed class Game_425InteractionManager : GameOption<Game_425ChallangeController>
{
    public ObjType objType;

    /// <summary>The cells of a shape. It snaps by the first.</summary>
    public IReadOnlyList<SceneObject> objs = [];

    /// <summary>The outline that shows where a shape goes.</summary>
    public SceneObject? ghost;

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

    /// <summary>The middles of its cells, if it lies at a place.</summary>
    public IEnumerable<Vector2> CellsAt(Vector2 place) => objs.Select(cell => place + cell.LocalPosition);

    public bool IsWaitingAt(Vector2 point) => !placed && Owner.Require<HitArea>().Contains(point);

    /// <summary>It goes to a place by itself, as if the child carried it.</summary>
    public void GoTo(Vector2 place)
    {
        PickUp();
        Game.SetVariablesBeforeAnswerCheck();
        TransformAnimation.Fly(Owner, place, withScaling: false, _ => Arrive());
    }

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
        if (Game.PlaceUnder(this) is not { } place)
        {
            Game.MoveObjToAPosition(initialPos, Owner, setOppVariable: true);
            return;
        }
        Game.Clear([.. CellsAt(place)]);
        (Owner.Position, placed) = (place, true);
        effectManagerInstance.ResetLayerOfOption(Owner);
        Game.AddShape(objs.Count);
        Game.CheckForDDCorrectAnswer(Owner, collidingObj, sequanceId);
    }

    /// <summary>By then, the time for the door may have run out.</summary>
    private void Arrive()
    {
        if (!shouldMove)
            return;
        shouldMove = false;
        Drop(null);
    }

    private void LeaveBoard()
    {
        placed = false;
        Game.RemoveShape(objs.Count);
    }
}
