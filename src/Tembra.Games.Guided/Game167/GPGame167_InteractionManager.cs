using Tembra.Games.Sets.Towers;

namespace Tembra.Games.Guided.Game167;

/// <summary>The green button, which hands the tower in.</summary>
public sealed class GPGame167_InteractionManager : TowerButton;
