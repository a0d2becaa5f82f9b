using Tembra.Games.Challenge.Sets.Frogs;

namespace Tembra.Games.Challenge.Game526;

/// <summary>The frog's game of missing letters.</summary>
public sealed class Game_526_OverrideCC : FrogButtonsController;

/// <summary>The taps of that game.</summary>
public sealed class Game_526_OverrideIM : FrogButtonsInput;
