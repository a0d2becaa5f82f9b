using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Children;

/// <summary>
/// A date field for keys alone. On a month's first and last day, Left and Right pass over the
/// calendar's buttons for other months and years, which Enter then presses.
/// </summary>
public sealed class BirthDatePicker() : DatePicker(Looks.Skin)
{
    private static readonly ControlLook Marked = new(
        Looks.Quiet.Normal with
        {
            Border = FocusRing.Color,
            BorderWidth = 3,
        }
    );

    private List<Button> headerButtons = [];
    private Button? marked;

    /// <summary>How many of the header's buttons have been passed.</summary>
    private int passed;

    private bool IsAtEdgeOfMonth => Cursor.Day == 1 || Cursor.Day == DateTime.DaysInMonth(Cursor.Year, Cursor.Month);

    /// <summary>
    /// Enter closes the calendar in any case: it would cover what the form says of a date that is none.
    /// </summary>
    protected override bool OnKey(KeyStroke stroke)
    {
        var isUsed = base.OnKey(stroke);
        if (stroke.Key == Key.Enter)
            Close();
        return isUsed;
    }

    protected override Element BuildPanel()
    {
        var calendar = base.BuildPanel();
        (headerButtons, marked, passed) = ([.. calendar.Find<Row>()!.Children.OfType<Button>()], null, 0);
        return calendar;
    }

    protected override bool OnPanelKey(KeyStroke stroke)
    {
        if (stroke.Key is Key.Enter or Key.Space)
            TakeDate();
        else if (stroke.Key == Key.Right && IsAtEdgeOfMonth && passed < headerButtons.Count)
        {
            passed = Math.Max(passed, 0);
            Mark(headerButtons[passed++]);
        }
        else if (stroke.Key == Key.Left && IsAtEdgeOfMonth && passed >= 0)
            Mark(headerButtons[Math.Max(--passed, 0)]);
        else if (base.OnPanelKey(stroke))
        {
            passed = 0;
            Mark(null);
        }
        else
            return false;
        return true;
    }

    private void TakeDate()
    {
        marked?.Click();
        Date = marked is null ? Cursor : new DateTime(Cursor.Year, Cursor.Month, 1);
        Close();
    }

    private void Mark(Button? button)
    {
        marked?.Look = Skin.Option;
        (marked = button)?.Look = Marked;
    }
}
