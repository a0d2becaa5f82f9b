using Tembra.Games.Challenge.Game391;

namespace Tembra.Games.Challenge.Game400;

/// <summary>The ordered-tap game whose order may name an option more than once, so that a lit one stays in play.</summary>
public sealed class Game_400ChallengeController : Game_391ChallengeController
{
    public override bool HasAllCorrectAnswers => correctAnsGivenForCurrentChallenge >= Order.Length;

    protected override bool LocksLitOption => false;
    protected override bool SpendsRightAnswers => false;
}
