/*
 * Names the text styles that the theme's labels and controls start from, with extension methods
 * that derive variants of them.
 */
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Art.Theme;

/// <summary>The sizes and weights of text on the adults' screens.</summary>
public static class TypeScale
{
    public static readonly TextStyle Display = new(Fonts.InterfaceBold, 48, Shades.Text) { LineHeight = 1.15f };
    public static readonly TextStyle Title = new(Fonts.InterfaceBold, 32, Shades.Text);
    public static readonly TextStyle Heading = new(Fonts.InterfaceMedium, 24, Shades.Text);
    public static readonly TextStyle Body = new(Fonts.Interface, 19, Shades.Text) { LineHeight = 1.4f };
    public static readonly TextStyle Button = new(Fonts.InterfaceMedium, 19, Shades.Text);
    public static readonly TextStyle Label = new(Fonts.InterfaceMedium, 17, Shades.Text);
    /// <summary>
    /// The only style that is muted from the start, so Footnote uses it as it is, while Paragraph
    /// has to recolour Body.
    /// </summary>
    public static readonly TextStyle Small = new(Fonts.Interface, 16, Shades.Muted) { LineHeight = 1.35f };

    /// <summary>
    /// Like the two methods below, returns a changed copy, so the shared styles stay as they are
    /// and calls can be chained.
    /// </summary>
    public static TextStyle Centered(this TextStyle style) => style with { Align = TextAlign.Center };

    public static TextStyle In(this TextStyle style, Color color) => style with { Color = color };

    public static TextStyle WithMarkup(this TextStyle style) => style with { Markup = true };
}
