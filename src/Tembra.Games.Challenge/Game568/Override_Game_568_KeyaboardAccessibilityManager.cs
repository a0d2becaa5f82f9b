namespace Tembra.Games.Challenge.Game568;

/// <summary>The focus passes over a gem that has gone into the bracelet.</summary>
public sealed class Override_Game_568_KeyaboardAccessibilityManager : StageKeyboard;
