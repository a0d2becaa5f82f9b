namespace Tembra.Games.Challenge.Game387;

/// <summary>The usual rules, but an idle child hears the prompt again and again.</summary>
public sealed class Game387_ChallengeController : ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { TimesOut = false };
}
