namespace Tembra.Engine.UI;

/// <summary>The surface behind an element: a rounded rectangle with an optional border and shadow.</summary>
public sealed record Box(Color Fill, float Radius = 0)
{
    public Color Border { get; init; }

    public float BorderWidth { get; init; }

    /// <summary>How many pixels the box seems to float above the page.</summary>
    public float Elevation { get; init; }

    /// <summary>How many pixels its shadow reaches beyond it.</summary>
    internal float Overhang => 1.5f * Elevation;
}

/// <summary>A control's surface in each of its states. A state without a box of its own looks normal.</summary>
public sealed record ControlLook(Box Normal)
{
    public Box? Hovered { get; init; }

    public Box? Pressed { get; init; }

    public Box? Focused { get; init; }

    internal float Overhang =>
        Math.Max(
            Math.Max(Normal.Overhang, Hovered?.Overhang ?? 0),
            Math.Max(Pressed?.Overhang ?? 0, Focused?.Overhang ?? 0)
        );
}
