using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game1052;

/// <summary>The right letter is blasted out of its ice.</summary>
public sealed class Game_052_2A_ChallengeController : IceCoverController;
