namespace Tembra.Engine.UI;

/// <summary>A control that does something when it is tapped, or when Enter or Space is pressed on it.</summary>
public class Button : Control
{
    public Action? Clicked { get; set; }

    /// <summary>The text of the first label inside the button.</summary>
    public string Text
    {
        get => Find<Label>()?.Text ?? "";
        set => Find<Label>()?.Text = value;
    }

    protected override void OnClick() => Clicked?.Invoke();
}
