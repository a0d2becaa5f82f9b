using Tembra.Games.Sets.Towers;

namespace Tembra.Games.Challenge.Game167;

/// <summary>The green button, which hands the tower in.</summary>
public sealed class Game167_InteractionManager : TowerButton;
