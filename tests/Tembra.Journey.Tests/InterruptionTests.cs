/*
 * Checks that a game result, a drawing and an avatar reach the backend once even when the process
 * dies while they are being saved, and that a result and an avatar get there when the disk fails.
 * Each entry of Works first prepares the app and hands back the act that saves; only then is the
 * Kill or the FailingDisk put in place, so that the preparation uses up no steps. Success is read
 * from the database, by the entry's own count.
 */
using Tembra.Games.Drawing.Painting.Staging;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;
using Tembra.Testing;

namespace Tembra.Journey.Tests;

public sealed class InterruptionTests
{
    private const int Mia = DemoSchool.EnglishChildId;
    private const double TimeToSend = 8;

    /// <summary>Each brings the child to just before the thing is saved, and gives the act that has it saved.</summary>
    private static readonly Dictionary<string, Work> Works = new()
    {
        ["result"] = new(["transactionsession", "sessionsave"], FinishGame, $"SELECT COUNT(*) FROM sessions"),
        ["drawing"] = new(
            ["DrawingImage" + Mia, "transactiongamefiles", "savegamedrawing"],
            Draw,
            $"SELECT COUNT(*) FROM drawings"
        ),
        ["avatar"] = new(
            ["transactionavatar.", "addavatar/"],
            CreateAvatar,
            $"SELECT COUNT(DISTINCT child_id) FROM avatar_styles"
        ),
        ["avatar's picture"] = new(
            ["_Avatar", "transactionavatarimg", "addavatarimage"],
            CreateAvatar,
            $"SELECT COUNT(*) FROM pictures WHERE kind = 'avatar' AND user_id = {Mia}"
        ),
    };

    public static TheoryData<string> Names => [.. Works.Keys];

    /// <summary>What has not yet reached the disk or the backend, nothing could bring back.</summary>
    [Theory, MemberData(nameof(Names))]
    public void Killed_at_any_step_but_the_first_writing_a_restart_delivers_once_the(string name)
    {
        const int firstWriting = 2;
        var work = Works[name];
        List<long> arrivals = [];
        // Kill counts down at each watched step and strikes on reaching zero, so 3 lets two steps
        // through and stops the third. The loop has no bound of its own: it ends with the first
        // round that has too few watched steps to be struck, and that undisturbed round is counted
        // as well.
        for (var step = firstWriting + 1; ; step++)
        {
            using var app = new TestApp(ShortCurriculum.Use) { FrameTime = 0.1 };
            app.ExpectError(Kill.Message);
            var save = work.Prepare(app);
            var kill = new Kill(work.Steps, step);
            save();
            app.Run(TimeToSend);

            using var next = app.Restart().Start();
            next.FrameTime = 0.5;
            next.Run(TimeToSend);
            arrivals.Add(next.Db.Number(work.Count));
            if (!kill.HasStruck)
                break;
        }

        // The last entry comes from the undisturbed round, so more than two entries mean that at
        // least two rounds were struck.
        Assert.True(arrivals.Count > 2, "No request was among the steps.");
        // Comparing the whole list with ones lets a failure show the step: 1, 0, 1 would mean that
        // the strike at step 4 lost the work.
        Assert.Equal(arrivals.Select(_ => 1L), arrivals);
    }

    [Theory]
    [InlineData("result")]
    [InlineData("avatar")]
    public void A_disk_that_takes_nothing_does_not_keep_from_the_backend_the(string name)
    {
        using var app = new TestApp(ShortCurriculum.Use) { FrameTime = 0.1 };
        var save = Works[name].Prepare(app);
        _ = new FailingDisk();
        app.ExpectError(nameof(IOException));
        save();
        app.Run(TimeToSend);

        // There is no restart in between, so the running app has to send what it could not write.
        Assert.Equal(1, app.Db.Number(Works[name].Count));
    }

    private static Action FinishGame(TestApp app)
    {
        var visitor = new Visitor(app) { Hurries = true };
        app.EnterGame(game => game is not DrawingScene);
        return () => visitor.GoOnUntil(() => visitor.Played.Count == 1);
    }

    private static Action Draw(TestApp app)
    {
        var tester = new Playtester(app, app.EnterGame(game => game is DrawingScene));
        return () => tester.PlayUntil(() => tester.Record.gameStatus != "");
    }

    private static Action CreateAvatar(TestApp app)
    {
        app.PlayAs();
        app.LoadInto(UIState.avatarCreationState).CreateAvatar();
        return () => app.RunUntil(() => app.State() != UIState.avatarCreationState);
    }

    /// <param name="Steps">Parts of the paths and addresses at which it is saved and sent.</param>
    private sealed record Work(string[] Steps, Func<TestApp, Action> Prepare, FormattableString Count);
}
