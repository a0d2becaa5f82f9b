namespace Tembra.Games.Challenge.Game598;

/// <inheritdoc/>
public sealed class Game_598_AnimalInteraction : CountingAid;
