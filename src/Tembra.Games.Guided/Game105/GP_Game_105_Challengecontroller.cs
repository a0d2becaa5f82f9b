/*
 * Names this game's controller; all its behaviour comes from SideFramesController.
 */
using Tembra.Games.Guided.Sets.TwoSides;

namespace Tembra.Games.Guided.Game105;

public sealed class GP_Game_105_Challengecontroller : SideFramesController;
