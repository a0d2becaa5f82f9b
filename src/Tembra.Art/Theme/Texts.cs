using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>The name of a page or a dialog.</summary>
public sealed class Title(string text) : Label(text, TypeScale.Title);

/// <summary>The name of a section.</summary>
public sealed class Heading(string text) : Label(text, TypeScale.Heading);

/// <summary>Running text.</summary>
public sealed class Paragraph(string text) : Label(text, TypeScale.Body.In(Shades.Muted));

/// <summary>Small print.</summary>
public sealed class Footnote(string text) : Label(text, TypeScale.Small);

/// <summary>A hairline between two sections.</summary>
public sealed class Divider : Element
{
    public Divider() => (Height, Background) = (1, new Box(Shades.Divider));
}
