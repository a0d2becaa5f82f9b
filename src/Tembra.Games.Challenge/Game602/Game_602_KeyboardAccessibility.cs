namespace Tembra.Games.Challenge.Game602;

/// <summary>Passes over a host who takes no touch, and lets go of the focus as a challenge ends.</summary>
public sealed class Game_602_KeyboardAccessibility() : StageKeyboard(new() { SkipsUntouchableCharacters = true });
