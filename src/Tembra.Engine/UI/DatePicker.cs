using System.Globalization;

namespace Tembra.Engine.UI;

/// <summary>
/// A field that holds a day, or none, and opens a calendar. There the arrows move by days and weeks,
/// Page Up and Page Down by months (with Shift by years), and Enter chooses. A date can also be typed.
/// </summary>
public class DatePicker(Skin skin) : PopupField(skin, skin.CalendarIcon)
{
    private const int DaysInWeek = 7;
    private const int MonthsInYear = 12;

    private static readonly string[] TypedFormats = ["M/d/yyyy", "MMddyyyy"];

    /// <summary>Might go on, and so counts only when the field is left.</summary>
    private const string ShortFormat = "M/d/yy";

    private MonthView? calendar;
    private string typed = "";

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

    public override string Text => typed != "" ? typed : Date?.ToString(Format, CultureInfo.InvariantCulture) ?? "";

    protected internal override bool IsTyping => typed != "";

    /// <summary>The day that is marked in the open calendar.</summary>
    protected DateTime Cursor => calendar!.Cursor;

    private DateTime? TypedDate => Parse(TypedFormats);

    public override void Close()
    {
        base.Close();
        typed = "";
        Refresh();
    }

    protected internal override void OnText(string text)
    {
        text = string.Concat(text.Where(letter => char.IsAsciiDigit(letter) || letter == '/'));
        if (text == "")
            return;

        Open();
        Retype(typed + text);
    }

    protected internal override bool OnKey(KeyStroke stroke)
    {
        if (IsTyping && stroke.Key == Key.Backspace)
            Retype(typed[..^1]);
        else if (!IsTyping || TypedDate is not null || stroke.Key != Key.Enter)
            return base.OnKey(stroke);
        return true;
    }

    /// <summary>Half a date, or one that no calendar has, leaves none: the day before it was not what is meant.</summary>
    protected override void OnFocusChanged(bool focused)
    {
        if (!focused && IsTyping && TypedDate is null)
            Date = Parse(ShortFormat);
        base.OnFocusChanged(focused);
    }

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

    private DateTime? Parse(params string[] formats) =>
        DateTime.TryParseExact(typed, formats, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
            ? day
            : null;

    /// <summary>A date counts as soon as it is whole, however the field is then left.</summary>
    private void Retype(string text)
    {
        typed = text;
        if (TypedDate is { } day)
        {
            calendar!.Show(day);
            Date = calendar.Cursor;
            DayChosen?.Invoke(Cursor);
        }

        Refresh();
    }

    private void Choose(DateTime day)
    {
        Close();
        Date = day;
        DayChosen?.Invoke(day);
    }
}
