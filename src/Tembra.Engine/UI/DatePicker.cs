using System.Globalization;

namespace Tembra.Engine.UI;

/// <summary>
/// A field that holds a day, or none, and opens a calendar. There the arrows move the date by days and weeks, Page Up
/// and Page Down by months (with Shift by years), and Escape takes it back. A date can also be typed, and stays
/// once it is whole.
/// </summary>
public class DatePicker(Skin skin) : PopupField(skin, skin.CalendarIcon)
{
    private const int DaysInWeek = 7;
    private const int MonthsInYear = 12;

    private static readonly string[] TypedFormats = ["M/d/yyyy", "MMddyyyy", "yyyy/M/d"];

    /// <summary>Might go on, and so counts only when the field is left.</summary>
    private const string ShortFormat = "M/d/yy";

    private MonthView? calendar;

    /// <summary>What is being typed, or null.</summary>
    private string? typed;
    private DateTime? before;
    private bool isTextSelected;

    /// <summary>Runs whenever the date changes, also by code.</summary>
    public Action<DateTime?>? Changed { get; set; }

    /// <summary>Runs after the user has given another day, in whatever way.</summary>
    public Action<DateTime>? DayChosen { get; set; }

    /// <summary>Runs when the user is done, with what was typed and is no date, or with nothing.</summary>
    public Action<string>? Misread { get; set; }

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

    public override string Text => typed ?? Date?.ToString(Format, CultureInfo.InvariantCulture) ?? "";

    protected internal override bool IsTyping => true;

    protected override bool IsTextSelected => isTextSelected;

    /// <summary>Whoever types a date goes on to the next thing at once.</summary>
    protected override bool CoversPage => false;

    /// <summary>The day that is marked in the open calendar.</summary>
    protected DateTime Cursor => calendar!.Cursor;

    /// <summary>
    /// Half a date, or one that no calendar has, leaves none: the day before it was not what is meant.
    /// </summary>
    public override void Close()
    {
        var misread = typed is not null && !TakeTyped() ? typed : null;
        if (misread is not null)
            Date = null;
        var wasOpen = IsOpen;
        base.Close();
        (typed, isTextSelected) = (null, false);
        Refresh();
        if (!wasOpen)
            return;

        Misread?.Invoke(misread ?? "");
        if (Date != before && Date is { } day)
            DayChosen?.Invoke(day);
    }

    protected internal override void OnText(string text)
    {
        text = text.Replace('-', '/').Replace('.', '/');
        text = string.Concat(text.Where(letter => char.IsAsciiDigit(letter) || letter == '/'));
        if (text != "")
            Retype(isTextSelected ? text : typed + text);
    }

    protected internal override bool OnKey(KeyStroke stroke)
    {
        if (stroke.Key == Key.Backspace)
            Retype(Text.Length > 0 && !isTextSelected ? Text[..^1] : "");
        else if (stroke is { Key: Key.A, IsCommand: true })
            SelectText(Text.Length > 0);
        else if (typed is null || stroke.Key != Key.Enter)
            return base.OnKey(stroke);
        else if (TakeTyped())
            Close();
        else
            Misread?.Invoke(typed);
        return true;
    }

    protected override void OnOpened() => before = Date;

    protected override void Cancel()
    {
        if (Parse(TypedFormats) is null)
            (typed, Date) = (null, before);
        Close();
    }

    protected override Element BuildPanel() => calendar = new MonthView(Skin, Date ?? Clock.Now.Date, Choose);

    protected override bool OnPanelKey(KeyStroke stroke)
    {
        var months = stroke.Modifiers.HasFlag(Modifiers.Shift) ? MonthsInYear : 1;
        switch (stroke.Key)
        {
            case Key.Left or Key.Right:
                calendar!.Move(days: stroke.Key == Key.Right ? 1 : -1);
                break;
            case Key.Up or Key.Down:
                calendar!.Move(days: stroke.Key == Key.Down ? DaysInWeek : -DaysInWeek);
                break;
            case Key.PageUp or Key.PageDown:
                calendar!.Move(months: stroke.Key == Key.PageDown ? months : -months);
                break;
            case Key.Enter or Key.Space:
                Choose(Cursor);
                return true;
            default:
                return false;
        }

        (typed, Date) = (null, Cursor);
        return true;
    }

    private DateTime? Parse(params string[] formats) =>
        DateTime.TryParseExact(typed, formats, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
            ? day
            : null;

    private bool TakeTyped()
    {
        if ((Parse(TypedFormats) ?? Parse(ShortFormat)) is not { } day)
            return false;

        Date = day;
        return true;
    }

    /// <summary>The calendar follows as soon as the date is whole.</summary>
    private void Retype(string text)
    {
        Open();
        (typed, isTextSelected) = (text, false);
        if (Parse(TypedFormats) is { } day)
        {
            calendar!.Show(day);
            Date = Cursor;
        }

        Refresh();
    }

    private void SelectText(bool selected)
    {
        isTextSelected = selected;
        Refresh();
    }

    private void Choose(DateTime day)
    {
        (typed, Date) = (null, day);
        Close();
    }
}
