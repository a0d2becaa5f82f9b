using System.CommandLine;
using Tembra.Playtesting;

namespace Tembra.Tools.Playing;

/// <summary>Lists the games in the order in which the backend hands them to a new child.</summary>
public sealed class PathCommand : Command
{
    /// <summary>Enough for a child who passes everything to have been everywhere.</summary>
    private const int Length = 650;

    private const string Passes = "passes";
    private const string Fails = "fails";

    public PathCommand()
        : base(
            "path",
            "List a new child's games in order: position, scene, kind, strand, lesson and age in months, tab-separated."
        )
    {
        var child = new Option<string>("--child")
        {
            Description = "How the child does in every game.",
            DefaultValueFactory = _ => Passes,
        };
        Options.Add(child.AcceptOnlyFromAmong(Passes, Fails));
        SetAction(line => List(line.GetValue(child) == Passes));
    }

    private static void List(bool passes)
    {
        using var app = new TestApp(withScreens: false);
        app.SignIn();
        foreach (var (place, game) in new SimulatedChild(app, _ => passes).Play().Take(Length).Index())
            Console.WriteLine(
                string.Join('\t', place + 1, game.Scene, game.Kind, game.Subdomain, game.Name, game.Months)
            );
    }
}
