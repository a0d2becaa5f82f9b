using Tembra.Engine.Drawing.Text;

namespace Tembra.Engine.UI;

/// <summary>The look of the controls that are made of several pieces. A theme supplies it.</summary>
public sealed record Skin
{
    public required TextStyle Text { get; init; }

    /// <summary>Placeholders and other text of second rank.</summary>
    public required Color Muted { get; init; }

    public required Color Accent { get; init; }

    public required Color OnAccent { get; init; }

    public required Color Track { get; init; }

    public required ControlLook Field { get; init; }

    /// <summary>A field that only shows its value.</summary>
    public required ControlLook LockedField { get; init; }

    public required float FieldHeight { get; init; }

    public required float FieldPadding { get; init; }

    public required Box Popup { get; init; }

    /// <summary>A line of an open list, or a day of a calendar.</summary>
    public required ControlLook Option { get; init; }

    public required ControlLook ChosenOption { get; init; }

    /// <summary>White icons, which the controls tint. The arrows point down and to the right.</summary>
    public required Sprite ArrowDown { get; init; }

    public required Sprite ArrowRight { get; init; }

    public required Sprite DoubleArrowRight { get; init; }

    public required Sprite CalendarIcon { get; init; }
}
