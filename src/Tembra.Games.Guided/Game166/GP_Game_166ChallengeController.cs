namespace Tembra.Games.Guided.Game166;

/// <summary>The child meets the pictures in the intro, and is then asked for them.</summary>
public sealed class GP_Game_166ChallengeController : Game128.GP_Game_128ChallengeController;

public sealed class GP_Game_166InteractionManager : Game128.GP_Game_128InteractionManager;
