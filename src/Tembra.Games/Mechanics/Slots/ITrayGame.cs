namespace Tembra.Games.Mechanics;

/// <summary>What the items of a tray game ask of its controller.</summary>
public interface ITrayGame
{
    bool LetsDrag(TrayItem item);

    /// <summary>False if the tray has no room for the item.</summary>
    bool DroponTray(TrayItem item);

    void RemoveFromTray(TrayItem item);
}
