using Tembra.Games.Challenge.Sets.Penguins;

namespace Tembra.Games.Challenge.Game242;

/// <summary>A penguin that carries a letter on a board.</summary>
public sealed class Game_242_2A_InteractionManager : WalkingPenguin;
