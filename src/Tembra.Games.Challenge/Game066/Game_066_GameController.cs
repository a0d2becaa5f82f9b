namespace Tembra.Games.Challenge.Game066;

/// <summary>The first two challenges earn one point together. The timeline marks each of them that is missed.</summary>
public sealed class Game_066_GameController : GameController
{
    private const int FullMarks = 100;

    private bool missedFirst;
    private bool missedSecond;
    private bool isPairSettled;

    public void CheckOppSuccess()
    {
        missedFirst |= currentChallengeId == 1;
        missedSecond |= currentChallengeId == 2;
    }

    public override int PercentageCalculation()
    {
        if (!isPairSettled && !(missedFirst && missedSecond))
            successfullCompleteChallenges--;
        isPairSettled = true;

        // A child can cut a marking section short, and the score must not fall below nothing for that.
        int points = StaticGameValues.ChallengeCount - 1;
        return gamePercentage = points > 0 ? Math.Max(0, successfullCompleteChallenges) * FullMarks / points : 0;
    }
}
