/*
 * Takes all its behaviour from SideFramesController; the scene supplies both sides.
 */
using Tembra.Games.Guided.Sets.TwoSides;

namespace Tembra.Games.Guided.Game114;

public sealed class GP_Game_114_ChallengeController : SideFramesController;
