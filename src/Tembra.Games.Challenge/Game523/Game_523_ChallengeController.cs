using Tembra.Games.Sets.Machines;

namespace Tembra.Games.Challenge.Game523;

/// <summary>The machine that says the alphabet.</summary>
public sealed class Game_523_ChallengeController : MachineController;
