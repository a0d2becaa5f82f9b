using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

/// <summary>What the tests of the named games read and do.</summary>
internal static class NamedSteps
{
    /// <summary>Each answer as "question:result:answer".</summary>
    public static string[] Records(this Playtester tester) =>
        [
            .. tester.Record.queAnsData.Select(answer =>
                $"{answer.Name.Split('_')[1]}:{string.Join(':', answer.Values)}"
            ),
        ];

    public static string[] Statuses(this Playtester tester) =>
        [.. tester.Record.oppProgress.Select(progress => progress.ChallengeStatus)];

    public static void Carry(this Playtester tester, SceneObject thing, Vector2 to) =>
        tester.Host.Drag([Camera.WorldToStage(thing.Position), Camera.WorldToStage(to)]);

    /// <summary>Lets the game run with nobody answering, and without its giving the child up for gone.</summary>
    public static void LookOn(this Playtester tester, Func<bool> until)
    {
        GameController.CallOnInactivityStartDelegate(false);
        for (var start = Clock.RealTime; !until(); tester.Host.Step())
            Assert.True(Clock.RealTime - start < 600, "The game stalled.");
    }

    public static void AwaitTurn(this Playtester tester) => tester.LookOn(() => tester.Course.AwaitsAnswer);

    /// <summary>Waits until the idle prompt has begun.</summary>
    public static void AwaitPrompt(this Playtester tester) => tester.LookOn(() => !tester.Course.AwaitsAnswer);
}
