using Tembra.Games.Guided.Game552;

namespace Tembra.Games.Guided.Game560;

/// <inheritdoc/>
public sealed class Override_GP_Game_560_ChallengeController : Override_GP_Game_552_ChallengeController;
