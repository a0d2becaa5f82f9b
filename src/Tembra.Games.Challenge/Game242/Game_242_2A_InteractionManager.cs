using Tembra.Games.Sets.Penguins;

namespace Tembra.Games.Challenge.Game242;

/// <summary>A penguin with a letter board, which is its first child.</summary>
public sealed class Game_242_2A_InteractionManager : WalkingPenguin;
