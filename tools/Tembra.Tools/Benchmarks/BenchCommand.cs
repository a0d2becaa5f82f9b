using System.CommandLine;
using Spectre.Console;

namespace Tembra.Tools.Benchmarks;

/// <summary>Measures speed and prints each figure beside its goal.</summary>
public sealed class BenchCommand : Command
{
    public BenchCommand()
        : base("bench", "Measure speed. Run it with -c Release.")
    {
        var benchmarks = Discovery.CreateAll<Benchmark>().OrderBy(benchmark => benchmark.Name).ToList();
        var names = new Argument<string[]>("NAME") { Description = "The benchmarks to run. Without names, all." };
        names.AcceptOnlyFromAmong([.. benchmarks.Select(benchmark => benchmark.Name)]);
        Arguments.Add(names);
        SetAction(line =>
            Run(
                line.GetValue(names) is { Length: > 0 } wanted
                    ? benchmarks.Where(b => wanted.Contains(b.Name))
                    : benchmarks
            )
        );
    }

    private static int Run(IEnumerable<Benchmark> benchmarks)
    {
#if DEBUG
        Console.Error.WriteLine("This is a debug build, which is several times slower: run with -c Release.");
#endif
        var table = new Table().AddColumns("Benchmark", "Figure", "Measured", "Goal");
        var missed = false;
        foreach (var benchmark in benchmarks)
        foreach (var figure in benchmark.Measure())
        {
            missed |= figure.IsMissed;
            var goal = figure.IsMissed ? $"[red]{figure.Goal}: MISSED[/]" : figure.Goal;
            table.AddRow(benchmark.Name, figure.What.EscapeMarkup(), $"{figure.Value:0.###} {figure.Unit}", goal);
        }
        AnsiConsole.Write(table);
        return missed ? 1 : 0;
    }
}
