namespace Tembra.Games.Challenge.Game576;

/// <summary>The focus passes over a card that has been placed. Picking one up also says its season.</summary>
public sealed class Override_Game_576_KeyboardAccessibilityManagerGenericScript : StageKeyboard;
