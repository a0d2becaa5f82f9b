using Tembra.Games.Guided.Game432;

namespace Tembra.Games.Guided.Game435;

/// <inheritdoc/>
public sealed class GP_Game_435ChallengeController : GP_Game_432ChallengeController;
