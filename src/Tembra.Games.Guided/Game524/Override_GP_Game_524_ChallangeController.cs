using Tembra.Games.Sets.ThreePictures;

namespace Tembra.Games.Guided.Game524;

/// <summary>The three pictures are whatever the scene shows.</summary>
public sealed class Override_GP_Game_524_ChallangeController : ThreePicturesController;
