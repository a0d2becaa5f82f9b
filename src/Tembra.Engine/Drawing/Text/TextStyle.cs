namespace Tembra.Engine.Drawing.Text;

public enum TextAlign
{
    Left,
    Center,
    Right,
}

/// <summary>How text looks before any markup. The size is in stage pixels.</summary>
public sealed record TextStyle(Font Font, float Size, Color Color)
{
    public TextAlign Align { get; init; }

    /// <summary>The distance between lines as a multiple of the size.</summary>
    public float LineHeight { get; init; } = 1.25f;

    /// <summary>Whether tags are obeyed. Leave it off for anything that a user typed.</summary>
    public bool Markup { get; init; }

    public bool Underline { get; init; }

    /// <summary>The width in pixels of a rim around the letters, which keeps them legible on a picture.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; } = Color.White;
}

/// <summary>How one stretch of text looks. Without a colour of its own it takes the colour it is drawn in.</summary>
internal sealed record TextLook(Font Font, float Size, float LineHeight, bool Underline, Color? Color);
