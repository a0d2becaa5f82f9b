using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>A toggle drawn as a mark with a label beside it.</summary>
public abstract class LabelledToggle : Toggle
{
    protected LabelledToggle(string text, Element off, Element on)
    {
        (Name, Look, Padding, OffMark, OnMark) = (text, Looks.Quiet, Space.Small, off, on);
        var label = new Label(text, TypeScale.Body) { Visible = text.Length > 0 };
        Children = [new Row { Gap = Space.Small + Space.Tiny, Children = [off, on, label] }];
    }

    private protected static Box Empty(float radius) =>
        new(Shades.Surface, radius) { Border = Shades.FieldBorder, BorderWidth = 2 };

    private protected static Stack Square(Box box) =>
        new()
        {
            Width = Space.IconSize,
            Height = Space.IconSize,
            Background = box,
        };
}

public sealed class CheckBox(string text)
    : LabelledToggle(
        text,
        Square(Empty(Radius)),
        new Icon(Icons.Check, Shades.Surface) { Padding = 3, Background = new Box(Shades.Primary, Radius) }
    )
{
    private const float Radius = 6;
}

/// <summary>One of the choices of a <see cref="ToggleGroup"/>.</summary>
public sealed class RadioButton(string text)
    : LabelledToggle(
        text,
        Square(Empty(Space.Round)),
        Square(Empty(Space.Round) with { Border = Shades.Primary, BorderWidth = 7 })
    );

/// <summary>A setting that takes effect at once.</summary>
public sealed class Switch(string text)
    : LabelledToggle(text, Track(Shades.FieldBorder, Anchor.Left), Track(Shades.Primary, Anchor.Right))
{
    private static Stack Track(Color color, Anchor side)
    {
        var knob = Square(new Box(Shades.Surface, Space.Round));
        knob.Anchor = side;
        return new()
        {
            Width = 52,
            Padding = 3,
            Background = new Box(color, Space.Round),
            Children = [knob],
        };
    }
}
