using Tembra.Games.Sets.Machines;

namespace Tembra.Games.Challenge.Game525;

/// <summary>The machine that prints words.</summary>
public sealed class Game_525_ChallengeController : MachineController;
