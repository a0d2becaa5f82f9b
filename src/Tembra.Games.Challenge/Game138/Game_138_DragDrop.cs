namespace Tembra.Games.Challenge.Game138;

/// <summary>A fruit from the cart.</summary>
public sealed class Game_138_DragDrop : TrayItem;
