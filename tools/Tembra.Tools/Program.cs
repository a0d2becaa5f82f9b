using System.CommandLine;
using Tembra.Tools;

var root = new RootCommand("Tools for making and checking Tembra.");
foreach (var command in Discovery.CreateAll<Command>().OrderBy(command => command.Name))
    root.Subcommands.Add(command);
try
{
    return await root.Parse(args).InvokeAsync(new() { EnableDefaultExceptionHandler = false });
}
catch (InvalidOperationException failure)
{
    // A game is at fault, as by a missing clip or a number that is taken, and the first line says what to do.
    Console.Error.WriteLine(failure.Message.Split('\n')[0]);
    return 1;
}
