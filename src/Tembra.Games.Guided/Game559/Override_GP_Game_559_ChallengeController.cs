using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game559;

/// <summary>The demonstration presses the first card, and the game's first request for a hint is passed over.</summary>
public sealed class Override_GP_Game_559_ChallengeController : GivenController;
