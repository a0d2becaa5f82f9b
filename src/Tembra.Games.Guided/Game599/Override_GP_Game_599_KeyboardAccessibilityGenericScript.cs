namespace Tembra.Games.Guided.Game599;

/// <summary>The focus passes over a pot that is out of play.</summary>
public sealed class Override_GP_Game_599_KeyboardAccessibilityGenericScript : StageKeyboard;
