using System.CommandLine;
using Tembra.Server.Catalogue;
using Tembra.Testing.App;

namespace Tembra.Tools.Playing;

/// <summary>Lists the games as the backend hands them to a new child.</summary>
public sealed class PathCommand : Command
{
    public PathCommand()
        : base(
            "path",
            "List a new child's games in order: position, scene, kind, strand, lesson and age in months, tab-separated"
        )
    {
        var child = new Option<string>("--child")
        {
            Description = "How the child does",
            DefaultValueFactory = _ => "passes",
        };
        child.AcceptOnlyFromAmong("passes", "fails", "three");
        var count = new Option<int>("--count")
        {
            Description = "How many games to list",
            DefaultValueFactory = _ => 600,
        };
        Options.Add(child);
        Options.Add(count);
        SetAction(parsed =>
        {
            using var app = new TestApp(withScreens: false);
            app.SignIn();
            var passes = parsed.GetValue(child) == "passes";
            var games = new SimulatedChild(app, game => passes || parsed.GetValue(child) == "three" && game.Months <= 42).Play().Take(parsed.GetValue(count));
            foreach (var (place, game) in games.Index())
                Console.WriteLine(
                    string.Join(
                        '\t',
                        place + 1,
                        game.Scene,
                        game.Kind,
                        game.Subdomain,
                        $"{game.Lesson} {game.Level}",
                        game.Months
                    )
                );
        });
    }
}
