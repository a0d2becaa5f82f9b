using Tembra.Games.Guided.Game437;

namespace Tembra.Games.Guided.Game439;

/// <inheritdoc/>
public sealed class GP_Game_439_ChallengeController : GP_Game_437_ChallengeController;
