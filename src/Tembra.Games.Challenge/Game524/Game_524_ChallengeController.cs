using Tembra.Games.Sets.Machines;

namespace Tembra.Games.Challenge.Game524;

/// <summary>The machine that keeps a door's code.</summary>
public sealed class Game_524_ChallengeController : MachineController;
