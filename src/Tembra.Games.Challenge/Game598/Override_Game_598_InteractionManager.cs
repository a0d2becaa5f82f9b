using Tembra.Games.Challenge.Sets.AnimalSums;

namespace Tembra.Games.Challenge.Game598;

/// <inheritdoc/>
public sealed class Override_Game_598_InteractionManager : SumTile;
