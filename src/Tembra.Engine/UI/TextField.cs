using System.Globalization;
using SkiaSharp;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Engine.UI;

/// <summary>One line of editable text, with caret, selection and clipboard.</summary>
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
    private float scroll;
    private double editedAt;
    private bool caretLit;
    private bool endIsDue;

    public TextField(Skin skin)
    {
        this.skin = skin;
        Look = skin.Field;
        Height = skin.FieldHeight;
        Padding = new(skin.FieldPadding, 0);
    }

    public Action<string>? Changed { get; set; }

    /// <summary>Runs when Enter is pressed in the field.</summary>
    public Action? Submitted { get; set; }

    /// <summary>Runs when the field loses the focus or is submitted.</summary>
    public Action<string>? EditEnded { get; set; }

    public string Placeholder { get; init; } = "";

    public ContentType ContentType { get; init; }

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

    private TextLayout Layout =>
        layout ??= Text.Length == 0 ? new(Placeholder, skin.Text) : new(ShownText, IsMasked ? DotStyle : skin.Text);

    private TextStyle DotStyle =>
        skin.Text with
        {
            Font = skin.Text.Font.Bold,
            Size = skin.Text.Size * DotScale,
            LineHeight = skin.Text.LineHeight / DotScale,
        };

    protected internal override bool IsTyping => true;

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
        var accepted = string.Concat(text.Where(letter => ContentType.Accepts(letter)));
        if (accepted.Length > 0)
            Edit(() => editor.Replace(accepted, MaxLength));
    }

    public void Backspace() => Edit(() => editor.Erase(editor.Before));

    protected override Vector2 MeasureContent(float maxWidth) => new(Math.Min(maxWidth, DefaultWidth), 0);

    protected internal override void OnText(string text) => Insert(text);

    protected internal override bool OnKey(KeyStroke stroke)
    {
        var (key, select) = (stroke.Key, stroke.Modifiers.HasFlag(Modifiers.Shift));

        // Control with Alt is how some keyboards type accented letters.
        var command = (stroke.Modifiers & ~Modifiers.Shift) is Modifiers.Control or Modifiers.Command;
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
                Insert(Host.Current.Find<IClipboard>()?.Text ?? "");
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

    protected override void OnPointerDown(Vector2 point) =>
        MoveCaret(IndexAt(point.X), Keyboard.Modifiers.HasFlag(Modifiers.Shift));

    protected override bool OnPointerMove(Vector2 point)
    {
        MoveCaret(IndexAt(point.X), select: true);
        return true;
    }

    protected override void OnFocusChanged(bool focused)
    {
        MoveCaret(Text.Length, select: false);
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
        var room = Size.X - Padding.Total.X - CaretWidth;
        var caret = Layout.CaretAt(Caret);
        var overflow = Text.Length > 0 && IsFocused ? Math.Max(0, Layout.Size.X - room) : 0;
        scroll = Math.Clamp(Math.Min(Math.Max(scroll, caret - room), caret), 0, overflow);

        var left = Padding.Left - scroll;
        var top = (Size.Y - Layout.Size.Y) / 2;
        var bottom = top + Layout.Size.Y;
        brush.Canvas.ClipRect(new SKRect(Padding.Left, 0, Size.X - Padding.Right, Size.Y));
        if (IsFocused && editor.Start != editor.End)
        {
            var selection = new SKRect(
                left + Layout.CaretAt(editor.Start),
                top,
                left + Layout.CaretAt(editor.End),
                bottom
            );
            brush.Fill(selection.Standardized, skin.Accent.WithAlpha(SelectionOpacity));
        }

        brush.Draw(Layout, left, top, Text.Length > 0 ? skin.Text.Color : skin.Muted);
        if (caretLit)
            brush.Fill(new SKRect(left + caret, top, left + caret + CaretWidth, bottom), skin.Text.Color);
    }

    private int IndexAt(float x) =>
        StringInfo
            .ParseCombiningCharacters(Text)
            .Append(Text.Length)
            .MinBy(index => Math.Abs(Layout.CaretAt(index) - (x - Padding.Left + scroll)));

    private void Copy(bool cut)
    {
        if (IsMasked || editor.Start == editor.End || Host.Current.Find<IClipboard>() is not { } clipboard)
            return;

        clipboard.Text = editor.Selection;
        if (cut)
            Backspace();
    }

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
