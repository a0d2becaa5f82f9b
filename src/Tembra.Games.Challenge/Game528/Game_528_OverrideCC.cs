using Tembra.Games.Challenge.Sets.Frogs;

namespace Tembra.Games.Challenge.Game528;

/// <summary>The frog's game of first letters.</summary>
public sealed class Game_528_OverrideCC : FrogButtonsController;

/// <summary>The taps of that game.</summary>
public sealed class Game_528_OverrideIM : FrogButtonsInput;
