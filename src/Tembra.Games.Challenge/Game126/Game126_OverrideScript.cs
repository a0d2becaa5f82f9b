namespace Tembra.Games.Challenge.Game126;

/// <summary>A right tap shows the option's mark, and no number of wrong ones ends a challenge.</summary>
public sealed class Game126_OverrideScript : ChallengeController
{
    public override PlayRules PlayRules => PlayRules.Marked;
}
