using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game448;

/// <summary>The number-stone game whose timeline shows the monster's dismay.</summary>
public sealed class Game_448_Override : QuickStoneController;
