using System.Globalization;
using SkiaSharp;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Engine.UI;

/// <summary>Editable text of one line or several, with caret, selection and clipboard.</summary>
public class TextField : Control
{
    private const float DefaultWidth = 280;
    private const float CaretWidth = 2;
    private const float SelectionOpacity = 0.25f;
    private const double BlinkSeconds = 0.53;
    private const float DotScale = 1.6f;
    private const char MaskLetter = '•';

    private readonly Skin skin;
    private readonly TextEditor editor = new();
    private TextLayout? layout;
    private Vector2 scroll;
    private double editedAt;
    private bool caretLit;
    private bool endIsDue;

    /// <summary>
    /// What a press took hold of: a place between letters, a word or a line. A drag selects on from there.
    /// </summary>
    private (int Start, int End) held;

    public TextField(Skin skin)
    {
        this.skin = skin;
        Look = skin.Field;
        Height = skin.FieldHeight;
        Padding = new(skin.FieldPadding, 0);
    }

    public Action<string>? Changed { get; set; }

    /// <summary>Runs when Enter is pressed in a field of one line. In a taller one, Enter begins a new line.</summary>
    public Action? Submitted { get; set; }

    /// <summary>Runs when the field loses the focus or is submitted.</summary>
    public Action<string>? EditEnded { get; set; }

    public string Placeholder { get; init; } = "";

    public ContentType ContentType { get; init; }

    /// <summary>How many lines show at once. With more than one, the text wraps.</summary>
    public int Lines
    {
        get;
        init => (field, Height) = (value, skin.FieldHeight + (value - 1) * LineHeight);
    } = 1;

    /// <summary>The most letters that can be typed, or 0 for any number.</summary>
    public int MaxLength { get; set; }

    /// <summary>Shows a password or PIN as it is, instead of dots.</summary>
    public bool Revealed
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public string Text
    {
        get => editor.Text;
        set => Edit(() => editor.Reset(value ?? ""));
    }

    /// <summary>The text as it appears.</summary>
    public string ShownText => IsMasked ? new string(MaskLetter, Text.Length) : Text;

    public int Caret => editor.Caret;

    private bool IsMasked => ContentType is ContentType.Password or ContentType.Pin && !Revealed;

    private bool Wraps => Lines > 1;

    private float LineHeight => skin.Text.Size * skin.Text.LineHeight;

    private float LineWidth => Size.X - Padding.Total.X - CaretWidth;

    /// <summary>The corner of the text, most of which may lie out of sight.</summary>
    private Vector2 Origin => new Vector2(Padding.Left, (Size.Y - Lines * LineHeight) / 2) - scroll;

    /// <summary>Text that wraps is followed by a blank, for the caret to stand before in an empty last line.</summary>
    private TextLayout Layout =>
        layout ??=
            Text.Length == 0 ? new(Placeholder, skin.Text)
            : Wraps ? new(Text + ' ', skin.Text, LineWidth)
            : new(ShownText, IsMasked ? DotStyle : skin.Text);

    private TextStyle DotStyle =>
        skin.Text with
        {
            Font = skin.Text.Font.Bold,
            Size = skin.Text.Size * DotScale,
            LineHeight = skin.Text.LineHeight / DotScale,
        };

    protected internal override bool IsTyping => true;

    protected override ControlLook? LockedLook => skin.LockedField;

    // The border already shows the focus.
    protected override bool ShowsFocusRing => false;

    public void Select(int anchor, int caret)
    {
        editor.MoveTo(anchor, select: false);
        MoveCaret(caret, select: true);
    }

    /// <summary>Types text in place of the selection, as far as the field takes it.</summary>
    public void Insert(string text)
    {
        var accepted = string.Concat(text.Where(letter => ContentType.Accepts(letter) || (Wraps && letter == '\n')));
        if (accepted.Length > 0)
            Edit(() => editor.Replace(accepted, MaxLength));
    }

    public void Backspace() => Edit(() => editor.Erase(editor.Before));

    protected override Vector2 MeasureContent(float maxWidth) => new(Math.Min(maxWidth, DefaultWidth), 0);

    protected override void ArrangeContent(Vector2 origin, Vector2 room)
    {
        base.ArrangeContent(origin, room);
        if (Wraps)
            Refresh();
    }

    protected internal override void OnText(string text) => Insert(text);

    protected internal override bool OnKey(KeyStroke stroke)
    {
        var (key, command, select) = (stroke.Key, stroke.IsCommand, stroke.Modifiers.HasFlag(Modifiers.Shift));
        var collapses = !select && editor.Start != editor.End;
        switch (key)
        {
            case Key.Left:
                MoveCaret(
                    command ? editor.WordBefore
                        : collapses ? editor.Start
                        : editor.Before,
                    select
                );
                break;
            case Key.Right when Caret == Text.Length && !select && Find<Control>() is { CanInteract: true } inner:
                Focus.StepTo(inner);
                break;
            case Key.Right:
                MoveCaret(
                    command ? editor.WordAfter
                        : collapses ? editor.End
                        : editor.After,
                    select
                );
                break;
            case Key.Home or Key.End when Wraps && !command:
                MoveCaret(IndexAt(new(key == Key.Home ? 0 : LineWidth, PlaceOf(Caret).Y)), select);
                break;
            case Key.Up or Key.Down when Wraps:
                var before = Caret;
                MoveCaret(IndexAt(PlaceOf(Caret) + new Vector2(0, key == Key.Up ? -LineHeight : LineHeight)), select);
                return Caret != before;
            case Key.Home or Key.End:
                MoveCaret(key == Key.Home ? 0 : Text.Length, select);
                break;
            case Key.Backspace:
                Edit(() => editor.Erase(command ? editor.WordBefore : editor.Before));
                break;
            case Key.Delete:
                Edit(() => editor.Erase(command ? editor.WordAfter : editor.After));
                break;
            case Key.A when command:
                Select(0, Text.Length);
                break;
            case Key.C or Key.X when command:
                Copy(cut: key == Key.X);
                break;
            case Key.V when command:
                Paste(Host.Current.Find<IClipboard>()?.Text ?? "");
                break;
            case Key.Enter when Wraps:
                Insert("\n");
                break;
            case Key.Enter:
                EditEnded?.Invoke(Text);
                Submitted?.Invoke();
                break;
            default:
                return key == Key.Space;
        }

        return true;
    }

