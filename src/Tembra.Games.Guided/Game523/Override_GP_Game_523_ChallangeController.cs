/*
 * Adds nothing to its abstract base, but can be created.
 */
using Tembra.Games.Guided.Sets.ThreePictures;

namespace Tembra.Games.Guided.Game523;

public sealed class Override_GP_Game_523_ChallangeController : ThreePicturesController;
