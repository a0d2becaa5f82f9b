namespace Tembra.Games.Guided.Game138;

/// <summary>A fruit from the cart.</summary>
public sealed class GP_Game_138_DragDrop : TrayItem;
