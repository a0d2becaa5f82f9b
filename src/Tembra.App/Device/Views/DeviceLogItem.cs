using Tembra.App.Device.DataBank;
using Tembra.Art.Theme;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>One row of the device log. Odd events are shaded, so that neighbours differ.</summary>
public sealed class DeviceLogItem : Row
{
    /// <summary>Of date, time, type, description and event number; the description takes what is left.</summary>
    private static readonly float?[] Widths = [110, 90, 170, null, 80];

    internal DeviceLogItem(DeviceLogsEntity entry)
        : this(
            TypeScale.Small.In(Shades.Text),
            entry.date,
            entry.time,
            entry.type,
            entry.event_desc,
            $"{entry.event_id}"
        ) => Background = entry.event_id % 2 == 1 ? new Box(Shades.Hover, Space.Small) : null;

    private DeviceLogItem(TextStyle style, params string[] cells)
    {
        (Gap, Padding, AlignItems) = (Space.Medium, new(Space.Medium, Space.Small), Align.Start);
        Children =
        [
            .. cells.Zip(
                Widths,
                (text, width) => new Label(text, style) { Width = width, Grow = width is null ? 1 : 0 }
            ),
        ];
    }

    /// <summary>The row of captions, lined up with the rows inside the scrolling list.</summary>
    internal static Element Captions() =>
        new Column
        {
            Padding = new(Space.Medium, Space.Tiny),
            Children = [new DeviceLogItem(TypeScale.Label, "Date", "Time (ET)", "Type", "Description", "Event")],
        };
}
