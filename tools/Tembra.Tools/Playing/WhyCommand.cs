/*
 * Opens a school's database, finds children by part of their name and prints how many games each
 * has. If a name was given, the latest games of every child found are listed too, each with the
 * reason that Hindsight works out from the records and the catalogue. A missing file or a name
 * without a match gives an error text and exit code 1.
 */
using System.CommandLine;
using Tembra.Hosting;
using Tembra.Server.Play;

namespace Tembra.Tools.Playing;

/// <summary>Tells from a school's records why a child got each game.</summary>
public sealed class WhyCommand : Command
{
    private readonly Argument<FileSystemInfo> records = new("RECORDS")
    {
        Description = "A data folder, or the file backend/tembra.sqlite of one. Nothing in it is changed.",
    };
    private readonly Argument<string> child = new("CHILD")
    {
        Description = "Any part of a name. Without it, all children are listed.",
        DefaultValueFactory = _ => "",
    };
    private readonly Option<int> games = new("--games")
    {
        Description = "How many of the latest games to explain.",
        DefaultValueFactory = _ => 20,
    };

    public WhyCommand()
        : base("why", "Tell from a school's records why a child got each game, and which come next.")
    {
        Add(records.AcceptExistingOnly());
        Add(child);
        Add(games);
        SetAction(line =>
        {
            var path = line.GetRequiredValue(records).FullName;
            // A folder stands for the database at its fixed place inside. The check for the file
            // comes after this, so it covers both ways of naming the records.
            if (Directory.Exists(path))
                path = Path.Combine(path, "backend", "tembra.sqlite");
            if (!File.Exists(path))
            {
                Console.Error.WriteLine($"There are no records at {path}.");
                return 1;
            }
            using var hindsight = new Hindsight(path, GameCatalogue.Games);
            var name = line.GetRequiredValue(child);
            // Every name contains the empty text, so without a name all children are found.
            var found = hindsight.Children.FindAll(child =>
                child.Name.Contains(name, StringComparison.OrdinalIgnoreCase)
            );
            foreach (var (id, fullName, count) in found)
            {
                Console.WriteLine($"{fullName}, {count} {(count == 1 ? "game" : "games")}");
                // Games are explained only for a given name; otherwise the output stays a plain
                // list of children. A part that fits several names explains each of them.
                if (name != "")
                    Explain(hindsight.GamesOf(id, line.GetValue(games)));
            }
            if (found.Count > 0)
                return 0;
            Console.Error.WriteLine("There is no such child in these records.");
            return 1;
        });
    }

    private static void Explain(IEnumerable<GivenGame> games)
    {
        // An empty start marks a game that is still to come. It shows "next" and an empty result,
        // which keeps the columns in place.
        foreach (var (start, passed, game, reason) in games)
            Console.WriteLine(
                string.Join(
                    '\t',
                    start == "" ? "next" : start,
                    start == "" ? ""
                        : passed ? "passed"
                        : "failed",
                    game.Scene,
                    game.Strand,
                    game.Name,
                    reason
                )
            );
    }
}
