using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Challenge.Game233;

/// <summary>The monster eats the right rock, and the host cheers before the section that follows a challenge.</summary>
public sealed class Game233_ChallengeController : SwallowingController
{
    protected override void OnFeedbackOver(int challenge)
    {
        if (HasAllCorrectAnswers && Rules.isSpecialAnimAfterChallenge)
            CheerHost();
    }
}
