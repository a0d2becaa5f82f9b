namespace Tembra.Games.Challenge.Game387;

/// <summary>The usual rules, but an idle child hears the prompt again and again.</summary>
public sealed class Game387_ChallengeController : ChallengeController
{
    protected override bool TimesOut => false;
}
