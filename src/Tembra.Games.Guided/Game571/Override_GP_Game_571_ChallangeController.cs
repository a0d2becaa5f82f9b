using Tembra.Games.Guided.Game569;

namespace Tembra.Games.Guided.Game571;

/// <inheritdoc/>
public sealed class Override_GP_Game_571_ChallangeController : Override_GP_Game_569_ChallangeController;
