using Tembra.Games.Guided.Game1385;

namespace Tembra.Games.Guided.Game387;

/// <summary>Two cards again, with the same wiggles and prompts.</summary>
public sealed class ESP_GP_Game_387_ChallengeController : ESP_GP_Game_385_ChallengeController;