    protected override void OnPointerDown(Vector2 point)
    {
        held = Keyboard.Modifiers.HasFlag(Modifiers.Shift) ? (editor.Anchor, editor.Anchor) : PartUnder(point);
        SelectTo(point);
    }

    protected override bool OnPointerMove(Vector2 point)
    {
        SelectTo(point);
        return true;
    }

    protected override void OnFocusChanged(bool focused)
    {
        // What cannot be read over is typed anew, and so is what Tab leads to, as everywhere.
        var selectsAll = focused && (IsMasked || (!Wraps && InterfaceService.Current.IsStepping));
        Select(selectsAll ? 0 : Text.Length, Text.Length);
        endIsDue = !focused;
    }

    protected override void OnUpdate()
    {
        // A message that appeared during a press would move the button from under the finger.
        if (endIsDue && !Pointer.IsDown)
        {
            endIsDue = false;
            EditEnded?.Invoke(Text);
        }

        var lit = IsFocused && (int)((Clock.RealTime - editedAt) / BlinkSeconds) % 2 == 0;
        if (lit != caretLit)
            Invalidate();
        caretLit = lit;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Refresh();
    }

    protected override void Paint(Brush brush)
    {
        base.Paint(brush);
        var caret = PlaceOf(Caret);
        var room = new Vector2(LineWidth, (Lines - 1) * LineHeight);
        var overflow = new Vector2(Wraps ? 0 : Layout.Size.X, Layout.Size.Y - LineHeight) - room;
        scroll =
            Text.Length > 0 && IsFocused
                ? Vector2.Clamp(
                    Vector2.Min(Vector2.Max(scroll, caret - room), caret),
                    Vector2.Zero,
                    Vector2.Max(Vector2.Zero, overflow)
                )
                : Vector2.Zero;

        brush.Canvas.ClipRect(new SKRect(Padding.Left, 0, Size.X - Padding.Right, Size.Y));
        if (IsFocused && editor.Start != editor.End)
            PaintSelection(brush);
        brush.Draw(Layout, Origin.X, Origin.Y, Text.Length > 0 ? skin.Text.Color : skin.Muted);
        if (caretLit)
            brush.Fill(LineArea(caret.Y, caret.X, caret.X + CaretWidth), skin.Text.Color);
    }

    private void PaintSelection(Brush brush)
    {
        var (start, end) = (PlaceOf(editor.Start), PlaceOf(editor.End));
        var last = (int)MathF.Round((end.Y - start.Y) / LineHeight);
        for (var line = 0; line <= last; line++)
            brush.Fill(
                LineArea(start.Y + line * LineHeight, line == 0 ? start.X : 0, line == last ? end.X : LineWidth),
                skin.Accent.WithAlpha(SelectionOpacity)
            );
    }

    private SKRect LineArea(float top, float left, float right) =>
        new SKRect(Origin.X + left, Origin.Y + top, Origin.X + right, Origin.Y + top + LineHeight).Standardized;

    /// <summary>Where the caret stands before a letter, measured from the corner of the text.</summary>
    private Vector2 PlaceOf(int index)
    {
        var x = Layout.CaretAt(index);
        return new(Wraps ? Math.Min(x, LineWidth) : x, Layout.LineAt(index));
    }

    private void SelectTo(Vector2 point)
    {
        var (start, end) = PartUnder(point);
        if (start < held.Start)
            Select(held.End, start);
        else
            Select(held.Start, Math.Max(end, held.End));
    }

    /// <summary>
    /// A double click takes whole words, and a triple click whole lines. Where a hidden password has blanks stays
    /// hidden.
    /// </summary>
    private (int Start, int End) PartUnder(Vector2 point)
    {
        var index = IndexAt(point - Origin - new Vector2(0, LineHeight / 2));
        return Pointer.Clicks < 2 ? (index, index) : editor.Around(index, wholeLine: IsMasked || Pointer.Clicks > 2);
    }

    /// <summary>The nearest place for the caret, in the nearest line.</summary>
    private int IndexAt(Vector2 place) =>
        StringInfo
            .ParseCombiningCharacters(Text)
            .Append(Text.Length)
            .MinBy(index => (Math.Abs(PlaceOf(index).Y - place.Y), Math.Abs(PlaceOf(index).X - place.X)));

    private void Copy(bool cut)
    {
        if (IsMasked || editor.Start == editor.End || Host.Current.Find<IClipboard>() is not { } clipboard)
            return;

        clipboard.Text = editor.Selection;
        if (cut)
            Backspace();
    }

    /// <summary>In a password nobody sees the blank that was copied along with it.</summary>
    private void Paste(string text) => Insert(ContentType == ContentType.Password ? text.Trim() : text);

    private void MoveCaret(int index, bool select)
    {
        editor.MoveTo(index, select);
        editedAt = Clock.RealTime;
        Invalidate();
    }

    private void Edit(Action change)
    {
        var before = Text;
        change();
        Refresh();
        if (Text != before)
            Changed?.Invoke(Text);
    }

    private void Refresh()
    {
        layout?.Dispose();
        layout = null;
        MoveCaret(Caret, select: true);
    }
}
