namespace Tembra.Games.Challenge.Game220;

/// <summary>A number that is tapped, or an object that is dragged and stays wherever it is let go.</summary>
public sealed class Game_220_InteractionManager : GameOption<Game_220_ChallengeController>
{
    public const double LeapTime = 0.5;

    /// <summary>From the bank into the water.</summary>
    private static readonly Vector2 Leap = new(0, -1.4f);

    public bool isTouchedOnce;
    public InteractionType objInteractionType;

    /// <summary>Where a dragged object may lie, so that it never hides a number.</summary>
    public Bounds Room = Floor.Play;

    public enum InteractionType
    {
        Tap,
        DragDrop,
    }

    public bool IsToBeMoved => IsDraggable && !isTouchedOnce;

    protected override bool IsDraggable => objInteractionType == InteractionType.DragDrop;

    /// <summary>The water begins right beside the bank, so a short way into it is no slip.</summary>
    protected override bool LiesAnywhere => IsDraggable && Bather.IsWetAt(Owner.Position);

    public void ResetToucState() => isTouchedOnce = false;

    /// <summary>For a child who has left it on the bank.</summary>
    public void LeapIn()
    {
        AbandonDrag();
        isTouchedOnce = true;
        Owner.ArcTo(Owner.Position + Leap, 1, LeapTime);
    }

    protected override void OnEnable() => GameController.OnChallengeStart += ResetToucState;

    protected override void OnDisable() => GameController.OnChallengeStart -= ResetToucState;

    protected override void Drop(SceneObject? zone)
    {
        if (!isTouchedOnce)
            Game.CountMovedObject();
        isTouchedOnce = true;
        effectManagerInstance.ResetLayerOfOption(Owner);
        (Owner.Position, Owner.Scale) = (
            Vector2.Clamp(Owner.Position, Room.Min, Room.Max),
            effectManagerInstance.initialObjScale
        );
        Game.AcceptOptionInput();
    }
}
