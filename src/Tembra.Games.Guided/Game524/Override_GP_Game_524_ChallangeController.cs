/*
 * Inherits its whole behaviour from ThreePicturesController and adds nothing of its own.
 */
using Tembra.Games.Guided.Sets.ThreePictures;

namespace Tembra.Games.Guided.Game524;

public sealed class Override_GP_Game_524_ChallangeController : ThreePicturesController;
