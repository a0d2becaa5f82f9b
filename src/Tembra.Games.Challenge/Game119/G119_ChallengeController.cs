namespace Tembra.Games.Challenge.Game119;

/// <summary>The usual tap game.</summary>
public sealed class G119_ChallengeController : ChallengeController;
