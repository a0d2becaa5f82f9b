namespace Tembra.Engine.UI;

/// <summary>A field that shows its value as text and opens a panel to change it.</summary>
public abstract class PopupField : Control
{
    private const float IconSize = 22;
    private const float SelectionOpacity = 0.25f;

    private readonly Label caption;
    private readonly Image mark;
    private Popup? popup;

    protected PopupField(Skin skin, Sprite icon)
    {
        (Skin, CountsDoubleAsOne) = (skin, true);
        Look = skin.Field;
        Height = skin.FieldHeight;
        Padding = new(skin.FieldPadding, 0);
        caption = new Label("", skin.Text) { Grow = 1, MaxLines = 1 };
        mark = new Image(icon)
        {
            Width = IconSize,
            Height = IconSize,
            Tint = skin.Muted,
        };
        Children = [new Row { Gap = skin.FieldPadding / 2, Children = [caption, mark] }];
    }

    /// <summary>What opens nothing shows no sign that it would.</summary>
    public override bool Interactable
    {
        get => base.Interactable;
        set => base.Interactable = mark.Visible = value;
    }

    public Action? Opened { get; set; }

    /// <summary>What the field says while it has no value.</summary>
    public string Placeholder
    {
        get;
        init
        {
            field = value;
            Refresh();
        }
    } = "";

    public bool IsOpen => popup is not null;

    /// <summary>The value as it is shown, or nothing.</summary>
    public abstract string Text { get; }

    /// <summary>Whether a press beside the panel that the user has opened only closes it.</summary>
    protected virtual bool CoversPage => true;

    /// <summary>Backspace closes an open panel, and leads no further.</summary>
    protected internal override bool IsTyping => IsOpen;

    /// <summary>Whether the next letter takes the place of the whole text.</summary>
    protected virtual bool IsTextSelected => false;

    protected override ControlLook? LockedLook => Skin.LockedField;

    protected Skin Skin { get; }

    /// <summary>Opens by itself, as where Tab leads to it.</summary>
    /// <param name="upwards">
    /// Whether it would rather lie above the field, where it stands in the way of nothing that comes next.
    /// </param>
    public void Open(bool upwards = true) => Open(upwards, coversPage: false);

    private void Open(bool upwards, bool coversPage)
    {
        if (IsOpen || !CanInteract)
            return;

        Root?.LayOut();
        Focus.Select(this);
        popup = Popup.Open(this, BuildPanel(), Accept, coversPage, upwards);
        Root?.LayOut();
        OnOpened();
        Opened?.Invoke();
    }

    public virtual void Close()
    {
        if (IsOpen)
            Keyboard.CountOnce();
        popup?.Remove();
        popup = null;
    }

    /// <summary>Closes the panel, and takes what the keys have reached there.</summary>
    protected virtual void Accept() => Close();

    /// <summary>Closes the panel, and leaves the value that was there before.</summary>
    protected virtual void Cancel() => Close();

    protected abstract Element BuildPanel();

    protected virtual void OnOpened() { }

    /// <summary>Handles a key while the panel is open, and says whether it was used.</summary>
    protected abstract bool OnPanelKey(KeyStroke stroke);

    protected void Refresh()
    {
        caption.Background = IsTextSelected ? new Box(Skin.Accent.WithAlpha(SelectionOpacity)) : null;
        caption.Text = Text.Length > 0 ? Text : Placeholder;
        caption.TextColor = Text.Length > 0 ? Skin.Text.Color : Skin.Muted;
    }

    protected override void OnClick()
    {
        if (IsOpen)
            Close();
        else
            Open(upwards: false, CoversPage);
    }

    protected internal override bool OnKey(KeyStroke stroke)
    {
        if (!IsOpen || stroke.Key is not (Key.Escape or Key.Backspace))
            return IsOpen && OnPanelKey(stroke);

        Cancel();
        return true;
    }

    protected override void OnFocusChanged(bool focused)
    {
        if (!focused)
            Close();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Close();
    }
}
