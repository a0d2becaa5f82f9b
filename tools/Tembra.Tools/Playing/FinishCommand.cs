using System.CommandLine;
using Tembra.Games.Drawing.Painting.Staging;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Playing;

/// <summary>
/// Has a child finish a game, from its last answer to the next screen, in a process that can be killed on the way. It
/// prints "ending" as the ending begins, "kept" once the result is on the disk, and "over" after the backend has it.
/// </summary>
public sealed class FinishCommand : Command
{
    public const string Ending = "ending";
    public const string Kept = "kept";

    private readonly Argument<string> folder = new("FOLDER") { Description = "The data folder, kept for a later run." };

    public FinishCommand()
        : base("finish", "End a game in a process of its own, for tests that kill it.")
    {
        Add(folder);
        SetAction(line => Run(line.GetRequiredValue(folder)));
    }

    private static void Run(string folder)
    {
        using var app = new TestApp(folder) { FrameTime = 1 / 30.0 };
        var game = app.EnterGame(game => game is not DrawingScene);
        var tester = new Playtester(app, game);
        GameController.OnEndAnimStart += () => Say(Ending);

        tester.PlayUntil(() => tester.IsEnding);
        Say(Kept);
        tester.PlayUntil(() => tester.IsOver);
        app.RunUntil(() => !app.Store.transactionControllerTembraSession.Pending.Any());
        Say("over");
    }

    private static void Say(string word)
    {
        Console.WriteLine(word);
        Console.Out.Flush();
    }
}
