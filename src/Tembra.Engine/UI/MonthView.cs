/*
 * Builds a fixed grid of day buttons once and refills it whenever the month changes. Cursor is the
 * only state that moves: FirstCell derives the top left date from it, and each button's date is
 * FirstCell plus the button's index. The arrow buttons go through Move, and Move goes through
 * Show, which clamps the cursor and then rewrites the title and all the days. A click on a day
 * only reports its date to the callback and leaves the cursor where it is.
 */
using System.Globalization;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Engine.UI;

/// <summary>The calendar of a date picker: one month, with the day under the cursor marked.</summary>
internal sealed class MonthView : Column
{
    private const int DaysInWeek = 7;
    /// <summary>
    /// Six rows are enough for any month: at most 6 days come before the first, and 6 + 31 = 37
    /// fits in 42 cells, but not in 35.
    /// </summary>
    private const int Weeks = 6;
    private const int MonthsInYear = 12;
    private const float Cell = Control.LeastTouch;
    private const float ArrowSize = 20;

    // The calendar stays clear of the ends of time, where stepping a year would overflow.
    private static readonly DateTime Earliest = new(1900, 1, 1);
    private static readonly DateTime Latest = new(2999, 12, 31);

    private readonly Skin skin;
    private readonly TextStyle centered;
    private readonly Label title;
    private readonly List<Button> days = [];

    public MonthView(Skin skin, DateTime start, Action<DateTime> choose)
    {
        this.skin = skin;
        centered = skin.Text with { Align = TextAlign.Center, Size = skin.Text.Size * 0.9f };
        title = new Label("", centered with { Font = centered.Font.Bold }) { Grow = 1, MaxLines = 1 };
        // Each button works out its date when it is clicked, not here, so the same buttons serve
        // whichever month is showing.
        days.AddRange(
            Enumerable
                .Range(0, Weeks * DaysInWeek)
                .Select(index => new Button
                {
                    Focusable = false,
                    Height = Cell,
                    Clicked = () => choose(FirstCell.AddDays(index)),
                    Children = [new Label("", centered)],
                })
        );

        // These names start with Sunday, as DayOfWeek does at 0, so the headings line up with the
        // columns that FirstCell assumes.
        var weekdays = CultureInfo.InvariantCulture.DateTimeFormat.ShortestDayNames.Select(name => new Label(
            name,
            centered with
            {
                Color = skin.Muted,
            }
        )
        {
            Height = Cell * 0.6f,
        });
        Width = DaysInWeek * (Cell + 4) + 2 * skin.FieldPadding;
        Padding = skin.FieldPadding;
        Background = skin.Popup;
        Children =
        [
            new Row
            {
                Children =
                [
                    Arrow("Previous year", skin.DoubleArrowRight, -MonthsInYear),
                    Arrow("Previous month", skin.ArrowRight, -1),
                    title,
                    Arrow("Next month", skin.ArrowRight, 1),
                    Arrow("Next year", skin.DoubleArrowRight, MonthsInYear),
                ],
            },
            new Grid { Columns = DaysInWeek, Children = [.. weekdays, .. days] },
        ];
        // Comes last, because it fills the title and the labels inside the day buttons.
        Show(start);
    }

    public DateTime Cursor { get; private set; }

    private DateTime FirstCell
    {
        get
        {
            var first = new DateTime(Cursor.Year, Cursor.Month, 1);
            // Goes back to the Sunday on or before the first. For May 2024, which began on a
            // Wednesday (3), that is 28 April.
            return first.AddDays(-(int)first.DayOfWeek);
        }
    }

    /// <summary>
    /// Months go first, and AddMonths shortens the day where it must: 31 January and one month give
    /// the last day of February.
    /// </summary>
    public void Move(int days = 0, int months = 0) => Show(Cursor.AddMonths(months).AddDays(days));

    public void Show(DateTime cursor)
    {
        Cursor =
            cursor < Earliest ? Earliest
            : cursor > Latest ? Latest
            : cursor;
        title.Text = Cursor.ToString("MMMM yyyy", CultureInfo.InvariantCulture);
        for (var i = 0; i < days.Count; i++)
        {
            var day = FirstCell.AddDays(i);
            // The full date tells apart cells that show the same number, such as 30 April and 30
            // May.
            days[i].Name = day.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
            days[i].Text = day.Day.ToString(CultureInfo.InvariantCulture);
            // Cells lie at midnight, so a cursor with a time of day would match none of them.
            days[i].Look = day == Cursor ? skin.ChosenOption : skin.Option;
            days[i].Find<Label>()!.TextColor =
                day == Cursor ? skin.OnAccent
                : day.Month == Cursor.Month ? skin.Text.Color
                : skin.Muted;
        }
    }

    private Button Arrow(string name, Sprite icon, int months) =>
        new()
        {
            Name = name,
            Focusable = false,
            Width = Cell,
            Height = Cell,
            Look = skin.Option,
            Clicked = () => Move(months: months),
            Children =
            [
                new Image(icon)
                {
                    Width = ArrowSize,
                    Height = ArrowSize,
                    Tint = skin.Text.Color,
                    FlipX = months < 0,
                },
            ],
        };
}
