namespace Tembra.Games.Challenge.Game028;

/// <summary>Plays by the framework's own rule, and the third mistake ends a challenge.</summary>
public sealed class Game_028_ChallengeController : ChallengeController
{
    public override PlayRules PlayRules => PlayRules.ThreeTries;
}
