using System.CommandLine;
using Tembra.Tools;

var root = new RootCommand("Tools for making and checking Tembra.");
foreach (var command in Discovery.CreateAll<Command>().OrderBy(command => command.Name))
    root.Subcommands.Add(command);
return await root.Parse(args).InvokeAsync();
