using Tembra.Games.Guided.Game128;

namespace Tembra.Games.Guided.Game314;

/// <summary>Before the first challenge the child taps letters, step by step, to hear their sounds.</summary>
public sealed class GP_Game_314ChallengeController : GP_Game_128ChallengeController;

public sealed class GP_Game_314InteractionManager : GP_Game_128InteractionManager;
