using Tembra.Games.Challenge.Sets.WordBoxes;

namespace Tembra.Games.Challenge.Game531;

/// <summary>The plainest word-box game.</summary>
public sealed class Game_531_ChallangeController : WordBoxController;
