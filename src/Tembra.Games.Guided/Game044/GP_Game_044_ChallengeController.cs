namespace Tembra.Games.Guided.Game044;

/// <summary>The guided tap game just as it comes, with bare pictures for options.</summary>
public sealed class GP_Game_044_ChallengeController : GuidedController;
