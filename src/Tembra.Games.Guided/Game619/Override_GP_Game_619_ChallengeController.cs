using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game619;

/// <summary>Coloured frames that the timeline reveals, with big options last.</summary>
public sealed class Override_GP_Game_619_ChallengeController : HandLedController;
