using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>
/// A toggle drawn as a mark with a label beside it, and perhaps a hint under that. The mark stands at the left edge of
/// what is above and below, and the ground that lights up under the pointer reaches beyond.
/// </summary>
public abstract class LabelledToggle : Toggle
{
    protected LabelledToggle(string text, Element off, Element on, string hint = "")
    {
        (Name, Look, OffMark, OnMark) = (text, Looks.Quiet, off, on);
        (Padding, Offset) = (new(Space.Small, (LeastTouch - Space.IconSize) / 2), new(-Space.Small, 0));
        var words = new Column
        {
            Grow = 1,
            Visible = text.Length > 0,
            Children = [new Label(text, TypeScale.Body), new Footnote(hint) { Visible = hint.Length > 0 }],
        };
        Children =
        [
            new Row
            {
                Gap = Space.Small + Space.Tiny,
                AlignItems = hint.Length > 0 ? Align.Start : Align.Center,
                Children = [off, on, words],
            },
        ];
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
public sealed class RadioButton(string text, string hint = "")
    : LabelledToggle(
        text,
        Square(Empty(Space.Round)),
        Square(Empty(Space.Round) with { Border = Shades.Primary, BorderWidth = 7 }),
        hint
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
