namespace Tembra.Engine.UI;

/// <summary>Where an element goes in the room it is given. Start is the left or the top.</summary>
public enum Align
{
    Stretch,
    Start,
    Center,
    End,
}

/// <summary>The place of an element in a stack, along both axes.</summary>
public readonly record struct Anchor(Align X, Align Y)
{
    public static Anchor Center => new(Align.Center, Align.Center);
    public static Anchor Top => new(Align.Center, Align.Start);
    public static Anchor Bottom => new(Align.Center, Align.End);
    public static Anchor Left => new(Align.Start, Align.Center);
    public static Anchor Right => new(Align.End, Align.Center);
    public static Anchor TopLeft => new(Align.Start, Align.Start);
    public static Anchor TopRight => new(Align.End, Align.Start);
    public static Anchor BottomRight => new(Align.End, Align.End);
    public static Anchor BottomEdge => new(Align.Stretch, Align.End);
}

internal static class Alignment
{
    public static float Offset(this Align align, float spare) =>
        align switch
        {
            Align.Start => 0,
            Align.End => spare,
            _ => spare / 2,
        };
}
