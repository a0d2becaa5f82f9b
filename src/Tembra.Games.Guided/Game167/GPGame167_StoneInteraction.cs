using Tembra.Games.Sets.Towers;

namespace Tembra.Games.Guided.Game167;

/// <summary>A rock of the pile, or the handle by which the top rock comes off the tower.</summary>
public sealed class GPGame167_StoneInteraction : TowerRock;
