namespace Tembra.Games.Guided.Game517;

/// <inheritdoc/>
public sealed class GP_Game_517_KeyBoardAccessibility : StageKeyboard;
