using System.Globalization;

namespace Tembra.Engine.UI;

/// <summary>
/// A field that holds a day, or none, and opens a calendar. There the arrows move by days and weeks,
/// Page Up and Page Down by months (with Shift by years), and Enter chooses.
/// </summary>
public class DatePicker(Skin skin) : PopupField(skin, skin.CalendarIcon)
{
    private const int DaysInWeek = 7;
    private const int MonthsInYear = 12;

    private MonthView? calendar;

    /// <summary>Runs whenever the date changes, also by code.</summary>
    public Action<DateTime?>? Changed { get; set; }

    /// <summary>Runs after the user has chosen a day in the calendar.</summary>
    public Action<DateTime>? DayChosen { get; set; }

    public string Format { get; init; } = "MM/dd/yyyy";

    public DateTime? Date
    {
        get;
        set
        {
            if (!Relayout(ref field, value?.Date))
                return;

            Refresh();
            Changed?.Invoke(field);
        }
    }

    public override string Text => Date?.ToString(Format, CultureInfo.InvariantCulture) ?? "";

    /// <summary>The day that is marked in the open calendar.</summary>
    protected DateTime Cursor => calendar!.Cursor;

    protected override Element BuildPanel() => calendar = new MonthView(Skin, Date ?? Clock.Now.Date, Choose);

    protected override bool OnPanelKey(KeyStroke stroke)
    {
        var key = stroke.Key;
        var months = stroke.Modifiers.HasFlag(Modifiers.Shift) ? MonthsInYear : 1;
        switch (key)
        {
            case Key.Left or Key.Right:
                calendar!.Move(days: key == Key.Right ? 1 : -1);
                return true;
            case Key.Up or Key.Down:
                calendar!.Move(days: key == Key.Down ? DaysInWeek : -DaysInWeek);
                return true;
            case Key.PageUp or Key.PageDown:
                calendar!.Move(months: key == Key.PageDown ? months : -months);
                return true;
            case Key.Enter or Key.Space:
                Choose(Cursor);
                return true;
            default:
                return false;
        }
    }

    private void Choose(DateTime day)
    {
        Close();
        Date = day;
        DayChosen?.Invoke(day);
    }
}
