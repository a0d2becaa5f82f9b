using Tembra.Games.Guided.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game499;

public sealed class GP_Game_499_ChallengeController : MiddleObjectController;

/// <summary>The game is played by keyboard like any other.</summary>
public sealed class GP_Game_499_KeyboardAccessibility : StageKeyboard;
