/*
 * Takes all its behaviour from SideBySideController and adds nothing to it.
 */
using Tembra.Games.Guided.Sets.SideBySide;

namespace Tembra.Games.Guided.Game514;

public sealed class Override_GP_Game_514_ChallengeController : SideBySideController;
