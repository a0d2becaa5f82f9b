namespace Tembra.Games.Challenge.Game431;

/// <summary>
/// The knob of a slider with whole steps, from 0 at the left. It follows the hand, and settles on its step when let go.
/// </summary>
public sealed class StepSlider : Component, IDraggable
{
    private const double GlideTime = 0.25;

    private Vector2 grabOffset;
    private Tween? gliding;

    public event Action? ValueChanged;

    /// <summary>Where step 0 lies, and the distance to each next one.</summary>
    public required Vector2 Start { get; init; }
    public required float Spacing { get; init; }
    public required int StepCount { get; init; }

    public bool Interactable
    {
        get;
        set
        {
            field = value;
            if (!value)
                Release();
        }
    }

    public int Value
    {
        get;
        set
        {
            bool hasChanged = field != value;
            field = value;
            if (!IsInHand)
                Settle();
            if (hasChanged)
                ValueChanged?.Invoke();
        }
    }

    public bool CanBeDragged => Interactable;

    /// <summary>The whole slider, with its track.</summary>
    public SceneObject Group => Owner.Parent!;

    public Vector2 PlaceOf(float step) => Start + Vector2.UnitX * Spacing * step;

    public void RemoveAllListeners() => ValueChanged = null;

    public void Press() => IsInHand = Interactable;

    public void CarryTo(Vector2 position)
    {
        if (!IsInHand)
            return;
        gliding?.Stop();
        float step = Math.Clamp((position.X - Start.X) / Spacing, 0, StepCount - 1);
        (Owner.Position, Value) = (PlaceOf(step), (int)MathF.Round(step));
    }

    public void Release()
    {
        IsInHand = false;
        Settle();
    }

    protected override void OnPress()
    {
        grabOffset = Pointer.Position - Owner.Position;
        Press();
    }

    protected override void OnDrag() => CarryTo(Pointer.Position - grabOffset);

    protected override void OnRelease() => Release();

    private void Settle()
    {
        gliding?.Stop();
        gliding = Owner.MoveTo(PlaceOf(Value), GlideTime);
    }
}
