using Tembra.Games.Guided.Game592;

namespace Tembra.Games.Guided.Game615;

/// <summary>A signal demonstrates the second option.</summary>
public sealed class Override_GP_Game_615_ChallenegeController : Override_GP_Game_592_ChallengeController;
