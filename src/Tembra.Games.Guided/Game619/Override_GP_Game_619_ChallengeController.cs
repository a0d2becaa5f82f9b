using Tembra.Games.Guided.Game573;

namespace Tembra.Games.Guided.Game619;

/// <summary>Coloured frames that the timeline reveals, with big options last.</summary>
public sealed class Override_GP_Game_619_ChallengeController : Override_GP_Game_573_ChallengeController;
