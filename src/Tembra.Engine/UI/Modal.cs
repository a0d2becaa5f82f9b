namespace Tembra.Engine.UI;

/// <summary>
/// While it shows, pointer and keyboard reach nothing beneath it. When it goes, the focus returns to where it was.
/// </summary>
public class Modal : Element
{
    public Modal() => BlocksPointer = true;

    /// <summary>Runs when Escape is pressed.</summary>
    public Action? Cancelled { get; set; }

    internal Control? FocusBefore { get; set; }

    /// <summary>Handles a key that the control with the focus has left, and says whether it was used.</summary>
    protected internal virtual bool OnKey(KeyStroke stroke) => false;

    private protected override void OnLivenessChanged()
    {
        base.OnLivenessChanged();
        if (IsLive)
            InterfaceService.Current.Enter(this);
        else
            InterfaceService.Current.Leave(this);
    }
}
