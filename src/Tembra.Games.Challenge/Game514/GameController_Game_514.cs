namespace Tembra.Games.Challenge.Game514;

/// <summary>Plays the challenges in the order of a path, and scores all but the two that open its blocks.</summary>
public sealed class GameController_Game_514 : GameController
{
    private const int UnscoredChallenges = 2;

    // Challenge indices, from 0.
    private static readonly int[] path1 = [0, 1, 2, 3];
    private static readonly int[] path2 = [0, 2, 1, 3];
    private static readonly int[] path3 = [4, 5, 6];
    private static readonly int[] path4 = [5, 4, 6];
    private static readonly int[] path5 = [6, 4, 5];

    private int[] path = [.. path1, .. path3];

    private int startedChallenges;

    public bool HasChallengesLeft => startedChallenges < StaticGameValues.ChallengeCount;

    public void gameFlowSelector(int selector) =>
        path = selector switch
        {
            1 => [.. path1, .. path3],
            2 => [.. path1, .. path4],
            3 => [.. path1, .. path5],
            4 => [.. path2, .. path3],
            _ => path,
        };

    public override void UpdateChallenge()
    {
        if (!HasChallengesLeft)
        {
            SwitchAvatar(true);
            CallOnEndAnimStartDelegate();
            return;
        }
        // The framework opens the challenge after the current one.
        currentChallengeId = path[startedChallenges++];
        base.UpdateChallenge();
    }

    public override int PercentageCalculation()
    {
        int scored = StaticGameValues.ChallengeCount - UnscoredChallenges;
        return gamePercentage = scored > 0 ? successfullCompleteChallenges * 100 / scored : 0;
    }
}
