using Tembra.Games.Sets.Holes;

namespace Tembra.Games.Sets.Treasure;

/// <summary>A treasure in a hole.</summary>
public sealed class Game_183_PlacedTresureInt : PlacedCopy;
