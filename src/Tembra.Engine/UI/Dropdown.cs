/*
 * Keeps the chosen index apart from the row highlighted in the open list, so arrow keys move the
 * highlight without changing the value. Opening builds one button per option and highlights the
 * current value. A click, Enter, Space or loss of focus goes through Choose, which closes the list
 * and then sets Value.
 */
namespace Tembra.Engine.UI;

/// <summary>A field that holds one of a list of options.</summary>
public class Dropdown(Skin skin) : PopupField(skin, skin.ArrowDown)
{
    private const float VisibleOptions = 6.5f;
    private const float OptionHeight = LeastTouch;
    private const float ListPadding = 6;

    private List<Button> lines = [];
    private int highlighted;
    /// <summary>
    /// May lie outside the options, as it is clamped only when read: 5 with three options reads as
    /// 2, and as 5 again once there are six.
    /// </summary>
    private int value;

    public Action<int>? Changed { get; set; }

    public IReadOnlyList<string> Options
    {
        get;
        set
        {
            // Copied, so later changes to the caller's list don't reach the options. An open list
            // has buttons for the old ones, hence the close.
            field = [.. value];
            Close();
            Refresh();
        }
    } = [];

    /// <summary>The index of the chosen option, or -1 for none.</summary>
    public int Value
    {
        get => Math.Clamp(value, -1, Options.Count - 1);
        set
        {
            // Compares clamped values: with three options and the last chosen, assigning 7 raises
            // no Changed.
            var before = Value;
            SetWithoutNotify(value);
            if (Value != before)
                Changed?.Invoke(Value);
        }
    }

    public override string Text => Value >= 0 ? Options[Value] : "";

    /// <summary>The list while it is open.</summary>
    public ScrollView? List
    {
        get => IsOpen ? field : null;
        private set;
    }

    public void SetWithoutNotify(int index)
    {
        value = index;
        Refresh();
    }

    protected override Element BuildPanel()
    {
        // Buttons stand in option order, so an index into one list fits the other.
        lines = [.. Options.Select(Line)];
        var list = List = new ScrollView(Skin)
        {
            MaxHeight = VisibleOptions * OptionHeight,
            Children = [new Column { Children = lines }],
        };
        return new Stack
        {
            MinWidth = Size.X,
            Padding = ListPadding,
            Background = Skin.Popup,
            Children = [list],
        };
    }

    protected override void OnOpened() => Highlight(Value);

    protected override void Accept() => Choose(highlighted);

    protected override void OnFocusChanged(bool focused)
    {
        if (!focused && IsOpen)
            Accept();
    }

    protected override bool OnPanelKey(KeyStroke stroke)
    {
        // Left and Right do nothing here but still count as handled.
        var key = stroke.Key;
        if (key is Key.Up or Key.Down)
            Highlight(highlighted + (key == Key.Down ? 1 : -1));
        else if (key is Key.Enter or Key.Space)
            Choose(highlighted);
        else
            return key is Key.Left or Key.Right;
        return true;
    }

    private Button Line(string option, int index) =>
        new()
        {
            Name = option,
            Focusable = false,
            Height = OptionHeight,
            Padding = new(Skin.FieldPadding - ListPadding, 0),
            Look = Skin.Option,
            Clicked = () => Choose(index),
            Children = [new Label(option, Skin.Text) { MaxLines = 1 }],
        };

    /// <summary>
    /// With nothing chosen the lower bound is -1, so Up from row 0 clears the highlight; otherwise
    /// it stops at 0.
    /// </summary>
    private void Highlight(int index)
    {
        if (lines.Count == 0)
            return;

        // Whoever leaves takes what is highlighted, so while nothing is chosen nothing is, until an arrow leads there.
        highlighted = Math.Clamp(index, Math.Min(Value, 0), lines.Count - 1);
        for (var i = 0; i < lines.Count; i++)
        {
            lines[i].Look = i == highlighted ? Skin.ChosenOption : Skin.Option;
            lines[i].Find<Label>()!.TextColor = i == highlighted ? Skin.OnAccent : Skin.Text.Color;
        }

        if (highlighted >= 0)
            List?.Reveal(lines[highlighted]);
    }

    private void Choose(int index)
    {
        // Closing comes first, so Changed handlers run after the list is told to close.
        Close();
        Value = index;
    }
}
