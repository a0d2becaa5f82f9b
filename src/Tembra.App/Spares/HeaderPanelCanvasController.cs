namespace Tembra.App.Spares;

/// <summary>Places the header of a panel in front of the panel itself.</summary>
public sealed class HeaderPanelCanvasController() : ForegroundCanvas(order: 10);
