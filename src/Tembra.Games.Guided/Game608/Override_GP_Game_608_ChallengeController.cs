using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game608;

/// <summary>Options whose frames never change.</summary>
public sealed class Override_GP_Game_608_ChallengeController : HandLedController;
