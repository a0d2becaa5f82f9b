namespace Tembra.Games.Challenge.Game220;

/// <summary>A number that is tapped, or an object that is dragged and stays wherever it is let go.</summary>
public sealed class Game_220_InteractionManager : GameOption<Game_220_ChallengeController>
{
    /// <summary>Between two of them, so that each is seen and can be taken hold of.</summary>
    private const float Apart = 0.9f;

    private const float Step = 0.2f;
    private const double AsideTime = 0.2;

    private static readonly Vector2[] Ways = [new(1, 0), new(-1, 0), new(0, -1), new(0, 1)];

    public bool isTouchedOnce;
    public InteractionType objInteractionType;

    /// <summary>Where a dragged object may lie, so that it never hides a number.</summary>
    public Bounds Room = Floor.Play;

    public enum InteractionType
    {
        Tap,
        DragDrop,
    }

    protected override bool IsDraggable => objInteractionType == InteractionType.DragDrop;

    /// <summary>The water begins right beside the bank, so a short way into it is no slip.</summary>
    protected override bool LiesAnywhere => IsDraggable && Bather.IsWetAt(Owner.Position);

    protected override bool TakesTap => base.TakesTap && !IsOnlyShown;

    /// <summary>Who points at another number while the host speaks of it has yet to answer.</summary>
    private bool IsOnlyShown => Game.IsSpeaking && Option is { IsCorrect: false };

    public override void Tap()
    {
        if (IsOnlyShown)
            PointedAt.Answer();
        else
            base.Tap();
    }

    public void ResetToucState() => isTouchedOnce = false;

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
        Owner.MoveTo(BesideOthers(Owner.Position), AsideTime);
        Game.ResetVerablesAfterDragDrop();
    }

    /// <summary>The nearest place to that one where no other lies, in the water or out of it like that.</summary>
    private Vector2 BesideOthers(Vector2 at)
    {
        List<Vector2> others =
        [
            .. World
                .FindAll<Game_220_InteractionManager>()
                .Where(other => other != this && other.IsDraggable)
                .Select(other => other.Owner.Position),
        ];
        return Enumerable
            .Range(0, (int)(Room.Width / Step))
            .SelectMany(steps => Ways, (steps, way) => at + steps * Step * way)
            .Where(place => Room.Contains(place) && Bather.IsWetAt(place) == Bather.IsWetAt(at))
            .FirstOrDefault(place => others.TrueForAll(other => Vector2.Distance(other, place) >= Apart), at);
    }
}
