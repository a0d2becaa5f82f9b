using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>A button with a word on it, and perhaps an icon before the word.</summary>
public abstract class TextButton : Button
{
    private readonly Row face;

    protected TextButton(string text, Sprite? icon, ControlLook look, Color ink)
    {
        (Name, Height, Padding) = (text, Space.ControlHeight, new(Space.Large, 0));
        face = Add(new Row { Gap = Space.Small, Anchor = Anchor.Center });
        if (icon is not null)
            face.Add(new Icon(icon, ink, 22));
        face.Add(new Label(text, TypeScale.Button) { MaxLines = 1 });
        Dress(look, ink);
    }

    /// <summary>Whether it is the one thing that the screen is for just now.</summary>
    public bool IsMain
    {
        set => Dress(value ? Looks.Primary : Looks.Secondary, value ? Shades.Surface : Shades.Text);
    }

    private void Dress(ControlLook look, Color ink)
    {
        Look = look;
        face.Find<Image>()?.Tint = ink;
        face.Find<Label>()!.TextColor = ink;
    }
}

/// <summary>The one thing that a screen is for.</summary>
public sealed class PrimaryButton(string text, Sprite? icon = null)
    : TextButton(text, icon, Looks.Primary, Shades.Surface);

public sealed class SecondaryButton(string text, Sprite? icon = null)
    : TextButton(text, icon, Looks.Secondary, Shades.Text);

/// <summary>A way to somewhere else, set as coloured text.</summary>
public sealed class LinkButton : TextButton
{
    public LinkButton(string text, Sprite? icon = null)
        : base(text, icon, Looks.Quiet, Shades.PrimaryDeep)
    {
        (Height, Padding) = (LeastTouch, new(Space.Small, 0));
        Find<Label>()!.Style = TypeScale.Label.In(Shades.PrimaryDeep);
    }
}

/// <summary>A square button that shows only an icon. The name says what it does.</summary>
public sealed class IconButton : Button
{
    public IconButton(string name, Sprite icon, float size = LeastTouch)
    {
        (Name, Look, Width, Height) = (name, Looks.Quiet, size, size);
        Children = [new Icon(icon, Shades.Text, size * 0.52f)];
    }
}
