namespace Tembra.Games.Challenge.Game431;

/// <summary>The knob of a slider with whole steps, from 0 at the left. It follows the hand, and settles on its step when let go.</summary>
public sealed class StepSlider : Component, IDraggable
{
    private bool isHeld;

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
            if (!isHeld)
                Settle();
            if (hasChanged)
                ValueChanged?.Invoke();
        }
    }

    public bool CanBeDragged => Interactable;

    /// <summary>The whole slider, with its track.</summary>
    public SceneObject Group => Owner.Parent!;

    protected override bool IsInHand => isHeld;

    public Vector2 PlaceOf(float step) => Start + Vector2.UnitX * Spacing * step;

    public void RemoveAllListeners() => ValueChanged = null;

    public void Press() => isHeld = Interactable;

    public void CarryTo(Vector2 position)
    {
        if (!isHeld)
            return;
        StaticGameValues.StampTouch();
        float step = Math.Clamp((position.X - Start.X) / Spacing, 0, StepCount - 1);
        (Owner.Position, Value) = (PlaceOf(step), (int)MathF.Round(step));
    }

    public void Release()
    {
        isHeld = false;
        Settle();
    }

    protected override void OnPress() => Press();

    protected override void OnDrag() => CarryTo(Pointer.Position);

    protected override void OnRelease() => Release();

    private void Settle() => Owner.Position = PlaceOf(Value);
}
