namespace Tembra.Games.Guided.Game564;

/// <summary>The focus passes over the things that have been given away.</summary>
public sealed class Override_GP_Game_564_KeyboardAccessibilityManagerGenericScript : StageKeyboard;
