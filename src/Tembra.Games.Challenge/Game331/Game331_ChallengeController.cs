namespace Tembra.Games.Challenge.Game331;

/// <summary>The right answer shows its marker, and no number of wrong ones ends a challenge.</summary>
public sealed class Game331_ChallengeController : ChallengeController
{
    public override PlayRules PlayRules => PlayRules.Marked;
}
