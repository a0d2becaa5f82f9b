namespace Tembra.Games.Challenge.Game056;

/// <summary>
/// When the child does not answer, the options find their places slowly, and the skip section follows.
/// </summary>
public sealed class Game056_OverrideScript : ChallengeController { }
