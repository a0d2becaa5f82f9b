using System.CommandLine;
using System.Reflection;
using Tembra.Art.Speech;
using Tembra.Tools;

// A game can be played and drawn before it is recorded. The tests are stricter.
HashSet<string> silentLines = [];
Voice.Complain = text =>
{
    if (silentLines.Add(text))
        Log.Write(new LogEntry(LogLevel.Warning, text));
};

var root = new RootCommand("Tools for making and checking Tembra.");
foreach (var command in Discovery.CreateAll<Command>().OrderBy(command => command.Name))
    root.Subcommands.Add(command);
try
{
    return await root.Parse(args).InvokeAsync(new() { EnableDefaultExceptionHandler = false });
}
catch (InvalidOperationException failure)
{
    // A game is at fault, as by a number that is taken, and the first line says what to do.
    Console.Error.WriteLine(failure.Message.Split('\n')[0]);
    return 1;
}
catch (AggregateException failure)
    when (failure.GetBaseException() is TargetInvocationException { InnerException: { } fault })
{
    // A scene cannot even be made, and the trace is short enough to show which.
    Console.Error.WriteLine(fault);
    return 1;
}
