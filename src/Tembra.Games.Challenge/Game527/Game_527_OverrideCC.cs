using Tembra.Games.Challenge.Sets.Frogs;

namespace Tembra.Games.Challenge.Game527;

/// <summary>The frog's game of short words.</summary>
public sealed class Game_527_OverrideCC : FrogButtonsController;

/// <summary>The taps of that game.</summary>
public sealed class Game_527_OverrideIM : FrogButtonsInput;
