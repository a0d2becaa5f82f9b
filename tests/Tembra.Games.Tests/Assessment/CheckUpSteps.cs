using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Assessment;

/// <summary>What the tests of check-ups do to a game and read from it.</summary>
internal static class CheckUpSteps
{
    /// <summary>Each answer as "question:result".</summary>
    public static string Answers(this Playtester tester) =>
        string.Join(
            ' ',
            tester.Game.gameProgressData.queAnsData.Select(answer => $"{answer.Name[^1]}:{answer.Values[0]}")
        );

    public static string Statuses(this Playtester tester) =>
        string.Join(
            ' ',
            tester.Game.gameProgressData.oppProgress.Select(entry => $"{entry.ChallangeID}:{entry.ChallengeStatus}")
        );

    public static SceneObject[] Options(this Playtester tester, bool right) =>
        [.. tester.Game.Options.Where(option => option.IsCorrect == right).Select(option => option.interactionObject)];

    /// <summary>Touches nothing until the game has gone on to its next round or its ending.</summary>
    public static void SitOutRound(this Playtester tester)
    {
        var round = tester.Game.ChallengeId;
        tester.Host.RunUntil(() => tester.Game.ChallengeId > round || tester.IsEnding, within: 60);
    }

    public static void TapInTurn(this Playtester tester, params SceneObject[] things)
    {
        foreach (var thing in things)
        {
            tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
            tester.Host.Tap(thing);
            tester.Host.Run(0.3);
        }
    }
}
