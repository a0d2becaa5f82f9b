using Tembra.Games.Sets.Towers;

namespace Tembra.Games.Challenge.Game167;

/// <summary>A rock of the pile, or the handle by which the top rock comes off the tower.</summary>
public sealed class Game167_StoneInteraction : TowerRock;
